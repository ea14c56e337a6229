/*
 * Drives a LevelChain through pointer events and button clicks and checks which levels stand in
 * view and where. Before each test the tables are loaded and the player is placed on island 1 with
 * no level reached. chainOf then builds a chain in a bare node, and buildIsland must run before
 * the chain is dragged or asked to glide. Positions are read back through viewOf and viewList,
 * where x near 0 means that the level is the one the chain rests on.
 */
import { beforeEach, expect, it } from 'vitest';
import { GameNode } from '../../../src/engine/node';
import { PointerEvent } from '../../../src/engine/pointer';
import { LevelChain } from '../../../src/features/adventure/island/LevelChain';
import { png, step, useFiles } from '../../support/engine';
import { levelsOf, setOut } from './levels';

useFiles(() => png(200, 200));
beforeEach(() => setOut(1, 0));

function chainOf(island: number, levels = levelsOf(island)) {
  const box = new GameNode();
  const chain = new LevelChain(box, island, levels, () => {});
  const at = (x: number) => new PointerEvent(box, x, 0, 0);
  // Moves in even steps, so drag(-60) passes -15, -30, -45 and -60. The finger is not lifted at
  // the end: a test that needs the release calls onEndMove itself.
  const drag = (by: number, steps = 4) => {
    chain.onStartMove(at(0));
    for (let i = 1; i <= steps; i++) chain.onDragMove(at((by * i) / steps));
  };
  return { box, chain, at, drag, shown: () => chain.viewList.map(({ smallId }) => smallId) };
}

// Four levels stand in view, beginning one before the wanted level: 7 gives 6 to 9. At either end
// the four shift inwards, so 1 gives 1 to 4 and 25 gives 22 to 25.
it.each([
  [1, [1, 2, 3, 4]],
  [7, [6, 7, 8, 9]],
  [25, [22, 23, 24, 25]],
])('stands around level %i', (level, shown) => {
  const island = chainOf(1);
  island.chain.buildIsland(level);
  expect(island.shown()).toEqual(shown);
  expect(island.chain.viewOf(level)?.x).toBe(0);
  // Nearer levels lie above farther ones.
  const { box, chain } = island;
  expect(chain.viewList.map((view) => box.indexOf(view))).toEqual([3, 2, 1, 0]);
});

it.each([5, 8, 9, 30])('leads to all %i units of a level', (count) => {
  const levels = levelsOf(1);
  const units = Array.from({ length: count }, (_, i) => i + 1);
  levels[0].Micros = units.map((MicroId) => ({ MicroId, GameModes: MicroId < count ? '1' : '' }));
  const { chain } = chainOf(1, levels);
  chain.buildIsland(1);
  const [view] = chain.viewList;
  const shown = () => view.tiles.map(({ unit = 0 }) => unit);
  // What is open comes into view by itself.
  expect(shown()).toContain(count);
  const seen = new Set(shown());
  // Pages back until the button hides, then forward, with at most four clicks each way, so a
  // button that never hides cannot hang the test. Each page is added to what was seen, and no two
  // tiles may share a place.
  for (const button of [view.preBtn, view.nextBtn])
    for (let i = 0; i < 4 && button.visible; i++) {
      button.emit('click');
      for (const unit of shown()) seen.add(unit);
      expect(new Set(view.tiles.map(({ x, y }) => `${x} ${y}`)).size).toBe(view.tiles.length);
    }
  expect([...seen].sort((a, b) => a - b)).toEqual(units);
});

it.each([1, 2, 3, 4, 5, 6])('is dragged from end to end of island %i, and back to where it was', (nr) => {
  const { chain, drag, shown } = chainOf(nr);
  const last = levelsOf(nr).length;
  chain.buildIsland(1);
  // One long drag per level is more than enough to reach the end, so the later ones also check
  // that pulling past it changes nothing.
  for (let i = 0; i < last; i++) drag(-900);
  expect(shown()).toEqual([last - 3, last - 2, last - 1, last]);
  expect(chain.viewOf(last)?.x).toBeCloseTo(0);
  expect(Math.abs(chain.viewOf(last)?.y ?? 999)).toBeLessThan(50);
  for (let i = 0; i < last; i++) drag(900);
  expect(shown()).toEqual([1, 2, 3, 4]);
  expect(chain.viewOf(1)?.x).toBeCloseTo(0);
  expect(Math.abs(chain.viewOf(1)?.y ?? 999)).toBeLessThan(50);
});

it('follows the finger at once when it turns back at the end', () => {
  const { chain, at } = chainOf(1);
  chain.buildIsland(1);
  chain.onStartMove(at(0));
  chain.onDragMove(at(400));
  expect(chain.viewList[0].x).toBeCloseTo(0);
  // The pull to 400 had no room to move. Turning back by 50 must show as -50 at once, without
  // first using up those 400.
  chain.onDragMove(at(350));
  expect(chain.viewList[0].x).toBeCloseTo(-50);
});

it('glides on when it is let go in full swing, and rests when the finger rested', async () => {
  const { chain, at, drag } = chainOf(1);
  // A missing view gives NaN, which fails both comparisons below.
  const level = () => chain.viewOf(10)?.x ?? Number.NaN;
  chain.buildIsland(10);
  chain.onStartMove(at(0));
  await step(100);
  chain.onDragMove(at(-60));
  chain.onEndMove(at(-60));
  await step(1000);
  expect(level()).toBeLessThan(-80);
  chain.buildIsland(10);
  drag(-60);
  // The pause between the last move and the release takes the swing out, so the level stays at
  // -60. Above, the release follows the move at once and carries it beyond -80.
  await step(200);
  chain.onEndMove(at(-60));
  await step(1000);
  expect(level()).toBeCloseTo(-60);
});

it.each([25, 18, 3])('glides to level %i, which joins the chain on the way', async (level) => {
  const { chain } = chainOf(1);
  // Around 21 stand 20 to 23, so none of the three targets has a view yet.
  chain.buildIsland(21);
  expect(chain.viewOf(level)).toBeUndefined();
  chain.glideTo(level);
  await step(3000);
  expect(chain.viewOf(level)?.x).toBeCloseTo(0);
});
