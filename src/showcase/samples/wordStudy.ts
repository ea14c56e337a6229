/*
 * Opens the word study dialog with four fixed words, in several starting states. Every sample goes
 * through `study`, which writes the tab to storage and the guide step to GameData before it opens
 * the screen, so both are in place when the dialog is built.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { storage } from '../../core/storage';
import { assign } from '../../engine/assign';
import { clock } from '../../engine/time/clock';

const Words = ['butterfly', 'rainy', 'ice cream', 'dog'];
const WordsCn = ['蝴蝶', '下雨的', '冰淇淋', '狗'];

async function study(tab: number, guideStep = 30) {
  storage.setItem('spellTabIdx', String(tab));
  assign(GameData, { guideStep, startPoint: 'wordwar' });
  const dialog = await openScreen(
    'WordStudyModeDialog',
    { bigId: 1, smallId: 4, microId: 1 },
    { Words, WordsCn },
    104,
  );
  dialog?.setSourceTxt('魔法森林 4-1');
  return dialog;
}

export const samples = {
  WordStudyModeDialog: () => study(0),
  studySplit: () => study(1),
  studyPhonics: () => study(2),
  /** In the newbie guide: the pet speaks at the second word. */
  studyWordGuide: () => study(0, 6),
  async studyMore() {
    const dialog = await study(2);
    // Tries again every 1.6 s until the detail view is rendered. Cancelling before the click keeps
    // it to a single one.
    const showMore = () => {
      if (!dialog?.wordDetailView?.isRenderComplete) return;
      clock.cancelAll(dialog.mainBox);
      dialog.wordDetailView.moreImg.emit('click');
    };
    if (dialog) clock.every(1600, showMore, dialog.mainBox);
  },
};
