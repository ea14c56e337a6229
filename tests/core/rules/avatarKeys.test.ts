/*
 * Checks which avatar pictures a player may choose: the role, the forms of the pet up to its
 * level, then the levels of the islands up to where the player stands.
 */
import { expect, it } from 'vitest';
import { avatarKeys } from '../../../src/core/rules/avatarKeys';

const keys = (island: number, level: number, pet = 3) =>
  avatarKeys({ roleId: 102, pet: { model: 102, level: pet }, place: { island, level } });

it('offers the role, the forms of the pet, and who is beaten on the islands', () => {
  const offered = keys(2, 10);
  expect(offered.slice(0, 6)).toEqual(['102', '102-3', '102-2', '102-1', '1-1', '1-2']);
  // Four for role and pet, all 25 levels of island 1 and ten of island 2.
  expect([offered.length, offered.at(-1)]).toEqual([4 + 25 + 10, '2-10']);
  expect(keys(0, 0)).toEqual(['102', '102-3', '102-2', '102-1']);
  // A pet of level 1 has one form, which leaves two. Past island 6 nothing is added, so place 9-12
  // ends at "6-37".
  expect([keys(9, 12, 1).length, keys(9, 12).at(-1)]).toEqual([2 + 204, '6-37']);
});
