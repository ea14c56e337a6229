/*
 * Moves, pinches and wheels the island of the hub and checks position and scale of moveBox.
 * Positions are compared with the place where the hub puts it at first, 705 and 85, and fromStage
 * tells which point of the island lies under a point of the stage. Fingers left down would carry
 * over into later presses, so a test lifts them.
 */
import { afterEach, expect, it } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import { fingers } from '../../../src/engine/pointer';
import { hearSounds, step, useFiles } from '../../support/engine';
import { lift, move, press } from '../../support/player';
import { comeHome, leave } from './home';

useFiles({});
hearSounds();
afterEach(leave);

/** Free ground in the middle of the stage. */
const [A, B] = [
  { x: 560, y: 400 },
  { x: 660, y: 400 },
];

it('is dragged no further than its reach, by the sea as well', async () => {
  const { moveBox } = await comeHome();
  press(A);
  // The island follows the finger by the same amount: 705 - 50 is 655 and 85 + 20 is 105.
  move({ x: A.x - 50, y: A.y + 20 });
  expect([moveBox.x, moveBox.y]).toEqual([655, 105]);
  move({ x: A.x - 5000, y: A.y - 5000 });
  expect([moveBox.x, moveBox.y]).toEqual([145, -1060]);
  lift(A);
  // With the finger lifted, a move must no longer drag.
  move({ x: 0, y: 0 });
  expect(moveBox.x).toBe(145);
});

it('a small island that was pushed out of sight glides back, but not from under a finger', async () => {
  const { moveBox } = await comeHome();
  moveBox.scale = 0.4;
  press(A);
  move({ x: -9000, y: -9000 });
  lift(A);
  await step(250);
  // A quarter of a second into the glide the finger comes down again. The island has to stand
  // still while it is held and finish the glide after the lift.
  press(A);
  const { x } = moveBox;
  await step(500);
  expect(moveBox.x).toBe(x);
  lift(A);
  await step(500);
  expect(moveBox.fromStage(650, 350)).toEqual({ x: expect.closeTo(1760), y: expect.closeTo(1602) });
});

it.each([
  { how: 'was dragged stays where it is seen', by: 60 },
  { how: 'was only touched goes back', by: 0 },
])('an island that a menu has lifted and that $how', async ({ by }) => {
  const { moveBox, mineArea } = await comeHome();
  moveBox.y = 100;
  const seen = () => moveBox.fromStage(0, 0);
  const before = seen();
  mineArea.emit('click');
  await step(500);
  expect(seen()).not.toEqual(before);
  press(A);
  move({ x: A.x - by, y: A.y - by });
  const put = seen();
  lift({ x: A.x - by, y: A.y - by });
  await step(1000);
  // A real drag of 60 makes the new place the player's own choice, so the menu no longer puts the
  // island back. A touch without movement does not count as one.
  expect(seen()).toEqual(by ? put : before);
});

it('two fingers zoom within the limits; a third one and a lifted one count for nothing', async () => {
  const { moveBox } = await comeHome();
  const { x, y } = moveBox;
  press(A, 1);
  press(B, 2);
  // The fingers were 100 apart and are now 50, so the scale halves from 1 to 0.5. Later they are
  // 300 apart, which would give 3, but the scale stops at 1.2.
  move({ x: 610, y: 400 }, 2);
  expect(moveBox.scaleX).toBeCloseTo(0.5);
  press({ x: 900, y: 500 }, 3);
  move({ x: 700, y: 600 }, 3);
  expect(moveBox.scaleX).toBeCloseTo(0.5);
  move({ x: 860, y: 400 }, 2);
  expect([moveBox.scaleX, moveBox.scaleY, moveBox.x, moveBox.y]).toEqual([1.2, 1.2, x, y]);
  lift(A, 1);
  move({ x: 610, y: 400 }, 2);
  expect(moveBox.scaleX).toBe(1.2);
  for (const id of [2, 3]) lift(B, id);
});

it('stays in the hand while the wheel turns', async () => {
  const { moveBox } = await comeHome();
  press(A);
  move({ x: A.x - 50, y: A.y });
  fingers.wheel(A.x - 50, A.y, -1);
  await step(600);
  move({ x: A.x - 300, y: A.y });
  // The drag counts 300 from its start, 705 - 300 = 405, as if the wheel had not turned; the wheel
  // has only changed the scale.
  expect([moveBox.x, moveBox.scaleX]).toEqual([405, 0.9]);
  lift(A);
});

it('the wheel zooms a step at a time, not while the guide leads or a screen lies above', async () => {
  const hub = await comeHome();
  const { moveBox } = hub;
  const turn = async (delta: number) => {
    // Two turns at once count as one step of 0.1. So the scale goes to 1.1, then 1.2, and a third
    // try stays at that limit.
    fingers.wheel(A.x, A.y, delta);
    fingers.wheel(A.x, A.y, delta);
    await step(600);
    return moveBox.scaleX;
  };
  expect(await turn(1)).toBeCloseTo(1.1);
  await turn(1);
  expect(await turn(1)).toBeCloseTo(1.2);
  expect(await turn(-1)).toBeCloseTo(1.1);
  GameData.guideStep = 26;
  expect(await turn(-1)).toBeCloseTo(1.1);
  // Frees the wheel again, so that the last turn is held back by the hidden hub alone.
  GameData.guideStep = 2026;
  hub.visible = false;
  expect(await turn(-1)).toBeCloseTo(1.1);
});
