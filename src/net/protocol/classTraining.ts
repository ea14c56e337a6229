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
  gradeListRequest: read('WordGrade.List', {}, reply<ListOf<Named>>()),
  bookListRequest: read('WordBook.List', { SgId: int }, reply<ListOf<Named & { num: number }>>()),
  curriculumListRequest: read('WordCurriculum.List', { SbId: int }, reply<ListOf<Curriculum>>()),
  WordTypeListRequest: elsewhere(
    read('WordType.List', { TypeId: int }, reply<ListOf<{ EnName: string; CnName: string }>>()),
  ),
  wordTypeGradeListRequest: read('WordTypeGrade.List', {}, reply<ListOf<Curriculum>>()),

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
  subCommitRequest: op('WordSub.Commit', typed, reply<{ Data: WordVerdict }>()),
  wordGameCommitRequest: op('WordGame.Commit', typed, reply<{ Data: WordVerdict }>()),
  /** The commit of all other modes. */
  wordFamilyCommitRequest: elsewhere(op('WordFamily.Commit', typed, reply<{ Data: WordVerdict }>())),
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
