/*
 * Checks the score of a practice, which falls in steps as time goes by, and the stars for the
 * strength left in a battle.
 */
import { expect, it } from 'vitest';
import { battleStars, practiceScore, strengthLeft } from '../../../src/core/rules/typing';

it.each([
  [0, 900, 50],
  [0, 70_000, 50],
  [1, 30_900, 75],
  [1, 45_000, 50],
  [2, 500, 100],
  [2, 31_000, 75],
  [2, 60_000, 50],
])('practice %i without a mistake in %i ms is worth %i', (practice, time, score) => {
  expect(practiceScore(practice, time)).toBe(score);
});

// The percentage is cut, not rounded: 11 of 12 are 91.67, which leaves 91.
it.each([
  [10, 0, 100, 3],
  [12, 1, 91, 2],
  [5, 4, 20, 1],
  [10, 10, 0, 0],
])('of %i words %i wrong leave %i % of the strength, %i stars', (words, wrong, left, stars) => {
  expect([strengthLeft(words, wrong), battleStars(left)]).toEqual([left, stars]);
});
