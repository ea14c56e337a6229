import { expect, test } from 'vitest';
import { garments } from '../../../content/tables/dress';
import { clothesSlots, slotsToEmpty } from '../../../src/core/rules/outfit';
import { dressData } from '../../../src/core/tables/dressData';

test('a skin covers all clothes, and leaves the face', () => {
  const own = { Hair: 9190, Hat: 9195, Face: 9551 };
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
