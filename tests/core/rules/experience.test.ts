/*
 * Checks a gain at the edge of a level: one point short stays at level 3, one too many gives level
 * 4 with that point as its share.
 */
import { expect, it } from 'vitest';
import { wayToNextLevel } from '../../../src/core/rules/experience';
import { expToRise } from '../../../src/core/tables/levelConfig';

it('counts a gain that lifts the player to the next level', () => {
  const need = expToRise(3);
  expect(wayToNextLevel(3, need - 1).level).toBe(3);
  expect(wayToNextLevel(3, need + 1)).toEqual({ level: 4, share: 1 / expToRise(4) });
});
