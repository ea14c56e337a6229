/** Pet -> its level -> how many pictures its hit on a monster has. */
export const petAnimationSteps: Record<number, Record<number, number>> = {
  101: { 1: 6, 2: 7, 3: 6, 4: 6, 5: 6, 6: 0 },
  102: { 1: 6, 2: 5, 3: 6, 4: 6, 5: 6, 6: 0 },
  103: { 1: 8, 2: 6, 3: 5, 4: 6, 5: 6, 6: 0 },
};
