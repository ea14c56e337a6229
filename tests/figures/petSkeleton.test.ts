/*
 * Checks which figure stands for a pet, an egg or the grown animal, and how it changes and
 * attacks. GameData.eggState decides between them when a figure is made; later the eggShown event
 * brings the change. That state is shared, so it is put back after each test.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { PetSkeleton } from '../../src/figures/PetSkeleton';
import { TestDis } from '../../src/net/TestDis';
import { png, step, useFiles } from '../support/engine';

const PETS = 'newspine/unlimit/pet/';
const pet = {
  parts: {},
  bones: [],
  slots: [],
  animations: { idle: { duration: 300 }, skill: { duration: 500 }, attack: { duration: 400 } },
};

// One pet is enough here: the table below reads just the address and the scale, which are set
// without the file being there.
beforeEach(() => useFiles({ [`${PETS}leidian01.sk`]: pet, [`${PETS}leidian01.png`]: png(8, 8) }));
afterEach(() => Object.assign(GameData, { eggState: -1, nowBigID: 0, nowSmallID: 0 }));

it.each([
  { eggState: -1, pet: [0, 0, 1], file: `${PETS}leidian01.sk`, scale: 1 },
  { eggState: -1, pet: [103, 6, 0.5], file: `${PETS}long06.sk`, scale: 0.5 },
  { eggState: 0, pet: [102, 2, 0.25], file: 'spine/yinghuaXT01.sk', scale: 0.2 },
  { eggState: 1, pet: [0, 0, 1], file: 'spine/shandianXT02.sk', scale: 0.3 },
  { eggState: 1, pet: [103, 4, 1, 1, false], file: `${PETS}long04.sk`, scale: 1 },
])('shows $file for pet $pet while the own egg is at $eggState', ({ eggState, pet, file, scale }) => {
  GameData.eggState = eggState;
  const { skeleton } = new PetSkeleton(...(pet as [])).figure;
  expect([skeleton.url, skeleton.scaleX]).toEqual([file, scale]);
});

it('stays an egg until the player has seen it hatch, and then is the pet on every screen', () => {
  GameData.eggState = 1;
  const pet = new PetSkeleton(101, 1);
  GameData.eggState = -1;
  TestDis.Emit('updateEgg');
  // updateEgg alone changes nothing, though the state is already -1: the figure waits until the
  // hatching has been seen.
  expect(pet.figure.skeleton.url).toBe('spine/shandianXT02.sk');
  TestDis.Emit('eggShown');
  expect(pet.figure.skeleton.url).toBe(`${PETS}leidian01.sk`);
  // The egg must be gone from the children, or both would be drawn.
  expect(pet.children).toEqual([pet.figure]);
});

it('attacks once, tells it, and stands again', async () => {
  const pet = new PetSkeleton(101, 1);
  let ends = 0;
  await step(100);
  pet.attack(() => ends++);
  await step(400);
  expect(ends).toBe(0);
  await step(2000);
  expect(ends).toBe(1);
  // Destroyed before the blow is over, the pet must not call back; the count stays at 1.
  pet.underAttack(() => ends++);
  pet.destroy();
  await step(2000);
  expect(ends).toBe(1);
});
