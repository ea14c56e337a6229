import type { Reward } from '../../core/reward';
import { WordList } from '../../core/rules/wordList';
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
  handled,
  int,
  json,
  list,
  num,
  oneOf,
  op,
  optional,
  quiet,
  read,
  reply,
  text,
} from './schema';
import type { SpeechScore } from './speech';
import type { SetProgress } from './wordGame';

const series = { TypeName: text, BookName: text };
const book = { ...series, Grade: text };
const unit = { ...book, Unit: text };
const spoken = { ...unit, Word: text, AudioData: json };
/** 0: words of the adventure, 1: words of textbooks. */
const source = oneOf(0, 1);

const wordList = oneOf(
  ...[WordList.Review, WordList.Mistakes, WordList.Collection, WordList.Island, WordList.Textbook],
);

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
  /** The kinds of books. */
  getBookList: read('Classification.List', {}, reply<{ Data: BookType[] }>()),
  schoolBook: read('Classification.SchoolBookAll', { TypeName: text }, reply<{ Data: { Name: string }[] }>()),
  schoolGrade: read('Classification.SchoolGrade', series, reply<{ Data: { Name: string; Num: number }[] }>()),
  getAllBooks: read('Classification.GetAllBooksCompress', {}, reply<{ Data: CatalogueBook[] }>()),
  /** The player's own books. */
  bookStatus: read('Classification.BookStatusAllCompress', {}, reply<{ Data: MyBook[] }>()),
  /** `Msg` says whether the book is new to the player. */
  bookAdd: op('Classification.BookAdd', book, answerEvent<{ Msg?: string }>()),
  bookDel: op('Classification.BookDel', book, answerEvent()),
  SetCurrentLearn: op('Classification.SetCurrentLearn', book, grantedAnswer()),
  GetCurrentLearn: read('Classification.GetCurrentLearn', {}, grantedData<CurrentBook | undefined>()),
  TypeNameStatus: read(
    'Classification.TypeNameStatus',
    { TypeName: text },
    reply<{ Data: { Id: number } }>(),
  ),
  BookAwardList: read('Classification.BookAwardList', series, reply<{ Data: BookAwards }>()),
  /** `Num` is the share learnt, in tens of percent. */
  RecBookAward: op('Classification.RecBookAward', { ...series, Num: int }, reply<{ Data: Reward }>()),
  GetBookWords: read(
    'Classification.GetBookWordsCompress',
    book,
    reply<{ Data: (UnitWord & { Unit: string })[] }>(),
  ),

  unitListStatus: read('Classification.UnitListStatusCompress', book, reply<{ Data: BookUnit[] }>()),
  unitStatus: read('Classification.UnitStatus', { ...unit, GameMode: int }, reply<{ Data: UnitStatus }>()),
  WordGroup: read('Classification.WordGroup', unit, quiet<{ Data: WordChunks[] }>()),
  GameSubmit: op(
    'Classification.GameSubmit',
    { ...unit, GameMode: int, Word: text, WordFlag: wordFlag, CostTime: optional(int) },
    reply<SetProgress>(),
  ),
  SoundCommit: op('Classification.SoundCommit', spoken, reply<SpeechScore>()),
  soundScoreCommit: op('Classification.SoundScoreCommit', { ...spoken, Score: num }, reply<SpeechScore>()),

  /** What the word's page shows at once. */
  gameWord: read('Classification.Word', { Word: text }, quiet<{ Data?: WordDetail }>()),
  /** A sentence that uses the word in this meaning. */
  WordCnNearSentence: read(
    'Classification.WordCnNearSentence',
    { Word: text, Cn: text },
    quiet<{ Data?: { Sentence: string; Cn: string } }>(),
  ),
  /** The word's entry in the large dictionary. */
  getWordThirdLibInfo: read(
    'Vocabulary.GetWordThirdLibInfoCompress',
    { word: text },
    quiet<{ Data: DictionaryEntry }>(),
  ),

  SetCurrentBigId: op('WordGame.SetCurrentBigId', { BigId: int }, grantedAnswer()),
  /** The island being learnt. */
  GetCurrentBigId: read(
    'WordGame.GetCurrentInfo',
    {},
    reply<{ Data?: { BigId: number; Study: number; Total: number } }>(),
  ),
  GetBigWords: read(
    'WordGame.GetBigWordsCompress',
    { BigId: int },
    reply<{ Data: (LightWord & { SmallId: number; MicroId: number })[] }>(),
  ),

  NewWordList: read('NewWord.ListCompress', {}, dataEvent<{ Word: string }[]>()),
  NewWordAdd: op('NewWord.Add', { Word: text }, reply()),
  NewWordDel: op('NewWord.Del', { Word: text }, reply()),

  /** The words to review today; with `Tomorrow` 1 those of the next day too. */
  getReviewWords: read(
    'Memo.GetMemoPlanCompress',
    { SourceType: source, Tomorrow: oneOf('', 1) },
    reply<{ Data: ReviewWord[] }>(),
  ),
  TodayProgress: read('Memo.TodayProgress', {}, reply<{ Data: ReviewProgress }>()),
  MemoWordGroup: read('Memo.WordGroupCompress', { Words: list(text) }, quiet<{ Data: WordChunks[] }>()),

  /** Puts a textbook's words on paper; an empty `Unit` stands for the whole book. */
  ExportWordTable: op(
    'Classification.ExportWordTable',
    { ...unit, ...sheet },
    handled<{ Data: ExportJob }>(),
  ),
  ExportWordGameWordTable: op(
    'WordGame.ExportWordTable',
    { BigId: int, SmallId: optional(int), MicroId: optional(int), ...sheet },
    handled<{ Data: ExportJob }>(),
  ),
  ExportMemoWordTable: op(
    'Memo.ExportMemoTable',
    { CardName: wordList, CardCustom: optional(text), Word: list(text), ...sheet },
    handled<{ Data: ExportJob }>(),
  ),
  WordCardHistory: read('Account.WordCardHistory', {}, quiet<{ Data: ExportedList[] }>()),
};
