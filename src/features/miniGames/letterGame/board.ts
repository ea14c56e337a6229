import type { Place } from '../../../engine/place';

export const SIZE = { width: 80, height: 76 };

const ROWS: [y: number, letters: string, x: number[]][] = [
  [95, 'ABCDEF', [398, 489, 579, 670, 761, 851]],
  [180, 'GHIJKLMN', [305, 398, 489, 579, 670, 761, 851, 941]],
  [267, 'OPQRSTUV', [305, 398, 489, 579, 670, 761, 851, 941]],
  [352, 'WXYZ', [489, 579, 670, 761]],
];

/** The middle of the hole of each letter. */
export const HOLES: Record<string, Place> = Object.fromEntries(
  ROWS.flatMap(([y, letters, x]) =>
    [...letters].map((letter, i) => [letter, { x: x[i] + SIZE.width / 2, y: y + SIZE.height / 2 }]),
  ),
);

/** Whether something with its middle here falls into the hole of this letter. */
export function isOverHole(letter: string, { x, y }: Place) {
  const hole = HOLES[letter];
  return Math.abs(x - hole.x) <= SIZE.width / 2 && Math.abs(y - hole.y) <= SIZE.height / 2;
}

/** Where the player jumps against the board on the way across, and the letters that fall out there. */
export const JUMPS = [
  { x: 891, ms: 1000, letters: 'EFLMNTUVZ' },
  { x: 661, ms: 500, letters: 'CDJKRSXY' },
  { x: 438, ms: 500, letters: 'ABGHIOPQW' },
];
