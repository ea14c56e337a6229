import { openScreen } from '../../app/openScreen';
import type { Screen } from '../../engine/screen';
import { screens } from '../../engine/stack';

/**
 * From a list without words to where new ones are learnt. The prize draw may lie between here and there, and it opens from
 * elsewhere, too.
 */
export function backToLearning(from: Screen) {
  screens.find('ReviewMain')?.close();
  from.close();
  if (!screens.find('StudyEntryDialog')) openScreen('StudyEntryDialog');
}
