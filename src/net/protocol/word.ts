import type {
  BestPlayer,
  BestTimes,
  Curriculum,
  Named,
  QuestionSet,
  WordVerdict,
} from '../../core/textbookRecords';
import { int, list, oneOf, op, push, reply, text, unused } from './schema';

type ListOf<T> = { Data: { List: T[] } };

/** C: textbook words, T: classified words. */
const typed = { Word: text, ScId: int, UseTime: int, Mode: oneOf('C', 'T') };
/** The month, the year, or all time. */
const days = { DayLimit: oneOf(30, 365, 9999) };

/** Textbook levels, and words by class. */
export const word = {
  WordGrade_List: op('WordGrade.List', {}, reply<ListOf<Named>>()),
  WordBook_List: op('WordBook.List', { SgId: int }, reply<ListOf<Named & { num: number }>>()),
  WordCurriculum_List: op('WordCurriculum.List', { SbId: int }, reply<ListOf<Curriculum>>()),
  WordTypeGrade_List: op('WordTypeGrade.List', {}, reply<ListOf<Curriculum>>()),
  WordType_List: op('WordType.List', { TypeId: int }, reply<ListOf<{ EnName: string; CnName: string }>>()),

  WordGame_Title: op('WordGame.Title', { ScId: int, GameMode: text }, reply<{ Data: QuestionSet }>()),
  WordGame_Prize: op('WordGame.Prize', { ScId: int }, reply<{ Data: BestTimes }>()),
  WordGame_Rank: op('WordGame.Rank', { ScId: int, ...days }, reply<ListOf<BestPlayer>>()),
  WordTGame_Title: op('WordTGame.Title', { SgId: int, GameMode: text }, reply<{ Data: QuestionSet }>()),
  WordTGame_Prize: op('WordTGame.Prize', { SgId: int }, reply<{ Data: BestTimes }>()),
  WordTGame_Rank: op('WordTGame.Rank', { TypeId: int, ...days }, reply<ListOf<BestPlayer>>()),

  WordSub_Commit: op('WordSub.Commit', typed, reply<{ Data: WordVerdict }>()),
  WordGame_Commit: op('WordGame.Commit', typed, reply<{ Data: WordVerdict }>()),
  WordFamily_Commit: op('WordFamily.Commit', typed, reply<{ Data: WordVerdict }>()),
  WordSub_Result: push(
    'WordSub.Result',
    reply<{ Data: { PassFlag: number; Coin: number; LastMinTime?: number } }>(),
  ),
  WordTGame_Submit: op(
    'WordTGame.Submit',
    { ScId: int, GameMode: text, Answer: list(text), UseTime: int },
    reply<{ Coin?: number }>(),
  ),

  WordSub_Reset: unused('WordSub.Reset'),
  WordType_Reset: unused('WordType.Reset'),
  WordCurriculum_Detail: unused('WordCurriculum.Detail'),
  WordPlay_Commit: unused('WordPlay.Commit'),
  Report_WordRank: unused('Report.WordRank'),
  Report_WordGradeRank: unused('Report.WordGradeRank'),
  Report_WordZoneRank: unused('Report.WordZoneRank'),
};
