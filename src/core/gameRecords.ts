import type { LevelPrize } from './reward';
import type { LightWord, Meant } from './wordRecords';

/** The words of a level: meanings, symbols and parts stand in the order of the words. */
export interface LevelWords {
  Words: string[];
  WordsCn: string[];
  /** For each word, other meanings that are right. */
  WordsAlso?: Meant['Also'][];
  Symbols: string[];
  SymbolsUs?: string[];
  Phonics?: string[];
}

export interface RunningGame {
  BigId: number;
  SmallId: number;
  GameMode: number;
  Words: string[];
  WordsCn: string[];
  Symbols: string[];
  Phonic?: string[];
  Syllable?: string[];
  /** One entry for each word answered so far. */
  Answer: string[];
  AnswerIndex: number;
  Correct: number;
  Score: number;
  /** Seconds that the game may take. */
  Times: number;
  Finish: 0 | 1;
  Passed?: unknown;
  Prize?: unknown;
  HardNum?: unknown;
}

/** How far a running game is after one more word. */
export interface GameProgress {
  Answer: string[];
  Correct: number;
}

/** How a level ended. */
export interface LevelResult {
  PassState?: unknown;
  /** Absent when the game was left before its end. */
  Prize?: LevelPrize;
  /** A won piece by its slot: "203" belongs to slot 3 of a pet of level 2. */
  Equipment?: string;
  /** The times are milliseconds. */
  GameWordNum?: { StudyNum: number; TotalNum: number; CurrentTime: number; MinTime: number };
  /** The furthest level: island and level joined by a comma. */
  PassHistory?: string;
}

/** The source of words in the review plan that were not learnt on an island. */
export const ELSEWHERE = 20;

/** How many words are due on a day, by source: an island's number, or `ELSEWHERE`. */
export interface DueWords {
  /** Year, month and day joined by "-". */
  NextTime: string;
  Source: number;
  Num: number;
}

/** Words under the titles of a sorted book. No title is a bare number, which would lose its place. */
export type WordsByTitle = Record<string, LightWord[]>;

export interface RankRow {
  /** 0 for a player without a place. */
  rankno: number;
  realname: string;
  /** Milliseconds; 100000000 when passed without a recorded time. */
  sumtime: number;
  paynum: number;
  currschool: string;
  headportrait: string;
  avatarbox: number | string;
  modelid: number;
  stuid: number;
}

export interface Ranking {
  MyRank: RankRow;
  RankList: RankRow[];
}

/** One day of the study calendar. */
export interface DayReport {
  ReportDate: string;
  StudyNum: number;
  TimeNum: number;
  /** 0 to 3. */
  Score: number;
}

export interface SystemNotice {
  Title: string;
  CreateTime: string;
  Content: string;
}

/** One typing practice, with its time in milliseconds. */
export interface TypingPlay {
  score: number;
  costtime: number;
  starttime: string;
  createtime: string;
}

/** The best typing practice of a day. */
export interface TypingDay {
  costtime: number;
  createtime: string;
}
