/*
 * Paints the garden of a role as one large picture, from the sky at the back to the plants in
 * front. The helpers return SVG strings in the coordinates of a design of 1300 by 700, and
 * `garden` joins them in painting order and shifts the whole so that the picture starts at 0. The
 * colours and flowers come from the role's entry in `LOOKS`; the places of house, tree and mine
 * come from `GARDEN_SPOTS`, so ways and squares move with that table.
 */
import { GARDEN, GARDEN_SPOTS } from '../../src/core/tables/gardenSpots';
import { hills, wood } from './backdrops';
import { type Drawing, drawing, fade, glow, group, tag } from './drawing';
import { emoji } from './emoji';
import { LINE } from './houses';
import { bush, cloud, scatter, shade, sun, tree } from './scenery';

/**
 * `LEFT` and `TOP` are the picture's corner in design coordinates, and negative when the picture
 * is larger than the design: a width of 1700 would give a `LEFT` of -200.
 */
const { width: WIDTH, height: HEIGHT } = GARDEN;
/** The design of the screen lies in the middle of the picture. */
const [LEFT, TOP] = [(1300 - WIDTH) / 2, (700 - HEIGHT) / 2];
/**
 * Sea, lawn, fence and tufts are measured from here, but trees, bushes and beds have fixed heights
 * and must be moved by hand if this changes.
 */
const HORIZON = 330;

/**
 * `near` needs two colours, since the wood takes them one by one, `leaves` two pairs, and
 * `flowers` at least one name. With `sea` set, water takes the place of the far hills and `far`
 * goes unused.
 */
interface Look {
  sky: string[];
  far: string[];
  near: string[];
  lawn: string[];
  leaves: string[][];
  flowers: string[];
  /** Looks out over the sea. */
  sea?: boolean;
}

/** A garden for each role, so that friends don't all live in the same place. */
const LOOKS: Record<number, Look> = {
  101: {
    sky: ['#59bdf7', '#b4e8ff', '#fff4d6'],
    far: ['#b7dfae', '#93cf92'],
    near: ['#8ed274', '#62b457'],
    lawn: ['#b8ec78', '#8bd95c', '#63bd4a'],
    leaves: [
      ['#ffd77a', '#ee9a35'],
      ['#c2f283', '#56b33f'],
    ],
    flowers: ['sunflower', 'tulip'],
  },
  102: {
    sky: ['#ff9fc4', '#ffd3e0', '#fff3dc'],
    far: ['#e5c4ea', '#c7a8e0'],
    near: ['#a9dc9a', '#7cc58a'],
    lawn: ['#c6f08e', '#97dd72', '#6cc465'],
    leaves: [
      ['#ffd7e6', '#ef86b0'],
      ['#ffeaf2', '#f7a8c6'],
    ],
    flowers: ['cherry-blossom', 'tulip'],
  },
  103: {
    sky: ['#38b6f5', '#9be4ff', '#f3feff'],
    far: ['#a9dfc8', '#7cc9b0'],
    near: ['#8ed274', '#62b457'],
    lawn: ['#c4f07e', '#8fdc60', '#57b858'],
    leaves: [
      ['#a9ee71', '#3f9f3a'],
      ['#8fe0a0', '#2f9a68'],
    ],
    flowers: ['hibiscus', 'blossom'],
    sea: true,
  },
};

/**
 * Stretches a strip drawn 1300 wide across the whole picture, sideways only, so heights still fit
 * `HORIZON`.
 */
const wide = (...inside: string[]) => group({ x: LEFT, scaleX: WIDTH / 1300, scale: 1 }, ...inside);

const water = () =>
  tag('rect', {
    x: LEFT,
    y: HORIZON - 66,
    width: WIDTH,
    height: 90,
    fill: fade(['#66dcf2', '#2b9fdc']),
  }) +
  [...scatter(26, 9)]
    .map(([a, b]) => `M${LEFT + a * WIDTH} ${HORIZON - 56 + b * 44} q8 -4 16 0 t16 0`)
    .map((d) => tag('path', { d, ...LINE, stroke: '#fff', 'stroke-width': 3, opacity: 0.6 }))
    .join('') +
  emoji('sailboat', 760, HORIZON - 74, 54);

/**
 * The sky goes on 60 below the horizon so that no gap opens behind the curved edge of the lawn. By
 * the sea the near hills dip in the middle, which leaves the water in view.
 */
const distance = ({ sky, far, near, sea }: Look) =>
  [
    tag('rect', { x: LEFT, y: TOP, width: WIDTH, height: HORIZON - TOP + 60, fill: fade(sky) }),
    sun(1050, 96, 38),
    cloud(1340, 190, 220, 0.6),
    cloud(250, 218, 120, 0.5),
    cloud(-90, 30, 200, 0.5),
    sea ? water() : wide(hills([250, 210, 262, 196, 240, 206, 258], far)),
    wide(hills(sea ? [262, 312, 330, 334, 330, 300, 250] : [292, 268, 300, 276, 306, 270, 288], near)),
    wide(wood(HORIZON + 26, 46, [near[0], near[1]], 21)),
  ].join('');

/**
 * The back edge is a shallow arc: its ends lie at 346 and its control point at 314, so the middle
 * rises to 330. Of the 30 patches, every third is a dark one and the others are light.
 */
const ground = ({ lawn }: Look) =>
  tag('path', {
    d: `M${LEFT} ${HORIZON + 16} Q650 ${HORIZON - 16} ${LEFT + WIDTH} ${HORIZON + 16} V${TOP + HEIGHT} H${LEFT} Z`,
    fill: fade(lawn),
  }) +
  [...scatter(30, 41)]
    .map(([a, b, c], i) =>
      tag('ellipse', {
        cx: LEFT + a * WIDTH,
        cy: HORIZON + 60 + b * 440,
        rx: 110 + c * 150,
        ry: 18 + c * 26,
        fill: glow(i % 3 ? ['#f2ffc4/0.5', '#f2ffc4/0'] : ['#2f8f45/0.22', '#2f8f45/0']),
      }),
    )
    .join('');

/** White pickets between the lawn and the wide world. */
const fence = () => {
  // At 364 the foot stands below the lawn's back edge, so the pickets are planted in grass.
  const foot = HORIZON + 34;
  // Rounding up carries the row to the right edge: a width of 1700 takes 50 pickets, each 16 wide
  // with 18 between.
  const pickets = Array.from({ length: Math.ceil(WIDTH / 34) }, (_, i) => LEFT + 10 + i * 34);
  return (
    [foot - 34, foot - 16]
      .map((y) => tag('rect', { x: LEFT, y, width: WIDTH, height: 7, fill: '#f3e6d2' }))
      .join('') +
    pickets
      .map((x) =>
        tag('path', {
          d: `M${x} ${foot} v-42 l8 -9 l8 9 v42 Z`,
          fill: '#fffdf7',
          stroke: '#dcc7a6',
          'stroke-width': 1.5,
        }),
      )
      .join('')
  );
};

/** From the door of the house to the front, with ways to tree and mine. */
const WAYS = (() => {
  const { house, tree, mine } = GARDEN_SPOTS;
  // The two side ways start at fixed points, which don't follow the house if it moves.
  return [
    `M${house[0]} ${house[1] - 8} C${house[0] + 6} 560 600 580 620 660 S640 760 650 ${TOP + HEIGHT}`,
    `M614 610 C700 570 ${tree[0] - 60} 540 ${tree[0]} ${tree[1] + 14}`,
    `M622 640 C760 610 900 650 ${mine[0]} ${mine[1] + 4}`,
  ];
})();

/**
 * Each layer is drawn for all ways before the next begins. Way by way, the dark edge of one would
 * cut across the sand of another where they meet.
 */
const paths = () =>
  WAYS.map((d) => tag('path', { d, ...LINE, stroke: '#c99d58', 'stroke-width': 62 })).join('') +
  WAYS.map((d) => tag('path', { d, ...LINE, stroke: '#f9e4b2', 'stroke-width': 52 })).join('') +
  WAYS.map((d) =>
    tag('path', { d, ...LINE, stroke: '#e8c98a', 'stroke-width': 9, 'stroke-dasharray': '14 38' }),
  ).join('');

const square = ([x, y]: readonly number[], rx: number) =>
  tag('ellipse', { cx: x, cy: y - 4, rx, ry: rx * 0.2, fill: '#c99d58' }) +
  tag('ellipse', { cx: x, cy: y - 8, rx: rx - 5, ry: rx * 0.2 - 3, fill: fade(['#fdf0cb', '#f6dca2']) });

const bed = (x: number, y: number, flowers: string[]) =>
  tag('ellipse', { cx: x, cy: y, rx: 78, ry: 17, fill: '#4fa43f', opacity: 0.55 }) +
  [-54, -27, 0, 27, 54]
    .map((dx, i) => emoji(flowers[i % flowers.length], x + dx, y - 16 + (i % 2) * 9, 33))
    .join('');

/**
 * Drawn before the paths, which cover any tuft that would grow on them.
 */
const tufts = () =>
  [...scatter(120, 314)]
    .map(([a, b, c]) => {
      const [x, y] = [LEFT + a * WIDTH, HORIZON + 60 + b * 440];
      return tag('path', {
        d: `M${x - 7} ${y} q2 -9 -2 -14 M${x} ${y} q0 -10 1 -17 M${x + 7} ${y} q-1 -8 4 -13`,
        ...LINE,
        stroke: c > 0.5 ? '#4fa43f' : '#dcfba8',
        'stroke-width': 3,
        opacity: 0.55,
      });
    })
    .join('');

const plants = ({ leaves: [first, second], flowers }: Look) =>
  [
    tree(-110, 420, 250, first),
    tree(20, 400, 200, second),
    tree(150, 390, 170, first),
    tree(1180, 388, 180, second),
    tree(1290, 402, 220, first),
    tree(1420, 424, 250, second),
    bush(222, 404, 90, second),
    bush(700, 392, 70, first),
    bush(1000, 392, 96, second),
    bed(300, 548, flowers),
    bed(1230, 520, flowers),
    bed(70, 560, flowers),
    bed(1370, 640, flowers),
    bed(1130, 770, flowers),
    bush(-120, 640, 150, second),
    bush(1430, 690, 160, first),
    shade(1420, 560, 40) + emoji('mushroom', 1420, 542, 44),
  ].join('');

/** The ground on which the house of a player stands. The middle of the picture is what every screen shows. */
export const garden = (role: number): Drawing => {
  const look = LOOKS[role];
  // Renamed because `tree` is already the imported function that draws one.
  const { house, tree: diamonds, mine } = GARDEN_SPOTS;
  const body = [
    distance(look),
    ground(look),
    fence(),
    tufts(),
    paths(),
    square(house, 190),
    square(diamonds, 124),
    square(mine, 158),
    plants(look),
  ];
  return { ...drawing(WIDTH, HEIGHT, group({ x: -LEFT, y: -TOP }, ...body)), scale: 1, quality: 82 };
};
