/*
 * Checks the rules of typing without any screen: which keys a practice asks for, how its presses
 * are scored, how monsters walk and are typed away, and how runs become dots on a chart. Time and
 * the window's edge are passed in as plain values, so nothing here has to wait.
 */
import { expect, it } from 'vitest';
import { alphabet } from '../../../content/tables/keys';
import { type Ended, March } from '../../../src/features/typing/battle/March';
import { keysToPress, PracticeRun } from '../../../src/features/typing/practice/PracticeRun';
import { dotsOf } from '../../../src/features/typing/report/chart';

const keys = [...'ABCDEFGHIJKL'].map((name) => ({ name, finger: 'leftImg2' }));

it('practises the keys of the hand, or all of them once', () => {
  const of = (part: number) => keysToPress(part, alphabet).map(({ finger }) => finger.replace(/Img.*/, ''));
  expect([of(1).length, new Set(of(1)), of(2).length, new Set(of(2))]).toEqual([
    ...[30, new Set(['left'])],
    ...[33, new Set(['right'])],
  ]);
  expect(new Set(keysToPress(3, alphabet)).size).toBe(26);
});

it('counts each press as a step, and leaves a key out after a wrong one', () => {
  const run = new PracticeRun(1, keys);
  // A is right. The x misses B, which stays as the target; the right press after it then skips C
  // and goes to D.
  expect([run.press('a'), run.target, run.press('x'), run.target, run.press('b'), run.target]).toEqual([
    ...[true, 'B', false, 'B', true, 'D'],
  ]);
  for (const letter of 'defg') run.press(letter);
  expect([run.count, run.isOver]).toEqual([7, false]);
  run.press('?');
  // Eight presses end the run, and six of them were right (a, b, d, e, f, g), which is 75 percent.
  expect([run.isOver, run.accuracy, run.score(1000)]).toEqual([true, 75, 0]);
  expect(run.report).toEqual({ Words: 'A,B,C,D,E,F,G,H', Answer: 'A,X,B,D,E,F,G,?' });
});

it('monsters walk at the same pace at any rate of pictures, and end typed or through', () => {
  const ends: Ended[] = [];
  const march = new March(
    ['dog', 'horse'],
    () => 1400,
    (end) => ends.push(end),
  );
  const slow = new March(
    ['dog', 'horse'],
    () => 1400,
    () => {},
  );
  // 600 short steps and 300 long ones both make ten seconds, so the monsters must have come
  // equally far.
  for (let i = 0; i < 600; i++) march.step(1000 / 60);
  for (let i = 0; i < 300; i++) slow.step(1000 / 30);
  expect(march.current?.x).toBeCloseTo(slow.current?.x ?? 0);
  // The x is refused but doesn't undo the d, so o and g still complete the dog.
  expect([...'dxog'].map((letter) => march.type(letter))).toEqual([true, false, true, true]);
  march.type('h');
  march.type('o');
  march.step(30_000);
  // The horse gets through with two letters typed, and the other three are filled up with question
  // marks.
  expect(ends.map(({ answer, isHit }) => [answer, isHit])).toEqual([
    ['dog', true],
    ['ho???', false],
  ]);
  expect([march.current, march.type('h')]).toEqual([undefined, false]);
});

it('monsters that still wait stay outside when the window becomes wider, and none on the way jumps', () => {
  let edge = 1400;
  const march = new March(
    ['dog', 'horse'],
    () => edge,
    () => {},
  );
  march.step(1000);
  // The place of the walking monster is copied as a number, but the waiting one is kept as an
  // object, so that its move to the new edge can be seen later.
  const [{ x }, waiting] = march.walkers;
  edge = 1600;
  march.step(0);
  expect([march.walkers[0].x, waiting.x]).toEqual([x, 1600]);
});

it('puts quick runs at the top of the chart, and wrong ones at its foot', () => {
  const run = (score: number, costtime: number) => ({
    score,
    costtime,
    starttime: '',
    createtime: '2026-3-5 9:0:0',
  });
  // The run with score 0 lies at the foot although it was the fastest. 999 seconds are held at the
  // foot too, rather than falling below the chart.
  expect(dotsOf([run(50, 30_000), run(0, 9_000), run(50, 999_000)], false).map(({ y }) => y)).toEqual([
    74.5, 298, 298,
  ]);
  // Given newest first, the days come out oldest first. Compared as text, '2026-10-1' would
  // wrongly stand before '2026-9-30'.
  const days = ['2026-10-1', '2026-9-30'].map((createtime) => ({ costtime: 1000, createtime }));
  expect(dotsOf(days, true).map(({ label }) => label)).toEqual(['9/30', '10/1']);
});
