import { answerEvent, dataEvent, int, list, oneOf, op, text, unused } from './schema';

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
  Vocabulary_Subs: op('VocabularySub.Title', difficulty, answerEvent<{ Word: string[]; Cn: string[] }>()),
  Vocabulary_SubCommit: op(
    'VocabularySub.Commit',
    /** `CostTime` counts seconds. */
    { ...difficulty, SubWords: list(text), Answer: list(text), CostTime: int },
    dataEvent<{ EstimateNum: number }>(),
  ),
  Vocabulary_Show: op('Vocabulary.Show', {}, dataEvent<TestRecord[] | undefined>()),

  VocabularySub_List: unused('VocabularySub.List'),
  VocabularySub_Commit: unused('VocabularySub.Commit'),
  ExamSub_List: unused('ExamSub.List'),
  ExamSub_Commit: unused('ExamSub.Commit'),
};
