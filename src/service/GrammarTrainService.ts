import { MessageEvent } from '../net/MessageEvent';
import { MessageManager } from '../net/MessageManager';
import { type Failed, Service } from './Service';

const QUESTIONS = [
  'GetCurriculumScores',
  'GetCurriculumSubs',
  'GetCompSubs',
  'GetCurriculumRecordErrs',
] as const;
const PRIZES = ['CurriculumRecordCommit', 'CompRecordCommit'] as const;
const WHOLE = ['GetRecordErrSubs', 'ErrRecordCommit'] as const;

/** Grammar: sections hold chapters, chapters hold lessons; wrong answers are kept to be tried again. */
export class GrammarTrainService extends Service {
  constructor() {
    super('GrammarTrainService');
    const tell = (name: (typeof QUESTIONS | typeof PRIZES | typeof WHOLE)[number], payload: unknown) =>
      MessageManager.sendMessage(MessageEvent[`GRAMMARTRAIN_${name}`], payload);
    for (const name of QUESTIONS) this.answer(`Grammar_${name}`, ({ Data }) => tell(name, Data));
    for (const name of PRIZES) this.answer(`Grammar_${name}`, ({ Prize }) => tell(name, Prize));
    for (const name of WHOLE) this.answer(`Grammar_${name}`, (reply) => tell(name, reply));
  }

  /** The chapters of a section, with the player's progress. */
  getCurriculumScores(PId: number, failed?: Failed) {
    this.call('Grammar_GetCurriculumScores', { PId }, undefined, failed);
  }

  /** The questions of a lesson. */
  getCurriculumSubs(CId: number, Difficulty: number, failed?: Failed) {
    this.call('Grammar_GetCurriculumSubs', { CId, Difficulty }, undefined, failed);
  }

  /** The questions over a whole chapter. */
  getCompSubs(CId: number, failed?: Failed) {
    this.call('Grammar_GetCompSubs', { CId }, undefined, failed);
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
    this.call('Grammar_CurriculumRecordCommit', fields, undefined, failed);
  }

  compRecordCommit(SubIds: number[], Answers: string[], CId: number, CostTime: number, failed?: Failed) {
    this.call('Grammar_CompRecordCommit', { CId, CostTime, SubIds, Answers }, undefined, failed);
  }

  getCurriculumRecordErrs(failed?: Failed) {
    this.call('Grammar_GetCurriculumRecordErrs', {}, undefined, failed);
  }

  /** The wrong answers of a chapter, or of one lesson of it. */
  getRecordErrSubs(PId: number, CId?: number, failed?: Failed) {
    this.call('Grammar_GetRecordErrSubs', { PId, CId: CId || undefined }, undefined, failed);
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
    this.call('Grammar_ErrRecordCommit', { CId, PId, CostTime, SubIds, Answers }, undefined, failed);
  }
}
