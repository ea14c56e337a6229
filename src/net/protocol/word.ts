import type {
  BestPlayer,
  BestTimes,
  Curriculum,
  Named,
  QuestionSet,
  WordVerdict,
} from '../../core/textbookRecords';
import { dataEvent, int, lasting, leadsOn, list, oneOf, op, push, reply, text } from './schema';

type ListOf<T> = { Data: { List: T[] } };

/** C: textbook words, T: classified words. */
const typed = { Word: text, ScId: int, UseTime: int, Mode: oneOf('C', 'T') };
/** The month, the year, or all time. */
const days = { DayLimit: oneOf(30, 365, 9999) };

/** Textbook levels, and words by class. */
export const word = {
  gradeListRequest: op('WordGrade.List', {}, reply<ListOf<Named>>()),
  bookListRequest: op('WordBook.List', { SgId: int }, reply<ListOf<Named & { num: number }>>()),
  curriculumListRequest: op('WordCurriculum.List', { SbId: int }, reply<ListOf<Curriculum>>()),
  wordTypeGradeListRequest: op('WordTypeGrade.List', {}, reply<ListOf<Curriculum>>()),

  wordGameTitleRequest: leadsOn(
    op('WordGame.Title', { ScId: int, GameMode: text }, reply<{ Data: QuestionSet }>()),
  ),
  wordGamePrizeRequest: op('WordGame.Prize', { ScId: int }, reply<{ Data: BestTimes }>()),
  wordGameRankRequest: op('WordGame.Rank', { ScId: int, ...days }, reply<ListOf<BestPlayer>>()),
  wordTGameTitleRequest: leadsOn(
    op('WordTGame.Title', { SgId: int, GameMode: text }, reply<{ Data: QuestionSet }>()),
  ),
  wordTGamePrizeRequest: op('WordTGame.Prize', { SgId: int }, reply<{ Data: BestTimes }>()),
  wordTGameRankRequest: op('WordTGame.Rank', { TypeId: int, ...days }, reply<ListOf<BestPlayer>>()),

  /** One typed word; the two commits differ by the mode of the level. `UseTime` in milliseconds. */
  subCommitRequest: lasting(op('WordSub.Commit', typed, reply<{ Data: WordVerdict }>())),
  wordGameCommitRequest: lasting(op('WordGame.Commit', typed, reply<{ Data: WordVerdict }>())),
  /** `SumTime` is the time that counts, in milliseconds, and `LastMinTime` the best one before it. */
  wordSubResult: push(
    'WordSub.Result',
    dataEvent<{ PassFlag: number; Coin: number; SumTime?: number; LastMinTime?: number }>(),
    'SUB_RESULT_RESPONSE_MSG',
  ),
  /** `Answer` holds the word itself where it was right, else the text that was chosen, or "_timeout_". */
  WordTGameSubmit: lasting(
    op(
      'WordTGame.Submit',
      { ScId: int, GameMode: text, Answer: list(text), UseTime: int },
      reply<{ Coin?: number }>(),
    ),
  ),
};
