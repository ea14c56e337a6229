import { openScreen } from '../../app/openScreen';
import type { Screen } from '../../engine/screen';
import { screens } from '../../engine/stack';

/** From a list without words to where new ones are learnt. */
export function backToLearning(from: Screen) {
  screens.find('ReviewMain')?.close();
  from.close();
  if (!screens.find('StudyEntryDialog')) openScreen('StudyEntryDialog');
}
