/*
 * Draws small scenes of land, water and plants, each from a function that returns SVG text. They
 * share one space with 0 in the middle and about 16 to each side, and mix shapes of their own with
 * emoji. Within a scene the strings are joined from back to front, so moving a part changes what
 * it hides. The whole set goes through boxed() before it is exported.
 */
import { fade, group, line, tag } from './drawing';
import { emoji } from './emoji';
import { boxed, shape } from './objects';

/**
 * Plain colours rather than finished gradients: fade() registers its gradient for the current
 * picture, and svgOf() starts each picture with an empty list.
 */
const GREEN = ['#b4ec7a', '#5fb944'];
const DARK_GREEN = '#3b8a2c';
const WATER = ['#7fdcf7', '#2f9fe0'];
const DARK_WATER = '#1f78b8';

/**
 * The ground under river, trail and lake. The lake puts it after its mountain, so that the
 * mountain rises from behind.
 */
const meadow = () =>
  shape('M-16 -5 Q-8 -9 0 -8 Q9 -9 16 -5 V11 Q8 15 0 14 Q-9 15 -16 11 Z', GREEN, DARK_GREEN);

/**
 * The root is 3 wide at y 13, and the tip ends `lean` to the side and `height` up: (0, -1, 25) has
 * its tip at (-1, -12).
 */
const blade = (x: number, lean: number, height: number) =>
  tag('path', {
    d: `M${x - 1.5} 13 Q${x - 1} ${13 - height * 0.6} ${x + lean} ${13 - height} Q${x + 1.6} ${13 - height * 0.5} ${x + 1.5} 13 Z`,
    fill: fade(['#a6e667', '#3f9f3a']),
    stroke: DARK_GREEN,
    'stroke-width': 0.4,
  });

/**
 * Turned in degrees around its own middle, so x and y stay the same whatever the turn.
 */
const seed = (x: number, y: number, turn: number) =>
  group(
    { x, y, turn },
    shape('M0 -3.6 Q3 0 1.6 2.8 Q0 4.2 -1.6 2.8 Q-3 0 0 -3.6 Z', ['#5b4632', '#2e2218'], '#1f160e'),
    line('M0 -2 V2.4', 0.5, '#f3e2c4'),
  );

/** Land and water, what grows there, and where it is sold. */
export const countryside = boxed({
  // The water is 4 wide at the top and 15 at the bottom, which makes it seem to come nearer.
  river: () =>
    meadow() +
    shape('M1 -8 Q7 -5 -1 -2.6 Q-13 1 -8 14 L7 14 Q0 6 7 1.6 Q13 -3 5 -8.3 Z', WATER, DARK_WATER) +
    line('M0 -5.2 h2.4 M-4 1.6 h3.4 M-3.6 8 h4.4', 0.8, '#fff') +
    emoji('mountain', -8, -10, 12) +
    emoji('deciduous-tree', 12, -4, 10) +
    emoji('evergreen-tree', -12, 3, 9),
  trail: () =>
    meadow() +
    shape(
      'M3 -8 Q-7 -6 2 -3 Q11 1 0 5 Q-8 9 -6 14 H5 Q3 10 8 6 Q15 -1 6 -4 Q1 -6 5 -8 Z',
      ['#ffeab0', '#eec27a'],
      '#c9944a',
    ) +
    emoji('evergreen-tree', -8, -8, 13) +
    emoji('evergreen-tree', 11, -9, 12) +
    emoji('evergreen-tree', -11, 1, 15) +
    emoji('evergreen-tree', 13, 6, 13),
  // The ellipse has no cx, which SVG takes as 0. The duck comes last to swim on top of the water.
  lake: () =>
    emoji('mountain', 7, -10, 12) +
    meadow() +
    tag('ellipse', { cy: 4, rx: 12.4, ry: 6.2, fill: fade(WATER), stroke: DARK_WATER, 'stroke-width': 0.8 }) +
    line('M-7 2.4 h4 M2 5 h5 M-4 7.4 h3.6', 0.8, '#fff') +
    emoji('evergreen-tree', -11, -7, 10) +
    emoji('evergreen-tree', -5, -9, 8) +
    emoji('duck', 3, 0.4, 6.4),
  // The far hill goes first because the near one overlaps it between x 2 and 11.
  hill: () =>
    shape('M2 12 Q6 -2 11 -2 Q15 -1 16 6 V12 Z', ['#8fd45e', '#4fa93a'], DARK_GREEN) +
    shape('M-16 12 Q-10 -9 -3 -9 Q5 -9 11 12 Z', GREEN, DARK_GREEN) +
    line('M-3 11.4 Q1 7 -3 3.6 Q-6 0 -3 -4', 1.7, '#fff0b0') +
    emoji('deciduous-tree', -3, -12, 8),
  // Each entry is x, lean and height. The roots stand 3 apart, and later blades cover those to
  // their left.
  grass: () =>
    [
      [-12, -3, 12],
      [-9, 1, 17],
      [-6, -2, 21],
      [-3, 2, 16],
      [0, -1, 25],
      [3, 3, 18],
      [6, 1, 22],
      [9, 4, 16],
      [12, 3, 12],
    ]
      .map(([x, lean, height]) => blade(x, lean, height))
      .join(''),
  // The grains are strokes of no length (`h0`). They show only because line() gives round ends,
  // which turn each into a dot as wide as the stroke.
  sand: () =>
    shape('M-16 13 Q-12 6 -7 2 Q-2 -5 3 1 Q10 5 16 13 Q0 16 -16 13 Z', ['#ffe9a6', '#f0c265'], '#c9943a') +
    line(
      'M-8 8 h0 M-4 4 h0 M0 8 h0 M3 4.6 h0 M7 9 h0 M-1 12 h0 M-11 11 h0 M11 11.6 h0 M-2 0.6 h0',
      1,
      '#c9943a',
    ) +
    emoji('bucket', 9, -6, 14) +
    line('M-9 -13 L-5 2', 1.6, '#e5483b') +
    line('M-11.4 -12.6 l4.6 -1.2', 1.8, '#e5483b'),
  seeds: () =>
    emoji('palm-up-hand', 0, 6, 24) +
    [seed(-6, -2, -30), seed(0, -5, 10), seed(6, -2, 40), seed(-1, 2, 70), seed(5, -9, -20)].join(''),
  // The furrows spread from the far edge to the near one, such as from x 3 to 14, so that the
  // field looks deep.
  field: () =>
    shape('M-16 -3 H16 V13 H-16 Z', ['#ffe58a', '#e9ae35'], '#b07d1a') +
    line(
      'M-3 -2.6 L-14 12.6 M-1 -2.6 L-5 12.6 M1 -2.6 L5 12.6 M3 -2.6 L14 12.6 M-6 -2.6 L-15.6 5 M6 -2.6 L15.6 5',
      0.9,
      '#b07d1a',
    ) +
    emoji('deciduous-tree', -12, -7, 10) +
    emoji('house', 11, -6.4, 9) +
    emoji('tractor', 2, 4, 13),
  'market-stall': () =>
    line('M-13 -8 V14 M13 -8 V14', 1.6, '#8a5220') +
    [-8, 0, 8].map((x, i) => emoji(['tomato', 'ear-of-corn', 'green-apple'][i], x, 1.4, 9)).join('') +
    shape('M-15 5 H15 V14 H-15 Z', ['#f0b26b', '#c97f3a'], '#8a5220') +
    line('M-15 9.4 H15', 0.7, '#8a5220') +
    [-12.8, -6.4, 0, 6.4, 12.8]
      .map((x, i) =>
        shape(
          `M${x * 0.8 - 2.6} -14 H${x * 0.8 + 2.6} L${x + 3.2} -6 Q${x} -2 ${x - 3.2} -6 Z`,
          i % 2 ? ['#ffffff', '#f3e6e6'] : ['#ff7d70', '#e5483b'],
          '#a82a2a',
        ),
      )
      .join(''),
});
