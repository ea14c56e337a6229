import type { Request } from '../net/protocol';
import { type Failed, Service } from './Service';

type Difficulty = Request<'Vocabulary_Subs'>['Difficulty'];

/** The test that estimates how many words a player knows. */
export class EntranceExamService extends Service {
  constructor() {
    super('EntranceExamService');
    this.raise('Vocabulary_Subs');
    this.raiseData('Vocabulary_SubCommit', 'Vocabulary_Show');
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
