/*
 * Shows the guided study of new words, with words from here or through a played level. `study`
 * sets the shared guide step before it opens the dialog, since the step decides between free study
 * and the guide.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { WordMode } from '../../core/rules/wordMode';
import { assign } from '../../engine/assign';
import { playLevel } from '../../widgets/playing/playLevel';

const SET = {
  Words: ['butterfly', 'ice cream', 'dog', 'banana'],
  WordsCn: ['蝴蝶', '冰淇淋', '狗', '香蕉'],
  Symbols: ['[ˈbʌtəflaɪ]', '[aɪs kriːm]', '[dɒɡ]', '[bəˈnɑːnə]'],
  Phonics: ['but·ter·fly', 'ice cream', 'dog', 'ba·na·na'],
};

/** From the word with this number. */
async function study(first = 0, guideStep = 30) {
  assign(GameData, { guideStep, startPoint: 'wordwar' });
  // Relies on the order of the keys in `SET`, so a key added or moved there would mix up the
  // lists. `study(1)` cuts each list alike and begins at "ice cream".
  const [Words, WordsCn, Symbols, Phonics] = Object.values(SET).map((list) => list.slice(first));
  return openScreen('NewWordStudyDialog', 1, 4, undefined, { Words, WordsCn, Symbols, Phonics });
}

export const samples = {
  NewWordStudyDialog: () => study(),
  /** Its words come from the server. */
  trainLevel() {
    GameData.guideStep = 30;
    return playLevel(WordMode.Study, 1, 2);
  },
  trainPhrase: () => study(1),
  trainWhole: () => study(2),
  trainGuide: () => study(0, 4),
};
