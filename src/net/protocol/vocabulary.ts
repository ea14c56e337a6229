import type { Meant } from '../../core/wordRecords';
import { int, list, named, oneOf, op, read, reply, text } from './schema';

/** A test that was taken. */
export interface TestRecord {
  CreateTime: string;
  Difficulty: number;
  TotalNum: number;
  RightNum: number;
  errnum: number;
  EstimateNum: number;
}

const difficulty = { Difficulty: oneOf(1, 2, 3) };

/** The test that estimates how many words a player knows. */
export const vocabulary = {
  vocabularySubs: named(
    'Vocabulary_Subs',
    read(
      'VocabularySub.Title',
      difficulty,
      reply<{ Word: string[]; Cn: string[]; Also?: Meant['Also'][] }>(),
    ),
  ),
  /** `CostTime` in whole seconds. */
  vocabularySub_Commit: named(
    'Vocabulary_SubCommit',
    op(
      'VocabularySub.Commit',
      { ...difficulty, SubWords: list(text), Answer: list(text), CostTime: int },
      reply<{ Data: { EstimateNum: number } }>(),
    ),
  ),
  vocabularyShow: read('Vocabulary.Show', {}, reply<{ Data: TestRecord[] | undefined }>()),
};
