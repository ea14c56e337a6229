/*
 * Checks the points at levels around the steps of the scale: 107 and 111 both ask for 640, and 112
 * already for 690.
 */
import { expect, it } from 'vitest';
import { pointsToNext } from '../../../src/core/rules/closeness';

it.each([
  [3, 10],
  [4, 30],
  [99, 490],
  [103, 540],
  [106, 590],
  [107, 640],
  [111, 640],
  [112, 690],
  [199, 2220],
])('asks for more points the closer they are: level %i', (level, points) => {
  expect(pointsToNext(level)).toBe(points);
});
