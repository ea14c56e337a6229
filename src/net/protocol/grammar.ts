import type { GrammarChapter, GrammarStep } from '../../core/grammarRecords';
import { grantedAnswer, grantedData, int, list, nullable, op, optional, read, text } from './schema';

export interface GrammarQuestion {
  Id: number;
  /** 1 choice, 2 gaps to fill, 3 Chinese to English. */
  Type: 1 | 2 | 3;
  Title: string;
  Name: string;
  Opt1?: string;
  Opt2?: string;
  Opt3?: string;
  Opt4?: string;
  /** Gaps stand apart by ";", the answers that one gap accepts by "|". */
  Answer: string;
  Difficulty: GrammarStep;
  /** Why the answer is right. */
  Reason?: string;
  /** The word whose picture shows what the sentence is about. */
  Picture?: string;
}

export interface GrammarPrize {
  /** Right answers in percent. */
  Accuracy: number;
  Coin: number;
  Diamond: number;
  Pass: 0 | 1;
  Difficulty: GrammarStep;
}

export interface GrammarErrors {
  Id: number;
  PId: number;
  Name: string;
  ErrorNum: number;
}

const answers = { CostTime: int, SubIds: list(int), Answers: list(text) };

/** Grammar: sections hold chapters, and chapters hold lessons. */
export const grammar = {
  /** The chapters of a section, with the player's progress. */
  getCurriculumScores: read(
    'Grammar.GetCurriculumScores',
    { PId: int },
    grantedData<GrammarChapter[]>(),
    'GRAMMARTRAIN_GetCurriculumScores',
  ),
  /** The questions of a lesson. */
  getCurriculumSubs: read(
    'Grammar.GetCurriculumSubs',
    { CId: int, Difficulty: int },
    grantedData<GrammarQuestion[]>(),
    'GRAMMARTRAIN_GetCurriculumSubs',
  ),
  /** The questions over a whole chapter. */
  getCompSubs: read(
    'Grammar.GetCompSubs',
    { CId: int },
    grantedData<GrammarQuestion[]>(),
    'GRAMMARTRAIN_GetCompSubs',
  ),
  /** `CostTime` in milliseconds, here and below. */
  curriculumRecordCommit: op(
    'Grammar.CurriculumRecordCommit',
    { CId: int, Difficulty: int, ...answers },
    grantedAnswer<{ Prize: GrammarPrize }>(),
    'GRAMMARTRAIN_CurriculumRecordCommit',
  ),
  compRecordCommit: op(
    'Grammar.CompRecordCommit',
    { CId: int, ...answers },
    grantedAnswer<{ Prize: GrammarPrize }>(),
    'GRAMMARTRAIN_CompRecordCommit',
  ),
  getCurriculumRecordErrs: read(
    'Grammar.GetCurriculumRecordErrs',
    {},
    grantedData<GrammarErrors[]>(),
    'GRAMMARTRAIN_GetCurriculumRecordErrs',
  ),
  /** The wrong answers of a chapter, or of one lesson of it. */
  getRecordErrSubs: read(
    'Grammar.GetRecordErrSubs',
    { PId: int, CId: optional(int) },
    grantedAnswer<{ Data: GrammarQuestion[]; CurriumList: Omit<GrammarErrors, 'ErrorNum'>[] }>(),
    'GRAMMARTRAIN_GetRecordErrSubs',
  ),
  /** One lesson again: `PId` is the lesson and `CId` its chapter, the other way round than elsewhere. */
  errRecordCommit: op(
    'Grammar.ErrRecordCommit',
    { CId: nullable(int), PId: int, ...answers },
    grantedAnswer<{ Prize: GrammarPrize }>(),
    'GRAMMARTRAIN_ErrRecordCommit',
  ),
};
