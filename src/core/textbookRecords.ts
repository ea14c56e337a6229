import type { Face } from './serverRecords';
import type { Meant } from './wordRecords';

/** Textbook levels and classes of words, as the server writes them. */

export interface Named {
  Id: number;
  Name: string;
}

/** A unit of a textbook (`SbId`) or a class of words (`SgId`), with what was right last and what is passed by mode. */
export interface Curriculum extends Named {
  SbId?: number;
  SgId?: number;
  /** The word whose drawing stands for all. */
  Picture: string;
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
  /** For each word, other meanings that are right. */
  WordAlso?: Meant['Also'][];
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

export interface BestPlayer extends Face {
  StuId: number;
  CurrSchool: string;
  /** Milliseconds; 100000000 when passed without a time. */
  SumTime: number;
  PayNum: number;
}

/** A word book of all that there are. */
export interface BookCatalogueRecord {
  typename: string;
  bookname: string;
  grade: string;
  num: number;
}
