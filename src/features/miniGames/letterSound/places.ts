/*
 * Gives the place of each letter in two orders, parsed once from short texts when the module
 * loads.
 */
import type { Place } from '../../../engine/place';

/** "A 192 182, B 316 180" */
const read = (text: string): Record<string, Place> =>
  Object.fromEntries(
    text.split(/,\s+/).map((entry) => {
      // The split takes line breaks and indents along with the comma, so single spaces are left:
      // "Z 1093.5 482" becomes Z at x 1093.5, y 482. A space before the first entry would give it
      // an empty letter.
      const [letter, x, y] = entry.split(' ');
      return [letter, { x: Number(x), y: Number(y) }];
    }),
  );

/** Where each letter stands on the stairs. */
export const PLACES = {
  alphabet: read(
    `A 192 182, B 316 180, C 441 179, D 565 180, E 672 180, F 776 178, G 879 179, H 1007 179, I 1109 176,
     J 157 331, K 280 331, L 391 331, M 507 332, N 636 333, O 757 333, P 876 334, Q 991 331, R 1121 331,
     S 177 479, T 290 481, U 412 481, V 536 482, W 678 483, X 829 483, Y 964 484, Z 1093.5 482`,
  ),
  keyboard: read(
    `Q 122 182, W 262 180, E 386 179, R 501 180, T 609 180, Y 731 178, U 859 179, I 960 179, O 1059 176,
     P 1184 180, A 176 331.5, S 296 329, D 420 328, F 535.5 329, G 640.5 331, H 774 328, J 893 321,
     K 1016.5 321, L 1132 321, Z 265 474, X 391 473, C 513 469, V 627 472, B 749 478, N 876.5 474, M 1013 472`,
  ),
};
