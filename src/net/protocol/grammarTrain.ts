/*
 * Lists eight grammar paths by `unused`, with neither fields nor answer types. The `grammar` group
 * describes the same paths in full, so a changed field or answer belongs there.
 */
import { unused } from './schema';

export const grammarTrain = {
  Grammar_GetCurriculumScores: unused('Grammar.GetCurriculumScores'),
  Grammar_GetCurriculumSubs: unused('Grammar.GetCurriculumSubs'),
  Grammar_GetCompSubs: unused('Grammar.GetCompSubs'),
  Grammar_CompRecordCommit: unused('Grammar.CompRecordCommit'),
  Grammar_CurriculumRecordCommit: unused('Grammar.CurriculumRecordCommit'),
  Grammar_GetCurriculumRecordErrs: unused('Grammar.GetCurriculumRecordErrs'),
  Grammar_GetRecordErrSubs: unused('Grammar.GetRecordErrSubs'),
  Grammar_ErrRecordCommit: unused('Grammar.ErrRecordCommit'),
};
