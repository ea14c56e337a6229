import { unused } from './schema';

export const entranceExam = {
  VocabularySub_List: unused('VocabularySub.List'),
  VocabularySub_Commit: unused('VocabularySub.Commit'),
  Vocabulary_Subs: unused('VocabularySub.Title'),
  Vocabulary_SubCommit: unused('VocabularySub.Commit'),
  ExamSub_List: unused('ExamSub.List'),
  ExamSub_Commit: unused('ExamSub.Commit'),
  Vocabulary_Show: unused('Vocabulary.Show'),
};
