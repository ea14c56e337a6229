/*
 * Shows the letters with one of them passed, and the dialog of a phonetic symbol. The first sample
 * changes the service's answer before the screen gets it; the second puts a dialog with fixed
 * values over the course screen.
 */
import { openScreen } from '../../app/openScreen';
import { assign } from '../../engine/assign';
import { SymbolDialog } from '../../features/phonics/symbols/SymbolDialog';
import { PbServiceManager } from '../../service/PbServiceManager';

export const samples = {
  async SpellLeveView() {
    const level = await PbServiceManager.phonicsKidsService.phonicsKidsLetter(samples);
    if (!level?.Data) return;
    // Index 1 is the second letter, the same one that is tapped once the screen is open.
    assign(level.Data.List[1], { PassFlag: 1, Score: 88 });
    const screen = await openScreen('SpellLeveView', level.Data);
    // A letter that was said well calls for the next one.
    screen?.letterList.onCellTap?.(1, '');
  },
  async SymbolDialog() {
    await openScreen('SymbolsCourseView');
    new SymbolDialog({ Id: 46, Symbol: '∫', Score: 72, VideoUrl: 'assets/phonics/symbol/26.mp4' }).popup();
  },
};
