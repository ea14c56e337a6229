import type { Place } from '../../engine/place';

/** Where each letter stands on the stairs, in the order of the alphabet. */
export const PLACES: Record<string, Place> = Object.fromEntries(
  `A 192 182, B 316 180, C 441 179, D 565 180, E 672 180, F 776 178, G 879 179, H 1007 179, I 1109 176,
   J 157 331, K 280 331, L 391 331, M 507 332, N 636 333, O 757 333, P 876 334, Q 991 331, R 1121 331,
   S 177 479, T 290 481, U 412 481, V 536 482, W 678 483, X 829 483, Y 964 484, Z 1093.5 482`
    .split(/,\s+/)
    .map((entry) => {
      const [letter, x, y] = entry.split(' ');
      return [letter, { x: Number(x), y: Number(y) }];
    }),
);
