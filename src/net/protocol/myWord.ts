import type { Reward } from '../../core/reward';
import type { LightWord, UnitWord, WordChunks, WordDetail } from '../../core/wordRecords';
import { wordFlag } from './answerFlag';
import type {
  BookAwards,
  BookType,
  BookUnit,
  CatalogueBook,
  CurrentBook,
  ExportedList,
  ExportJob,
  MyBook,
  ReviewProgress,
  ReviewWord,
  UnitStatus,
} from './bookRecords';
import type { DictionaryEntry } from './dictionary';
import {
  answerEvent,
  dataEvent,
  grantedAnswer,
  grantedData,
  int,
  json,
  list,
  num,
  oneOf,
  op,
  optional,
  reply,
  text,
  unused,
} from './schema';
import type { SpeechScore } from './speech';
import type { SetProgress } from './wordGame';

const series = { TypeName: text, BookName: text };
const book = { ...series, Grade: text };
const unit = { ...book, Unit: text };
const spoken = { ...unit, Word: text, AudioData: json };
/** 0: words of the adventure, 1: words of textbooks. */
const source = oneOf(0, 1);

/** What a word card shows. The other kinds of sheet have no such choice and send false. */
const shown = oneOf(0, 1, false);
const sheet = {
  /** 1 word cards, 2 self-test, 3 copying, 4 review. */
  CardType: oneOf(1, 2, 3, 4),
  hasPhrase: shown,
  hasExamples: shown,
  hasCiGen: shown,
  hasTransform: shown,
  hasSymbol: shown,
  hasCn: shown,
  hasEnglishExplain: shown,
  hasSynonym: shown,
};

/** The player's word books, collected words, review plan, and word lists on paper. */
export const myWord = {
  Classification_List: op('Classification.List', {}, dataEvent<BookType[]>()),
  Classification_SchoolBookAll: op(
    'Classification.SchoolBookAll',
    { TypeName: text },
    reply<{ Data: { Name: string }[] }>(),
  ),
  Classification_SchoolGrade: op(
    'Classification.SchoolGrade',
    series,
    dataEvent<{ Name: string; Num: number }[]>(),
  ),
  Classification_GetAllBooks: op(
    'Classification.GetAllBooksCompress',
    {},
    reply<{ Data: CatalogueBook[] }>(),
  ),
  Classification_BookStatusAll: op('Classification.BookStatusAllCompress', {}, reply<{ Data: MyBook[] }>()),
  Classification_BookAdd: op('Classification.BookAdd', book, answerEvent()),
  Classification_BookDel: op('Classification.BookDel', book, answerEvent()),
  Classification_SetCurrentLearn: op('Classification.SetCurrentLearn', book, grantedAnswer()),
  Classification_GetCurrentLearn: op(
    'Classification.GetCurrentLearn',
    {},
    grantedData<CurrentBook | undefined>(),
  ),
  Classification_TypeNameStatus: op(
    'Classification.TypeNameStatus',
    { TypeName: text },
    reply<{ Data: { Id: number } }>(),
  ),
  Classification_BookAwardList: op('Classification.BookAwardList', series, reply<{ Data: BookAwards }>()),
  Classification_RecBookAward: op(
    'Classification.RecBookAward',
    { ...series, Num: int },
    reply<{ Data: Reward }>(),
  ),
  Classification_GetBookWords: op(
    'Classification.GetBookWordsCompress',
    book,
    reply<{ Data: (UnitWord & { Unit: string })[] }>(),
  ),

  Classification_UnitListStatus: op('Classification.UnitListStatusCompress', book, dataEvent<BookUnit[]>()),
  Classification_UnitStatus: op(
    'Classification.UnitStatus',
    { ...unit, GameMode: int },
    dataEvent<UnitStatus>(),
  ),
  Classification_WordGroup: op('Classification.WordGroup', unit, reply<{ Data: WordChunks[] }>()),
  Classification_GameSubmit: op(
    'Classification.GameSubmit',
    { ...unit, GameMode: int, Word: text, WordFlag: wordFlag, CostTime: optional(int) },
    answerEvent<SetProgress>(),
  ),
  Classification_SoundCommit: op('Classification.SoundCommit', spoken, answerEvent<SpeechScore>()),
  Classification_SoundScoreCommit: op(
    'Classification.SoundScoreCommit',
    { ...spoken, Score: num },
    reply<SpeechScore>(),
  ),

  Classification_Word: op('Classification.Word', { Word: text }, dataEvent<WordDetail>()),
  Classification_WordCnNearSentence: op(
    'Classification.WordCnNearSentence',
    { Word: text, Cn: text },
    reply<{ Data?: { Sentence: string; Cn: string } }>(),
  ),
  Vocabulary_GetWordThirdLibInfo: op(
    'Vocabulary.GetWordThirdLibInfoCompress',
    { word: text },
    answerEvent<{ Data: DictionaryEntry }>(),
  ),

  WordGame_SetCurrentBigId: op('WordGame.SetCurrentBigId', { BigId: int }, grantedAnswer()),
  WordGame_GetCurrentInfo: op(
    'WordGame.GetCurrentInfo',
    {},
    reply<{ Data?: { BigId: number; Study: number; Total: number } }>(),
  ),
  WordGame_GetBigWords: op(
    'WordGame.GetBigWordsCompress',
    { BigId: int },
    reply<{ Data: (LightWord & { SmallId: number; MicroId: number })[] }>(),
  ),

  NewWord_List: op('NewWord.ListCompress', {}, dataEvent<{ Word: string }[]>()),
  NewWord_Add: op('NewWord.Add', { Word: text }),
  NewWord_Del: op('NewWord.Del', { Word: text }),

  Memo_GetMemoPlan: op(
    'Memo.GetMemoPlanCompress',
    { SourceType: source, Tomorrow: oneOf('', 1) },
    reply<{ Data: ReviewWord[] }>(),
  ),
  Memo_TodayProgress: op('Memo.TodayProgress', {}, reply<{ Data: ReviewProgress }>()),
  Memo_GetMemoWords: op(
    'Memo.GetLastBigIdOrBookName',
    { type: source },
    reply<{ Data: { BigId?: number; BookName?: string; Grade?: string } }>(),
  ),
  Memo_WordGroup: op('Memo.WordGroupCompress', { Words: list(text) }, reply<{ Data: WordChunks[] }>()),

  Classification_ExportWordTable: op(
    'Classification.ExportWordTable',
    { ...unit, ...sheet },
    reply<{ Data: ExportJob }>(),
  ),
  WordGame_ExportWordTable: op(
    'WordGame.ExportWordTable',
    { BigId: int, SmallId: optional(int), MicroId: optional(int), ...sheet },
    reply<{ Data: ExportJob }>(),
  ),
  Memo_ExportMemoTable: op(
    'Memo.ExportMemoTable',
    /** 1 review book, 2 error book, 3 collection, 4 an island, 5 a book. */
    { CardName: oneOf(1, 2, 3, 4, 5), CardCustom: optional(text), Word: list(text), ...sheet },
    reply<{ Data: ExportJob }>(),
  ),
  Account_WordCardHistory: op('Account.WordCardHistory', {}, answerEvent<{ Data: ExportedList[] }>()),

  Classification_SchoolUnit: unused('Classification.SchoolUnit'),
  Classification_SchoolWord: unused('Classification.SchoolWord'),
  Classification_UnitWordList: unused('Classification.UnitWordList'),
  Classification_GameResultUp: unused('Classification.GameResultUp'),
  Classification_WordSentence: unused('Classification.WordSentence'),
};
