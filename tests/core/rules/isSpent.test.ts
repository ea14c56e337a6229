/*
 * Checks when a bubble has nothing left for player 7: after four thieves, or once 7 has taken from
 * it, but not while it is the player's own.
 */
import { expect, it } from 'vitest';
import { isSpent } from '../../../src/core/rules/isSpent';

it.each([
  { thieves: [1, 2, 3], own: false, spent: false },
  { thieves: [1, 2, 3, 4], own: false, spent: true },
  { thieves: [1, 2, 3, 4], own: true, spent: false },
  { thieves: [7], own: false, spent: true },
])('a bubble that $thieves took from, own: $own', ({ thieves, own, spent }) => {
  expect(isSpent({ StealFriendIds: thieves }, own, 7)).toBe(spent);
});
