/*
 * Runs tweens and sequences on plain objects, with time moved by hand through step, so that values
 * in the middle of a run can be checked exactly. Tweens are followed through delay, takeover and
 * removal; sequences through labels, passes, pausing and destruction. Callbacks are counted or
 * written down in order, since a call too many is as wrong as a missing one.
 */
import { expect, test, vi } from 'vitest';
import { release } from '../../src/engine/owner';
import { clock } from '../../src/engine/time/clock';
import { sequence } from '../../src/engine/time/sequence';
import { stopTweens, tween } from '../../src/engine/time/tween';
import { step } from '../support/engine';

test('a tween starts from the values at the end of its delay and ends exactly once', async () => {
  const node = { x: 0, y: 5 };
  const done = vi.fn();
  const seen: number[] = [];
  tween(node, { x: 100 }, 100, { delay: 200, done, step: () => seen.push(node.x) });
  await step(100);
  // Still within the delay, so the tween has to start from this 50 and not from the 0 at its
  // creation. 250 ms in, it is half way through: 50 + 50 / 2 = 75.
  node.x = 50;
  await step(150);
  expect(node.x).toBeCloseTo(75);
  expect(done).not.toHaveBeenCalled();
  await step(500);
  expect([node.x, node.y, seen.at(-1), done.mock.calls.length]).toEqual([100, 5, 100, 1]);
});

test('a new tween takes over its own properties only', async () => {
  const node = { x: 0, y: 0, alpha: 1 };
  const replaced = vi.fn();
  const kept = vi.fn();
  tween(node, { alpha: 0 }, 100, { done: replaced });
  tween(node, { x: 100, y: 100 }, 100, { done: kept });
  // Takes alpha from the first tween, which has nothing left and never reports done, and x from
  // the second, which still brings y to its end and reports once.
  tween(node, { x: -10, alpha: 0.5 }, 100);
  await step(200);
  expect(node).toEqual({ x: -10, y: 100, alpha: 0.5 });
  expect([replaced, kept].map((done) => done.mock.calls.length)).toEqual([0, 1]);
});

test('stopping, and the end of the owner or the target, leaves all where it is and tells nobody', async () => {
  const done = vi.fn();
  const ends: ((target: { x: number }, owner: object, remove: () => void) => void)[] = [
    (target) => stopTweens(target),
    (target) => release(target),
    (_, owner) => release(owner),
    (_target, _owner, remove) => remove(),
  ];
  for (const end of ends) {
    const node = { x: 0 };
    const owner = {};
    const remove = tween(node, { x: 100 }, 100, { owner, done });
    // Removed while it still waits, this one must not have taken x away from the tween above,
    // which is half way at 50 when it ends.
    tween(node, { x: 200 }, 10, { owner, done, delay: 500 })();
    await step(50);
    end(node, owner, remove);
    await step(1000);
    expect(node.x).toBeCloseTo(50);
  }
  expect(done).not.toHaveBeenCalled();
});

test('a sequence keeps exact time, tells its labels, pauses, and starts each pass from the first values', async () => {
  const role = { x: 0, y: 0 };
  const start = clock.now();
  const told: string[] = [];
  // Times are rounded to 100 ms, so the jump that begins at 250 is told as 300.
  const note = (name: string) => told.push(`${name} ${Math.round((clock.now() - start) / 100) * 100}`);
  const run = sequence(
    [
      { target: role, to: { x: 100 }, ms: 250, label: 'run' },
      { target: role, to: { y: 100 }, ms: 150, label: 'jump' },
      { target: role, to: { y: 0 }, ms: 100 },
    ],
    { times: 2, label: note, pass: () => note(`at ${role.x}`), done: () => note('end') },
  );
  // 200 ms into the second pass x is 200 / 250 * 100 = 80, which also shows that the pass began at
  // 0 again. The pause shifts the rest by 1000, so the second jump begins at 1750.
  await step(700);
  run.pause();
  await step(1000);
  expect(role.x).toBeCloseTo(80);
  run.resume();
  await step(1000);
  expect(told).toEqual([
    'run 0',
    'jump 300',
    'at 100 500',
    'run 500',
    'jump 1800',
    'at 100 2000',
    'end 2000',
  ]);
});

test('an endless sequence goes on until it is destroyed, also by its own pass', async () => {
  const box = { rotation: 0 };
  let passes = 0;
  const spin = sequence([{ target: box, to: { rotation: 720 }, ms: 100 }], {
    times: 0,
    // Zero times means no end. The callback may use spin because the first pass ends long after
    // the assignment.
    pass: () => ++passes === 3 && spin.destroy(),
  });
  await step(1000);
  expect([passes, box.rotation]).toEqual([3, 720]);
});
