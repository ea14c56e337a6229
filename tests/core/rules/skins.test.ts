/*
 * Checks which clothes a skin takes off, and that the shop offers each role no suit twice. The
 * tables are the real ones of the content, so a new row there can make these tests fail.
 */
import { expect, test } from 'vitest';
import { garments } from '../../../content/tables/dress';
import { goods } from '../../../content/tables/goods';
import { clothesSlots, slotsToEmpty } from '../../../src/core/rules/outfit';
import { dressData } from '../../../src/core/tables/dressData';
import { hasSkin, skinSuits } from '../../../src/core/tables/skinSuits';

test('a skin covers all clothes, and leaves the face', () => {
  const own = { Hair: 9190, Hat: 9195, Face: 9551 };
  // Gives the slots that still show something: all clothes slots less those that the skin empties.
  // Skin 0 leaves the hat on.
  const shown = (Skin: number) => {
    const empty = slotsToEmpty('nvhai01', { ...own, Skin }, garments());
    return clothesSlots('nvhai01').filter((slot) => !empty.includes(slot));
  };
  const face = garments()[9551].Ass;
  expect(shown(1106)).toEqual([...dressData.nvhai01.SDQS, face]);
  // Only boys have it: hers stay on.
  expect(shown(1105)).toEqual(shown(0));
  expect(shown(0)).toContain(garments()[9195].Ass);
});

test.each([101, 102, 103])('role %i is sold no look twice, and not the one that it comes in', (role) => {
  const sold = Object.values(goods).filter(({ PropId }) => hasSkin(role, PropId));
  const suits = sold.map(({ PropId }) => skinSuits[PropId]?.suit);
  // The set also holds 'LQF', so the sizes agree only if no suit is double and none is 'LQF': two
  // different suits give 3 - 1 = 2.
  expect(suits).toHaveLength(new Set([...suits, 'LQF']).size - 1);
});
