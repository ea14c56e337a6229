/*
 * Draws the tent, the board and the cards of a bingo game, and exports them by file name. The tent
 * is painted back to front: stripes fanning out from a point above the picture, a glow, the lamps,
 * then the floor.
 */
import { drawing, fade, glow, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { rect } from '../frames';
import { island } from '../scenery';

/**
 * Used for the lamps and for the dots beside the board. The lamps pick a colour with i % 5, so the
 * list must keep five entries.
 */
const LIGHTS = ['#ff7a6b', '#ffd23d', '#7fdc4f', '#4fb2ff', '#c77dff'];

type Point = [x: number, y: number];

/** Lamps on a line from the edge of the tent to the board, below what the game counts. */
function garland(from: Point, low: Point, to: Point) {
  // One coordinate of a quadratic curve, the same curve that Q draws in the path, so the lamps
  // follow the cord.
  const at = (t: number, axis: 0 | 1) =>
    (1 - t) ** 2 * from[axis] + 2 * t * (1 - t) * low[axis] + t ** 2 * to[axis];
  // An array in a template string is joined with a comma, so the point [0, 130] becomes 0,130,
  // which a path accepts.
  const line = { d: `M${from} Q${low} ${to}`, fill: 'none', stroke: '#8a4f1d', 'stroke-width': 4 };
  const lamps = [...Array(11).keys()].map((i) => {
    // Here t runs from 0.03 to about 0.94, which keeps the lamps off both ends. The added 10 hangs
    // them below the cord.
    const place = { cx: at(i / 11 + 0.03, 0), cy: at(i / 11 + 0.03, 1) + 10 };
    return tag('circle', { ...place, r: 13, fill: LIGHTS[i % 5], stroke: '#fff', 'stroke-width': 3 });
  });
  // The cord comes first so that the lamps cover it.
  return [tag('path', line), ...lamps];
}

/** A tent at a fair, with lamps and bunting. */
const tent = () => ({
  ...drawing(
    1300,
    700,
    rect([0, 0, 1300, 700], 0, '#ffc173'),
    ...[...Array(25).keys()].map((i) =>
      tag('path', {
        d: `M650 -160 L${i * 216 - 1950} 1100 H${i * 216 - 1842} Z`,
        fill: '#ffdf9e',
      }),
    ),
    rect([0, 0, 1300, 700], 0, glow(['#fff6dc/0.75', '#ff9a5c/0.1'])),
    ...garland([0, 130], [230, 180], [620, 92]),
    rect([0, 628, 1300, 72], 0, fade(['#e2a05c', '#b8743a'])),
  ),
  scale: 1 as const,
  quality: 82,
});

/**
 * Returns a drawer, so the table can hold the two colourings without drawing either yet.
 */
const card = (light: string, full: string, foot: string) => () =>
  drawing(
    172,
    172,
    rect([4, 10, 164, 158], 28, foot),
    rect([4, 4, 164, 154], 28, fade([light, full]), foot, 4),
    rect([20, 12, 132, 12], 6, '#fff', undefined, 0, 0.5),
  );

/**
 * Each colour gives one dot on the left and one on the right, at heights from 60 to 540.
 */
const board = () =>
  drawing(
    620,
    616,
    rect([6, 14, 608, 598], 46, '#8a3f1d'),
    rect([6, 6, 608, 592], 46, fade(['#ff9a6a', '#e8604c']), '#8a3f1d', 6),
    ...LIGHTS.flatMap((colour, i) =>
      [24, 596].map((x) =>
        tag('circle', { cx: x, cy: 60 + i * 120, r: 8, fill: colour, stroke: '#fff', 'stroke-width': 2 }),
      ),
    ),
  );

/** Words are called in a tent. */
export const bingogame: Pictures = {
  'bg.jpg': tent,
  'board.png': board,
  'card.png': card('#fffdf5', '#ffedc4', '#c57d33'),
  'open.png': card('#d9f7ff', '#8fdcff', '#2f8fc4'),
  'horn.png': () =>
    drawing(
      190,
      190,
      tag('circle', { cx: 95, cy: 95, r: 90, fill: glow(['#ffffff/0.9', '#ffffff/0.2']) }),
      emoji('megaphone', 95, 95, 150),
    ),
  'stage.png': () => drawing(360, 170, island(180, 50, 330, 'grass', false)),
};
