/*
 * Checks the lights that passed modes give a unit, and the stars for words known at the first try.
 */
import { expect, it } from 'vitest';
import { lightsOf, starsOfAnswers } from '../../../src/core/rules/stars';
import { passedModes } from '../../../src/core/rules/wordMode';

it.each([
  [undefined, 0],
  ['3,4', 0],
  ['0,7', 2],
  ['0,7,3,1,2', 4],
])('lights a unit up for %s passed', (modes, lights) => {
  expect(lightsOf(passedModes(modes))).toBe(lights);
});

// The third star needs every answer right: 9 of 10 earn no more than 5 of 10.
it.each([
  [0, 10, 0],
  [1, 10, 1],
  [5, 10, 2],
  [9, 10, 2],
  [10, 10, 3],
])('%i of %i known at the first try are worth %i stars', (right, count, stars) => {
  expect(starsOfAnswers(right, count)).toBe(stars);
});
