/*
 * Opens dialogs around the player's profile: frames and faces, the word table, the adventurer's
 * level and the privileges. The adventurer's level and coins are written into GameData beforehand;
 * the others get their values as arguments or are tapped once open.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { adventurerLevels } from '../../core/tables/adventurerLevels';
import { clock } from '../../engine/time/clock';
import { RiskVipShow } from '../../features/profile/RiskVipShow';

/** An adventurer of this level, with so many privilege coins. */
function adventurer(level: number, coins: number) {
  GameData.accountInfoModule.roleLevel = level;
  // The whole list is replaced, so the coins under id 999 are the only prop left.
  GameData.propModuleList = [{ propId: 999, total: coins }] as typeof GameData.propModuleList;
  return openScreen('RiskLevelDialog');
}

/** The last frame is looked at once the server has told of them. */
async function frames() {
  const dialog = await openScreen('ChangeHeadBoxDialog');
  if (dialog) clock.after(500, () => dialog.itemList.onCellTap?.(8, ''), dialog);
}

async function faces() {
  const dialog = await openScreen('ChangeHeadBoxDialog');
  // The tab is switched first, so that index 2 falls on a face and not on a frame.
  dialog?.headTab.emit('click');
  dialog?.itemList.onCellTap?.(2, '');
}

export const samples = {
  profileFrames: frames,
  profileFaces: faces,
  wordTable: () => openScreen('MyTableDialog', 620),
  wordTableFull: () => openScreen('MyTableDialog', 4300),
  adventurerFirst: () => adventurer(1, 120),
  adventurerFourth: () => adventurer(4, 700),
  // The first entry of the table is left out.
  privileges: () => new RiskVipShow(Object.values(adventurerLevels).slice(1)).popup(),
};
