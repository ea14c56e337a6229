/*
 * Builds LevelUpDialogs through `rise`, pops them up and checks two results: how the egg moves on
 * with the level, and which gifts are listed. GameData carries the state between dialogs, namely
 * `eggState` and the latest dialog in `lvUpDialog`. Gifts of a dialog that was never popped up
 * pass to the next one, so the order of building and popping up decides what each list shows.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { GameData } from '../../../src/core/GameData';
import { screens } from '../../../src/engine/stack';
import { LevelUpDialog } from '../../../src/features/levelUp/LevelUpDialog';
import { step } from '../../support/engine';
import { useFiles } from '../../support/files';
import { tap } from '../../support/player';
import { openings, standIns } from '../../support/standIn';

beforeEach(() => {
  useFiles({});
  setScreens(standIns('EggHatchDialog'));
  GameData.userInfoModule = { roleId: 102 } as never;
  GameData.DressUp = {};
  GameData.petModuleList = undefined;
  GameData.getPetModule();
});
afterEach(async () => {
  for (const screen of screens.screens.reverse()) screen.close();
  await step(100);
  vi.restoreAllMocks();
});

/**
 * Each call overwrites `GameData.lvUpDialog`, but only after the constructor has run. The stamina
 * and the diamonds are the same each time, so `Coin` tells the dialogs apart.
 */
const rise = (CurrentLevel: number, Coin = 100) => {
  const gifts = { AddStamina: 10, Awards: { Coin, Diamond: 5 } };
  GameData.lvUpDialog = new LevelUpDialog({ CurrentLevel, CurrentExp: 0, AddExp: 9, UpFlag: 1, ...gifts });
  return GameData.lvUpDialog as LevelUpDialog;
};

// The columns are the level, the egg state before and after, and the number of hatch dialogs. A
// whole egg is 0, a cracked one 1 and a hatched one -1. Level 7 takes a whole egg straight to -1
// with one dialog, not one for each stage.
it.each([
  ['is still whole', 2, 0, 0, 0],
  ['cracks', 3, 0, 1, 1],
  ['has cracked already', 4, 1, 1, 0],
  ['hatches', 5, 1, -1, 1],
  ['hatches though its player has passed both levels at once', 7, 0, -1, 1],
  ['has hatched long ago', 12, -1, -1, 0],
])('the egg %s at level %i', async (_, level, before, after, dialogs) => {
  GameData.eggState = before;
  const dialog = rise(level);
  dialog.popup();
  // The second call must change nothing, neither moving the egg on again nor opening another
  // dialog.
  dialog.popup();
  await step(100);
  expect([GameData.eggState, openings]).toEqual([after, Array(dialogs).fill(['EggHatchDialog', 102])]);
});

it('tells of the gifts of all levels that came during a battle, once, and is left by its button', async () => {
  GameData.eggState = -1;
  rise(8);
  const dialog = rise(9, 150);
  dialog.popup();
  await step(200);
  expect(dialog.closeBtn.visible).toBe(false);
  expect(dialog.levelTxt.text).toBe('9');
  // Both levels are summed: 100 + 150 coins, 5 + 5 diamonds and 10 + 10 stamina.
  expect(dialog.giftList.shownCells.map(({ countTxt }) => countTxt.text)).toEqual(['x250', 'x10', 'x20']);
  await step(3000);
  tap(dialog.closeBtn);
  await step(100);
  expect([screens.dialogs, GameData.lvUpDialog]).toEqual([[], undefined]);
  // After closing, the sum starts afresh, so this dialog lists only its own 100, 5 and 10.
  const next = rise(10);
  next.popup();
  await step(200);
  expect(next.giftList.shownCells.map(({ countTxt }) => countTxt.text)).toEqual(['x100', 'x5', 'x10']);
});

it('celebrates two levels outside of battles one above the other, each with its gifts and its button', async () => {
  GameData.eggState = -1;
  // Their files were loading when both came.
  const dialogs = [rise(8), rise(9, 150)];
  // Both dialogs exist before either pops up, yet each shows its own coins, because the first has
  // been popped up by the time the second is.
  for (const dialog of dialogs) dialog.popup();
  await step(3000);
  expect(dialogs.map(({ giftList }) => giftList.shownCells[0].countTxt.text)).toEqual(['x100', 'x150']);
  // The later dialog lies on top, so its button is tapped first.
  for (const { closeBtn } of dialogs.reverse()) tap(closeBtn);
  await step(100);
  expect(screens.dialogs).toEqual([]);
});
