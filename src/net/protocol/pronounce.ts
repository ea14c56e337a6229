/*
 * Lists speech paths by key; the underscore marks the path's dot, so `Speech_SoundCommit` and
 * `SpeechSound_Commit` are different paths.
 */
import { unused } from './schema';

export const pronounce = {
  Speech_Status: unused('Speech.Status'),
  Speech_End: unused('Speech.End'),
  Speech_SoundCommit: unused('Speech.SoundCommit'),
  SpeechBook_List: unused('SpeechBook.List'),
  SpeechGrade_List: unused('SpeechGrade.List'),
  SpeechSound_Commit: unused('SpeechSound.Commit'),
  SpeechSub_List: unused('SpeechSub.List'),
};
