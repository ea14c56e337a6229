/*
 * Checks whether something is there to be taken in the weekly tasks, the growth tasks and the
 * achievements. The helpers build just the fields that the rule reads, hence the casts to never.
 */
import { expect, it } from 'vitest';
import { waitingGifts } from '../../../src/core/rules/waitingGifts';

/**
 * Each pair is Finish and Take: a finished task waits until it is taken.
 */
const DONE = [1, 0];
const CLAIMED = [1, 1];

/** The chests ask for an activity of 20 and of 40. */
const week = (LiveNum: number, opened: number, ...tasks: number[][]) =>
  ({
    LiveNum,
    Tasks: Object.fromEntries(tasks.map(([Finish, Take], Id) => [Id, { Finish, Take }])),
    Boxs: Object.fromEntries(
      [20, 40].map((NeedLiveNum, i) => [i, { NeedLiveNum, Take: i < opened ? 1 : 0 }]),
    ),
  }) as never;

// A chest waits once the activity reaches its need and it is unopened. With 35 and the first chest
// opened, the next one needs 40, however many tasks are claimed.
it.each([
  ['nothing is done', week(0, 0, [0, 0]), false],
  ['a task is done', week(0, 0, [0, 0], DONE), true],
  ['the claimed tasks are not enough for a chest', week(15, 0, CLAIMED), false],
  ['a chest is reached', week(20, 0, CLAIMED), true],
  ['more tasks are claimed than chests can be opened', week(35, 1, CLAIMED, CLAIMED, CLAIMED), false],
])('whether a gift of the week waits when %s', (_, weekTask, waits) =>
  expect(waitingGifts({ weekTask }).week).toBe(waits),
);

// Growth tasks wait at status 1000 and achievements at 1, while 2000 and 2 mean taken. One waiting
// entry is enough.
it('what was taken waits no longer', () => {
  const growth = (...states: number[]) =>
    waitingGifts({ newbieTask: { Tasks: states.map((Status) => ({ Status })) } as never }).growth;
  expect([growth(0, 2000), growth(0, 1000)]).toEqual([false, true]);
  const reached = (...states: number[]) =>
    waitingGifts({ achievements: { RecStatusList: states.map((Status) => ({ Status })) } as never })
      .achievements;
  expect([reached(0, 2), reached(2, 1)]).toEqual([false, true]);
  expect(waitingGifts({})).toEqual({ week: false, growth: false, achievements: false });
});
