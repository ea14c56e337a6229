import { MessageEvent } from '../net/MessageEvent';
import { grammarTrain } from '../net/protocol/grammarTrain';
import { type Failed, raise, Service } from './Service';

const QUESTIONS = [
  'GetCurriculumScores',
  'GetCurriculumSubs',
  'GetCompSubs',
  'GetCurriculumRecordErrs',
] as const;
const PRIZES = ['CurriculumRecordCommit', 'CompRecordCommit'] as const;
const WHOLE = ['GetRecordErrSubs', 'ErrRecordCommit'] as const;

/** Grammar: sections hold chapters, chapters hold lessons; wrong answers are kept to be tried again. */
export class GrammarTrainService extends Service<typeof grammarTrain> {
  constructor() {
    super('GrammarTrainService', grammarTrain);
    for (const name of QUESTIONS)
      this.answer(`Grammar_${name}`, ({ Data }) => raise(MessageEvent[`GRAMMARTRAIN_${name}`], Data));
    for (const name of PRIZES)
      this.answer(`Grammar_${name}`, ({ Prize }) => raise(MessageEvent[`GRAMMARTRAIN_${name}`], Prize));
    for (const name of WHOLE)
      this.answer(`Grammar_${name}`, (reply) => raise(MessageEvent[`GRAMMARTRAIN_${name}`], reply));
  }

  /** The chapters of a section, with the player's progress. */
  getCurriculumScores(PId: number, failed?: Failed) {
    this.request('Grammar_GetCurriculumScores', { PId }, failed);
  }

  /** The questions of a lesson. */
  getCurriculumSubs(CId: number, Difficulty: number, failed?: Failed) {
    this.request('Grammar_GetCurriculumSubs', { CId, Difficulty }, failed);
  }

  /** The questions over a whole chapter. */
  getCompSubs(CId: number, failed?: Failed) {
    this.request('Grammar_GetCompSubs', { CId }, failed);
  }

  /** `CostTime` in milliseconds, here and below. */
  curriculumRecordCommit(
    SubIds: number[],
    Answers: string[],
    CId: number,
    Difficulty: number,
    CostTime: number,
    failed?: Failed,
  ) {
    const fields = { CId, Difficulty, CostTime, SubIds, Answers };
    this.request('Grammar_CurriculumRecordCommit', fields, failed);
  }

  compRecordCommit(SubIds: number[], Answers: string[], CId: number, CostTime: number, failed?: Failed) {
    this.request('Grammar_CompRecordCommit', { CId, CostTime, SubIds, Answers }, failed);
  }

  getCurriculumRecordErrs(failed?: Failed) {
    this.request('Grammar_GetCurriculumRecordErrs', {}, failed);
  }

  /** The wrong answers of a chapter, or of one lesson of it. */
  getRecordErrSubs(PId: number, CId?: number, failed?: Failed) {
    this.request('Grammar_GetRecordErrSubs', { PId, CId: CId || undefined }, failed);
  }

  /** A whole chapter again: no `CId`, and the chapter as `PId`. One lesson: the chapter as `CId`, the lesson as `PId`. */
  errRecordCommit(
    SubIds: number[],
    Answers: string[],
    CId: number | null,
    PId: number,
    CostTime: number,
    failed?: Failed,
  ) {
    this.request('Grammar_ErrRecordCommit', { CId, PId, CostTime, SubIds, Answers }, failed);
  }
}
