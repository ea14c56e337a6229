/*
 * Sends the three requests of the vocabulary test: one for a difficulty, one with the answers and
 * the time taken, and one to show. None of them returns the answer to the caller, who only learns
 * through `failed` that nothing came of it.
 */
import type { Request } from '../net/protocol';
import { entranceExam } from '../net/protocol/entranceExam';
import { type Failed, Service } from './Service';

/**
 * Taken from the protocol, so a value that the table doesn't allow fails to compile here.
 */
type Difficulty = Request<'Vocabulary_Subs'>['Difficulty'];

/** The test that estimates how many words a player knows. */
export class EntranceExamService extends Service<typeof entranceExam> {
  constructor() {
    super('EntranceExamService', entranceExam);
  }

  vocabularySubs(Difficulty: Difficulty, failed?: Failed) {
    this.request('Vocabulary_Subs', { Difficulty }, failed);
  }

  /** `CostTime` in whole seconds. */
  vocabularySub_Commit(
    Difficulty: Difficulty,
    SubWords: string[],
    Answer: string[],
    CostTime: number,
    failed?: Failed,
  ) {
    this.request('Vocabulary_SubCommit', { Difficulty, SubWords, Answer, CostTime }, failed);
  }

  vocabularyShow(failed?: Failed) {
    this.request('Vocabulary_Show', {}, failed);
  }
}
