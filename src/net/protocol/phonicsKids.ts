/*
 * Lists phonics paths by key, where the dot of the path becomes an underscore as in `keyOf`:
 * 'PhonicsKids.Symbol' stands under `PhonicsKids_Symbol`.
 */
import { unused } from './schema';

export const phonicsKids = {
  PhonicsKids_Symbol: unused('PhonicsKids.Symbol'),
  PhonicsKids_Passed: unused('PhonicsKids.Passed'),
  PhonicsKids_Letter: unused('PhonicsKids.Letter'),
  PhonicsKids_Group: unused('PhonicsKids.Group'),
  PhonicsKids_GroupWord: unused('PhonicsKids.GroupWord'),
  PhonicsKidsGroup_SoundCommit: unused('PhonicsKidsGroup.SoundCommit'),
  PhonicsKidsLetter_SoundCommit: unused('PhonicsKidsLetter.SoundCommit'),
  PhonicsKidsSymbol_SoundCommit: unused('PhonicsKidsSymbol.SoundCommit'),
};
