import type {
  BestPlayer,
  BestTimes,
  Curriculum,
  Named,
  QuestionSet,
  WordVerdict,
} from '../../core/textbookRecords';
import { dataEvent, elsewhere, grantedAnswer, int, list, oneOf, op, push, read, reply, text } from './schema';

type ListOf<T> = { Data: { List: T[] } };

/** C: textbook words, T: classified words. */
const typed = { Word: text, ScId: int, UseTime: int, Mode: oneOf('C', 'T') };

/** The month, the year, or all time. */
const days = { DayLimit: oneOf(30, 365, 9999) };

/** Textbook levels, and words by class. */
export const classTraining = {
  gradeListRequest: read('WordGrade.List', {}, grantedAnswer<ListOf<Named>>(), 'GRADE_LIST_RESPONSE_MSG'),
  bookListRequest: read(
    'WordBook.List',
    { SgId: int },
    grantedAnswer<ListOf<Named & { num: number }>>(),
    'BOOK_LIST_RESPONSE_MSG',
  ),
  curriculumListRequest: read(
    'WordCurriculum.List',
    { SbId: int },
    grantedAnswer<ListOf<Curriculum>>(),
    'CURRICULUM_LIST_RESPONSE_MSG',
  ),
  WordTypeListRequest: elsewhere(
    read(
      'WordType.List',
      { TypeId: int },
      grantedAnswer<ListOf<{ EnName: string; CnName: string }>>(),
      'WORD_TYPE_LIST_RESPONSE_MSG',
    ),
  ),
  wordTypeGradeListRequest: read(
    'WordTypeGrade.List',
    {},
    grantedAnswer<ListOf<Curriculum>>(),
    'WORD_TYPE_GRADE_LIST_RESPONSE_MSG',
  ),

  wordGameTitleRequest: read(
    'WordGame.Title',
    { ScId: int, GameMode: text },
    grantedAnswer<{ Data: QuestionSet }>(),
    'WORDGAME_TITLE_RESPONSE_MSG',
  ),
  wordGamePrizeRequest: read(
    'WordGame.Prize',
    { ScId: int },
    grantedAnswer<{ Data: BestTimes }>(),
    'WORDGAME_PRIZE_RESPONSE_MSG',
  ),
  wordGameRankRequest: read(
    'WordGame.Rank',
    { ScId: int, ...days },
    grantedAnswer<ListOf<BestPlayer>>(),
    'WORDGAME_RANK_RESPONSE_MSG',
  ),
  wordTGameTitleRequest: read(
    'WordTGame.Title',
    { SgId: int, GameMode: text },
    grantedAnswer<{ Data: QuestionSet }>(),
    'WORDTGAME_TITLE_RESPONSE_MSG',
  ),
  wordTGamePrizeRequest: read(
    'WordTGame.Prize',
    { SgId: int },
    grantedAnswer<{ Data: BestTimes }>(),
    'WORDTGAME_PRIZE_RESPONSE_MSG',
  ),
  wordTGameRankRequest: read(
    'WordTGame.Rank',
    { TypeId: int, ...days },
    grantedAnswer<ListOf<BestPlayer>>(),
    'WORDTGAME_RANK_RESPONSE_MSG',
  ),

  /** One typed word; the two commits differ by the mode of the level. `UseTime` in milliseconds. */
  subCommitRequest: op(
    'WordSub.Commit',
    typed,
    grantedAnswer<{ Data: WordVerdict }>(),
    'WORD_SUB_COMMIT_RESPONSE_MSG',
  ),
  wordGameCommitRequest: op(
    'WordGame.Commit',
    typed,
    grantedAnswer<{ Data: WordVerdict }>(),
    'WORDGAME_COMMIT_RESPONSE_MSG',
  ),
  /** The commit of all other modes. */
  wordFamilyCommitRequest: elsewhere(
    op('WordFamily.Commit', typed, grantedAnswer<{ Data: WordVerdict }>(), 'WORDFAMILY_COMMIT_RESPONSE_MSG'),
  ),
  /** `SumTime` is the time that counts, in milliseconds, and `LastMinTime` the best one before it. */
  wordSubResult: push(
    'WordSub.Result',
    dataEvent<{ PassFlag: number; Coin: number; SumTime?: number; LastMinTime?: number }>(),
    'SUB_RESULT_RESPONSE_MSG',
  ),
  /** `Answer` holds the word itself where it was right, else the text that was chosen, or "_timeout_". */
  WordTGameSubmit: op(
    'WordTGame.Submit',
    { ScId: int, GameMode: text, Answer: list(text), UseTime: int },
    reply<{ Coin?: number }>(),
  ),
};
