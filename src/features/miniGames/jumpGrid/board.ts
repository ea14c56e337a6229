import type { Place } from '../../../engine/place';

export const START: Place = { x: 200, y: 361 };
export const END: Place = { x: 1104, y: 361 };

/** The lanes run apart towards the player: x in each of the seven rows. */
const LANES = [
  { y: 252, x: [328, 439, 545, 651.5, 759, 866, 973], size: 0.92 },
  { y: 361, x: [311, 429, 539, 651.5, 766, 878, 990], size: 1 },
  { y: 484, x: [294, 414, 534, 651.5, 771, 890, 1008], size: 1.08 },
];

/** The cells of the board, row by row, from above. */
export const CELLS = LANES[0].x.flatMap((_, row) => LANES.map(({ x, y, size }) => ({ x: x[row], y, size })));

const FRONT = 400;
const RISES = 50;

/** How high a jump leads. A jump onto the front lane starts from where the player stands. */
export const apex = (from: Place, to: Place) => (to.y > FRONT ? from.y : to.y) - RISES;
