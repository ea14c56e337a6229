/*
 * Shows the world boss screens: `boss` opens the dialog and 600 ms later calls the tap handler of
 * its list. Samples count from 1 and cells from 0, so worldBoss3 taps cell 2.
 */
import { openScreen } from '../../app/openScreen';
import { clock } from '../../engine/time/clock';
import { WorldBossResult } from '../../features/worldBoss/WorldBossResult';
import { weekIsOver } from '../../features/worldBoss/weekIsOver';

/** Most bosses wait for those before them. */
async function boss(nr: number) {
  const dialog = await openScreen('WordBossDialog');
  if (dialog) clock.after(600, () => dialog.bossList.onCellTap?.(nr - 1, ''), dialog);
}

export const samples = {
  ...Object.fromEntries(Array.from({ length: 9 }, (_, i) => [`worldBoss${i + 1}`, () => boss(i + 1)])),
  worldBossesBeaten: weekIsOver,
  WorldBossResult: () => new WorldBossResult('甜心蛋糕怪', 37).popup(),
};
