/*
 * Checks, with the real files of the public folder, that the hair a player wears shows alike in
 * the portrait and on the running figure of the games. GameData is the shared state: the role and
 * the garments are set anew before each test, the hair within it, and both the face and the figure
 * are derived from them.
 */
import { beforeEach, expect, it } from 'vitest';
import { garments } from '../../content/tables/dress';
import { pictureAt } from '../../server/content/pictures';
import { GameData } from '../../src/core/GameData';
import { loadAtlasMap, loadVersions } from '../../src/engine/load/load';
import { stage } from '../../src/engine/stage';
import { playersRunner } from '../../src/features/miniGames/frame/playersFigure';
import { faceOf, ownPortrait } from '../../src/figures/avatar';
import { inFolder, step, useFiles } from '../support/engine';

const [FIRST, BOUGHT] = [9190, 9250];

useFiles(inFolder('public'));
// Versions come first and the atlas map after them; the tests are not even declared until both are
// loaded.
await new Promise<void>((ready) => loadVersions(() => loadAtlasMap(ready)));

beforeEach(() => {
  const girl = { roleId: 102 } as never;
  Object.assign(GameData, { userInfoModule: girl, accountInfoModule: girl, DressConfig: garments() });
});

it.each([
  { hair: FIRST, face: 102, shown: 'LQF' },
  { hair: BOUGHT, face: '102_9250', shown: 'MFS' },
])('hair $hair is worn in the portrait and in games', async ({ hair, face, shown }) => {
  GameData.DressUp = { Hair: hair };
  expect(faceOf(ownPortrait())).toBe(face);
  expect(pictureAt(`imgs/icon/avatar/${face}.png`)).toBeDefined();
  const { skeleton } = stage.addChild(playersRunner());
  await step(500);
  // A slot that the skeleton lacks counts as not worn. Comparing the whole list also catches two
  // suits of hair shown at once, not just a wrong one.
  const worn = ['LQF', 'ZS', 'MFS', 'JY'].filter(
    (suit) => skeleton.getSlotByName(`${suit}_nv_toufa_1`)?.sprite.visible,
  );
  expect(worn).toEqual([shown]);
});

it('a player who has not chosen a role yet has a face all the same', () => {
  expect(pictureAt(`imgs/icon/avatar/${faceOf({ HeadPortrait: '0' })}.png`)).toBeDefined();
});
