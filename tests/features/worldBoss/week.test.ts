/*
 * Checks the rules of a boss week without a screen: which boss is open, what hinders a fight, and
 * when the next bosses come. A week is built from the words left, and a game is held against it.
 */
import { expect, it } from 'vitest';
import { nextMonday, Week } from '../../../src/features/worldBoss/Week';

/** Words left of the nine, each of which had a hundred. */
const week = (...left: number[]) =>
  new Week(
    Array(9).fill(100),
    Object.fromEntries(Array.from({ length: 9 }, (_, i) => [`Boss${i + 1}`, left[i] ?? 100])),
  );
const game = (BossNo: number, LastNum: number, SubmitNum = 0) => ({
  BossNo,
  LastNum,
  SubmitNum,
  RecFlag: 0,
  Words: [],
});
const allBeaten = week(...Array(9).fill(0));

it('opens with the first boss that stands', () => {
  expect([week().open, week(0, 0).open, allBeaten.open]).toEqual([1, 3, 9]);
});

// The order of the checks shows here: a beaten boss with 50 tries used is 'beaten', and a locked
// one with 50 is 'noTries'.
it.each([
  ['may be fought', week(0, 0), game(3, 100, 49), undefined],
  ['was beaten, while others stand', week(0, 0), game(1, 0, 50), 'beaten'],
  ['was beaten as all others', allBeaten, game(4, 0), 'weekIsOver'],
  ['has seen all tries of the player', week(0, 0), game(4, 100, 50), 'noTries'],
  ['waits behind another', week(0, 0), game(4, 100), 'locked'],
])('a boss %s', (_, of, with_, hindrance) => {
  expect(of.hindrance(with_)).toBe(hindrance);
});

it('gives who tests the game one more try', () => {
  expect([week().hindrance(game(1, 9, 50), 51), week().hindrance(game(1, 9, 51), 51)]).toEqual([
    undefined,
    'noTries',
  ]);
});

// A Monday leads to the one after it, so 28 December gives 4 January. Noon without a zone is local
// time, which keeps the day the same everywhere.
it.each([
  ['2026-12-23', '下周一 (12月28日)'],
  ['2026-12-28', '下周一 (1月4日)'],
  ['2026-12-27', '下周一 (12月28日)'],
])('after %s new bosses come %s', (day, told) => {
  expect(nextMonday(new Date(`${day}T12:00`))).toBe(told);
});
