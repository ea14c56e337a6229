import { int, list, oneOf, op, push, reply, text, unused } from './schema';

interface Named {
  Id: number;
  Name: string;
}

/** A unit of a textbook (`SbId`) or a class of words (`SgId`), with what was right last and what is passed by mode. */
export interface Curriculum extends Named {
  SbId?: number;
  SgId?: number;
  LastTotal: number;
  LastRight1: number;
  LastRight2: number;
  LastRight7: number;
  PassFlag1: 0 | 1;
  PassFlag2: 0 | 1;
  PassFlag7: 0 | 1;
}

/** Best times in milliseconds: none when not passed, 100000000 when passed without a time. */
export interface BestTimes {
  Min1?: number;
  Min2?: number;
}

/** A set of questions. Its words and meanings are texts, joined by "|". */
export interface QuestionSet {
  Id: number;
  ScId?: number;
  SgId?: number;
  GameMode: number;
  SubInfo: string;
  Word: string;
  WordCn: string;
  LastIndex: number;
  LastRight: number;
  LastTotal: number;
  ErrorNum: number;
  PassFlag: number;
  Result: number;
  Reset: number;
  StuId: number;
  SumTime: number;
  CreateTime: string;
}

/** The server judges each typed word and names the next one. */
export interface WordVerdict {
  LastIndex: number;
  /** 0: wrong. */
  Result: number;
  ErrNum: number;
  RightNum: number;
}

export interface BestPlayer {
  StuId: number;
  RealName: string;
  CurrSchool: string;
  HeadPortrait: string;
  ModelId: number;
  AvatarBox: string;
  /** Milliseconds; 100000000 when passed without a time. */
  SumTime: number;
  PayNum: number;
}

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
