import { int, lasting, leadsOn, list, oneOf, op, reply, text } from './schema';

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
export const entranceExam = {
  vocabularySubs: leadsOn(op('VocabularySub.Title', difficulty, reply<{ Word: string[]; Cn: string[] }>())),
  /** `CostTime` in whole seconds. */
  vocabularySub_Commit: lasting(
    op(
      'VocabularySub.Commit',
      { ...difficulty, SubWords: list(text), Answer: list(text), CostTime: int },
      reply<{ Data: { EstimateNum: number } }>(),
    ),
  ),
  vocabularyShow: leadsOn(op('Vocabulary.Show', {}, reply<{ Data: TestRecord[] | undefined }>())),
};
