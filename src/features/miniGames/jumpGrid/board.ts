import type { Place } from '../../../engine/place';

export const START: Place = { x: 92, y: 361 };
export const END: Place = { x: 1208, y: 361 };

/** The lanes run apart towards the player: x in each of the seven rows. */
const LANES = [
  { y: 222, x: [243, 379, 515, 651, 787, 923, 1059], size: 1.14 },
  { y: 361, x: [228, 369, 510, 651, 792, 933, 1074], size: 1.24 },
  { y: 508, x: [213, 359, 505, 651, 797, 943, 1089], size: 1.34 },
];

/** The cells of the board, row by row, from above. */
export const CELLS = LANES[0].x.flatMap((_, row) => LANES.map(({ x, y, size }) => ({ x: x[row], y, size })));

const FRONT = 400;
const RISES = 50;

/** How high a jump leads. A jump onto the front lane starts from where the player stands. */
export const apex = (from: Place, to: Place) => (to.y > FRONT ? from.y : to.y) - RISES;
