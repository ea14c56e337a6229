/** A pet wears six pieces. Each island awards them, one after the other, at every n-th of its levels. */
export const SLOTS = [1, 2, 3, 4, 5, 6] as const;
export type Slot = (typeof SLOTS)[number];

/** Whether the pet has won any piece so far. */
export const isEquipped = (pet: { [Piece in `equipment${Slot}`]?: string }) =>
  SLOTS.some((slot) => pet[`equipment${slot}`]);

const LEVELS_BETWEEN = [4, 5, 6, 6, 6, 6];

/** The level of an island (1 to 6) that awards the piece of this slot. */
export const levelOfSlot = (island: number, slot: number) => LEVELS_BETWEEN[island - 1] * slot;

/**
 * The slot of a piece that is named by the level that awards it: "210" is level 10 of island 2, which gives slot 2.
 * Nothing for a level without equipment.
 */
export function slotOfAward(award: string): Slot | undefined {
  const [, island, level] = /^([1-6])(\d\d)$/.exec(award) ?? [];
  return SLOTS.find((slot) => levelOfSlot(Number(island), slot) === Number(level));
}

/** How a worn piece is named: "203" is slot 3 of a pet at stage 2. */
export const pieceOf = (petLevel: number, slot: number) => `${petLevel}0${slot}`;
