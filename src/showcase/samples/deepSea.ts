/*
 * Shows the islands of the deep sea and their level maps. `levels` sets the player's place,
 * fetches the book's levels and rewrites their modes before it hands the list to the screen.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { assign } from '../../engine/assign';
import { PbServiceManager } from '../../service/PbServiceManager';

/** The player has come as far as this level of a book. */
const prepare = (book: number, level: number) =>
  assign(GameData, { guideStep: 26, isInGuide: false, nowBigID: book, nowSmallID: level });

async function levels(book: number, furthest: number) {
  prepare(book, furthest);
  const list = (await PbServiceManager.wordGameService.BigStatus(samples, { BigId: book }))?.Data ?? [];
  for (const { SmallId, Micros } of list)
    Micros[0].GameModes = SmallId > furthest ? (SmallId === furthest + 1 ? '7' : '') : '7,1';
  return openScreen('LevelSelectView', book, list);
}

export const samples = {
  SevenIsland() {
    prepare(8, 3);
    return openScreen('SevenIsland');
  },
  LevelSelectView: () => levels(7, 9),
  deepSeaLong: () => levels(8, 30),
  async deepSeaModes() {
    const view = await levels(7, 9);
    view?.levelList.onCellTap?.(9, '');
  },
};
