/*
 * Puts square blocks into an enclosed room, lets time pass and checks where they come to rest. The
 * room helper gives a test its own parent node, physics and block maker, and the nodes are read
 * back directly, since physics moves them. Positions are compared with a tolerance, as bodies do
 * not settle on exact numbers.
 */
import { expect, it } from 'vitest';
import { assign } from '../../src/engine/assign';
import { GameNode } from '../../src/engine/node';
import { Physics } from '../../src/engine/physics';
import { stage } from '../../src/engine/stage';
import { step } from '../support/engine';

const ROOM = { x: 0, y: 0, width: 600, height: 400 };
/**
 * The pivot is the middle, so x and y of a block are its centre and it reaches 40 to each side.
 */
const SIZE = { width: 80, height: 80, pivotX: 40, pivotY: 40 };

/** Things keep a hair's breadth between them. */
const near = (one: number, other: number) => Math.abs(one - other) < 4;

function room() {
  const parent = stage.addChild(new GameNode());
  const physics = new Physics(parent);
  physics.enclose(ROOM);
  const block = (x: number, y: number) => {
    const node = parent.addChild(assign(new GameNode(), { ...SIZE, x, y }));
    physics.add(node);
    return node;
  };
  return { parent, physics, block };
}

it('lets things fall on each other, and on the ground', async () => {
  const { block } = room();
  const [low, high] = [block(300, 200), block(300, 80)];
  await step(4000);
  // The ground is at 400, so the lower centre rests at 400 - 40 = 360 and the upper one 80 higher,
  // at 280.
  expect(near(low.y, 360)).toBe(true);
  expect(near(high.y, 280)).toBe(true);
});

it('pulls a thing to a place and holds it there, but not through others', async () => {
  const { physics, block } = room();
  const [held, other] = [block(60, 360), block(300, 360)];
  await step(500);
  physics.pull(held, { x: 300, y: 360 });
  await step(100);
  // The target is the other block's own centre. Touching blocks are 80 apart, and 78 allows for a
  // slight overlap.
  expect(other.x - held.x).toBeGreaterThan(78);
  physics.pull(held, { x: 100, y: 100 });
  await step(1500);
  expect([near(held.x, 100), near(held.y, 100), held.rotation]).toEqual([true, true, 0]);
  physics.letGo(held);
  await step(2000);
  expect(near(held.y, 360)).toBe(true);
});

it('loses nothing, however hard it is thrown or small the room becomes', async () => {
  const { physics, block } = room();
  const blocks = [block(100, 100), block(300, 100), block(500, 100)];
  for (const each of blocks) physics.push(each, { x: 20_000, y: -20_000 }, 3000);
  await step(300);
  // The right wall moves in from 600 to 400 while the blocks are still under way, so one beyond it
  // has to come back inside.
  physics.enclose({ ...ROOM, width: 400 });
  await step(3000);
  // Centres may lie from 40 to 360, with 4 of tolerance. One range serves x and y because the room
  // is now 400 by 400.
  const isInside = (at: number) => at > 36 && at < 364;
  expect(blocks.filter(({ x, y }) => !isInside(x) || !isInside(y))).toEqual([]);
});
