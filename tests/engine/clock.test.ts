/*
 * Checks the clocks of the engine: timers, frame loops, what is run in each step, and the date.
 * Timers belong to an owner and a method, by which they are replaced, cancelled or released. The
 * clocks and the page are shared by all tests here, so times are taken relative to a start, and
 * loops, steps and the hidden page are undone after use.
 */
import { expect, test, vi } from 'vitest';
import { onUncaught } from '../../src/engine/errors';
import { release } from '../../src/engine/owner';
import { page } from '../../src/engine/page';
import { clock, onStep, wallClock } from '../../src/engine/time/clock';
import { frame } from '../../src/engine/time/loop';
import { step } from '../support/engine';

test('a slow frame makes up every missed tick, until one of them cancels', () => {
  const owner = {};
  const seen: number[] = [];
  const start = clock.now();
  const tick = () => {
    // During each missed tick the clock shows the time at which it was due, so one advance by 100
    // gives 10, 20 and so on, not ten times 100.
    seen.push(Math.round(clock.now() - start));
    if (seen.length === 12) clock.cancel(tick, owner);
  };
  clock.every(10, tick, owner);
  clock.advance(100);
  expect(seen).toEqual([10, 20, 30, 40, 50, 60, 70, 80, 90, 100]);
  clock.advance(100);
  // Ticks 11 and 12 come, then the cancel drops the eight that this advance still had to make up.
  expect(seen).toHaveLength(12);
});

test('the same owner and method again replaces the timer and its arguments', async () => {
  const owner = {};
  const ring = vi.fn();
  const removeOld = wallClock.after(50, ring, owner, 'old');
  wallClock.after(200, ring, owner, 'new');
  // The old remover must not touch the timer that took its place.
  removeOld();
  await step(100);
  expect(ring).not.toHaveBeenCalled();
  await step(100);
  expect(ring.mock.calls).toEqual([['new']]);
});

test('timers and loops of a released owner or a destroyed node never come', async () => {
  const owner = {};
  const late = vi.fn();
  clock.after(10, late, owner);
  wallClock.every(10, late, owner);
  // The wrapper makes this a method of its own, so that it cannot replace the timer of the same
  // owner.
  clock.everyFrames(1, vi.fn(late), owner);
  // The release has another owner and is due at 5, before anything else here at 10.
  clock.after(5, release, {}, owner);
  wallClock.after(5, release, {}, owner);
  clock.after(10, late, { destroyed: true });
  await step(100);
  expect(late).not.toHaveBeenCalled();
});

test('frame loops tick 30 times a second, or 60 while an owner wants it', async () => {
  const owner = {};
  const loop = vi.fn();
  const third = vi.fn();
  clock.everyFrames(1, loop, owner);
  clock.everyFrames(3, third, owner);
  await step(1000);
  // Every third tick of 30 makes 10.
  expect([loop, third].map((method) => method.mock.calls.length)).toEqual([30, 10]);
  const player = {};
  clock.fast(player);
  await step(1000);
  // The fast second adds 60 to the 30 before it; after the release a second adds 30 again, up to
  // 120.
  expect(loop).toHaveBeenCalledTimes(90);
  release(player);
  await step(1000);
  expect(loop).toHaveBeenCalledTimes(120);
  release(owner);
});

test('a step runs timers by due time, frame loops, then what moves by itself; an error stops none of them', async () => {
  const owner = {};
  const order: string[] = [];
  const note = (name: string) => () => void order.push(name);
  const errors = vi.fn();
  onUncaught(errors);
  // They are added in the reverse of the order in which they must run, and so are the two timers
  // below, which shows that the order of adding does not count.
  const ends = [onStep('physics', note('physics')), onStep('animations', note('animations'))];
  clock.afterFrames(1, note('loop'), owner);
  clock.after(20, note('late'), owner);
  clock.after(10, note('early'), owner);
  clock.after(15, () => JSON.parse('{'), owner);
  // A rejected promise is reported like a thrown error, which makes two with the broken JSON
  // before it.
  clock.after(16, () => Promise.reject(new Error('after an await')), owner);
  await step();
  for (const end of ends) end();
  expect(order).toEqual(['early', 'late', 'loop', 'animations', 'physics']);
  expect(errors).toHaveBeenCalledTimes(2);
});

test("a long gap counts as 250 ms of the game's time, a hidden page as none", () => {
  const start = clock.now();
  frame(1000);
  // Of the 8000 ms between the two frames just 250 are counted, so a stalled page does not make
  // the game jump.
  frame(9000);
  expect(clock.now() - start).toBeCloseTo(250);
  page.hidden = true;
  frame(9100);
  page.hidden = false;
  expect(clock.now() - start).toBeCloseTo(250);
});

test('the date is right however long the engine took to start', () => {
  // This puts the clock far into the past, so that the date can be right only if follow() sets it
  // anew.
  wallClock.setNow(0);
  wallClock.follow(() => 0);
  expect(Math.abs(wallClock.now() - Date.now())).toBeLessThan(1000);
});
