import type { Word } from './Word';

/** Whether every lesson is there. */
export const isWhole = (words: Word[]): boolean => words.length === 3515;

/** How many units each island promises. */
const promised = [36, 84, 141, 150, 150, 150];

/** Until all lessons are written, islands fill their levels with units of the others. */
export function fillIslands(islands: Word[][][]): Word[][][] {
  const whole = islands.map((units) => units.filter((unit) => unit.length > 3));
  const all = whole.flat();
  return whole.map((units, island) =>
    Array.from({ length: promised[island] }, (_, i) => units[i] ?? all[(i + island * 7) % all.length]),
  );
}
