/*
 * Paints two clearings from one layout, a picnic scene, and separate pieces such as the stone,
 * blanket, plates, laurel and medals. A `Light` carries what differs between the clearings,
 * `clearing` stacks it into layers, and `backdrop` makes a full-size picture of them with its
 * scale and quality. `stone` and `plate` take colours and return a drawing function, so their
 * variants differ by arguments alone. The table at the end binds file names to functions, and
 * nothing is painted until one is called. Medal files count from 1, while the grades behind them
 * count from 0.
 */
import { beams, corners, floating, hills, wood } from '../backdrops';
import { type Drawing, drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { rect } from '../frames';
import { GROWTH } from '../growth';
import { gradedMedal } from '../medal';
import { bush, cloud, scatter, shade, sun, tree } from '../scenery';
import { icon, signButton } from '../signs';
import { thing } from '../things';

/**
 * Joins the layers in the order given, the first one lying at the back. Scale and quality follow
 * the spread so that they replace any values that `drawing` sets itself.
 */
const backdrop = (...body: string[]): Drawing => ({
  ...drawing(1300, 700, ...body),
  scale: 1,
  quality: 82,
});

/** Grass with what grows on it, but for the middle, where the pet is. */
const lawn = (top: number, colors: string[], seed: number) =>
  tag('path', { d: `M0 ${top + 30} Q650 ${top - 40} 1300 ${top + 30} V700 H0 Z`, fill: fade(colors) }) +
  [...scatter(46, seed)]
    .map(([a, b, chance]) => [a * 1300, top + 40 + b * (660 - top), chance])
    .filter(([x]) => Math.abs(x - 650) > 330)
    .sort(([, a], [, b]) => a - b)
    .map(([x, y, chance]) => GROWTH.grass(x, y, 14 + (y - top) * 0.06, chance))
    .join('');

/** The round stone in the wood on which pets grow. */
const stone =
  ([top, light, side, foot]: string[], line: string) =>
  () =>
    drawing(
      530,
      150,
      group(
        { x: 265, y: 56 },
        tag('ellipse', { rx: 262, ry: 66, cy: 26, fill: '#2f7d45', opacity: 0.3 }),
        tag('path', { d: 'M-236 0 V26 A236 54 0 0 0 236 26 V0 Z', fill: fade([side, foot]) }),
        tag('ellipse', { rx: 236, ry: 54, fill: fade([top, light]) }),
        tag('ellipse', { rx: 196, ry: 43, fill: 'none', stroke: line, 'stroke-width': 5 }),
        tag('ellipse', { rx: 160, ry: 34, fill: glow(['#fff6c0', '#fff6c0/.8', '#ffe9a0/0']) }),
        ...['high-voltage', 'cherry-blossom', 'droplet', 'star'].map((power, i) =>
          thing(power, [-200, -142, 142, 200][i], [41, 56, 56, 41][i], 26),
        ),
      ),
    );

/**
 * What tells one clearing from another. Positions and sizes of hills, woods, trees and bushes stay
 * in `clearing`, so a change there moves both day and night.
 */
interface Light {
  sky: string[];
  hills: string[];
  /**
   * Two colour pairs, the far wood first. `clearing` draws the far one at 440 and then the near
   * one at 462 over it, so swapping the pairs would turn the depth round.
   */
  wood: [far: [string, string], near: [string, string]];
  lawn: string[];
  /**
   * The first pair colours the left tree and the second the right one. The bush before each tree
   * takes the other pair, so that it stands out from the crown behind it. The two bushes at the
   * lower corners both use the first pair.
   */
  trees: [string[], string[]];
  corners: string[];
  /**
   * A function, so its shapes are made when a clearing is drawn and not when this module loads.
   * They go between the sky and the hills, so hills, woods and lawn cover whatever reaches down
   * that far.
   */
  heavens: () => string[];
  /** A veil over the whole stone. */
  veil?: string;
}

/**
 * Stacks a clearing from back to front, so the order of the arguments is the depth of the scene.
 * Four fields are renamed on the way in, because `hills`, `wood`, `lawn` and `corners` would
 * otherwise hide the drawing functions of the same names that the body calls. The veil must stay
 * last to tint everything below it. Without one, an empty string adds nothing.
 */
const clearing = ({
  sky,
  hills: far,
  wood: woods,
  lawn: grass,
  trees,
  corners: ends,
  heavens,
  veil,
}: Light) =>
  backdrop(
    tag('rect', { width: 1300, height: 700, fill: fade(sky) }),
    ...heavens(),
    hills([380, 320, 370, 330, 380], far),
    wood(440, 100, woods[0], 5),
    wood(462, 66, woods[1], 11),
    lawn(440, grass, 21),
    tree(60, 520, 360, trees[0]),
    tree(1246, 520, 380, trees[1]),
    // They hide the trunks, which would stick out between the tiles of a screen.
    bush(60, 532, 210, trees[1]),
    bush(1246, 532, 220, trees[0]),
    corners(ends),
    bush(16, 716, 190, trees[0]),
    bush(1290, 716, 210, trees[0]),
    veil ? tag('rect', { width: 1300, height: 700, fill: veil, opacity: 0.4 }) : '',
  );

/**
 * Has no veil, so its colours appear just as they are given here.
 */
const DAY: Light = {
  sky: ['#8fdcff', '#d3f5f2', '#fffbdc'],
  hills: ['#bfeccf', '#d5f3c8'],
  wood: [
    ['#c0efb0', '#97dca0'],
    ['#a2e590', '#6cc878'],
  ],
  lawn: ['#b8f07c', '#7ed457', '#4fae42'],
  trees: [
    ['#8fe08a', '#2f8f57'],
    ['#c2f283', '#56b33f'],
  ],
  corners: ['#6cc458', '#3f9a48'],
  // The glow is centred on x 650 with radius 330, the same half width that `lawn` keeps free of
  // grass. The bright spot and the bare middle therefore match, and moving one calls for moving
  // the other.
  heavens: () => [
    tag('circle', { cx: 650, cy: 360, r: 330, fill: glow(['#fffde0', '#fffbd0/.6', '#fffbd0/0']) }),
    cloud(210, 170, 200, 0.7),
    cloud(1100, 200, 220, 0.7),
    beams('#fffbd0', 0.3),
    floating(26, '#fffbe0', 5),
  ],
};

/**
 * These colours are seen through the veil, which lies over them at an opacity of 0.4. Judge a
 * change by the finished picture and not by the value written here.
 */
const NIGHT: Light = {
  veil: '#1c1250',
  sky: ['#120c3d', '#33206f', '#7a4aa8'],
  hills: ['#43308a', '#3a2a7d'],
  wood: [
    ['#3b3187', '#2c2469'],
    ['#2f2a78', '#211c58'],
  ],
  lawn: ['#3c4a94', '#2a2f74', '#191a4e'],
  trees: [
    ['#34408c', '#1b1c54'],
    ['#3d4a96', '#20225e'],
  ],
  corners: ['#252868', '#17184a'],
  // The glow is wider than by day, 420 against 330, and reaches past the bare middle of the lawn.
  heavens: () => [
    tag('circle', { cx: 650, cy: 330, r: 420, fill: glow(['#b58cf5/.6', '#7a4ad0/.25', '#7a4ad0/0']) }),
    floating(70, '#ffffff', 3.6),
  ],
};

/** A blanket for two: the player brings the food. */
const blanket = () => {
  // One outline serves both the cloth and its shadow, which is the same path moved 12 down. A
  // change of shape therefore keeps the two together.
  const way = 'M-300 0 Q0 -74 300 0 Q312 40 250 62 Q0 112 -250 62 Q-312 40 -300 0 Z';
  // The stripes follow the curved edges by getting shorter towards the sides. At 0 a stripe runs
  // from y -36 to 84, close to the cloth's own -37 and 87. At 200 it runs only from -10 to 62, and
  // its middle shifts from x 184 above to 204 below, which makes the stripes fan out towards the
  // viewer.
  return drawing(
    640,
    200,
    group(
      { x: 320, y: 76 },
      tag('path', { d: way, fill: '#2f7d45', opacity: 0.25, transform: 'translate(0 12)' }),
      tag('path', {
        d: way,
        fill: '#fff4f6',
        stroke: '#ff8fae',
        'stroke-width': 8,
        'stroke-linejoin': 'round',
      }),
      ...[-200, -100, 0, 100, 200].map((at) =>
        tag('path', {
          d: `M${at * 0.92 - 22} ${-36 + Math.abs(at) * 0.13} L${at * 1.02 - 22} ${84 - Math.abs(at) * 0.11} h44 L${at * 0.92 + 22} ${-36 + Math.abs(at) * 0.13} Z`,
          fill: '#ff9fba',
          opacity: 0.45,
        }),
      ),
      tag('path', { d: 'M-296 8 Q0 -58 296 8 L284 34 Q0 -26 -284 34 Z', fill: '#ff9fba', opacity: 0.4 }),
      thing('basket', 226, -10, 96),
    ),
  );
};

/**
 * Uses the same building pieces as `clearing` but has a layout of its own. Wood and lawn share the
 * line at 430, so they must move together or a gap may show. The shade comes before the tree at
 * the same spot, so the tree stands on it.
 */
const picnic = () =>
  backdrop(
    tag('rect', { width: 1300, height: 700, fill: fade(['#ffc7a8', '#ffe3c0', '#fffbe4']) }),
    sun(980, 190, 64),
    cloud(300, 190, 230, 0.8),
    cloud(760, 130, 150, 0.6),
    hills([370, 300, 360, 310, 370], ['#ffd9b0', '#f7efc0']),
    wood(430, 84, ['#d9efa0', '#a5d990'], 7),
    lawn(430, ['#d0f088', '#96d85c', '#5fb548'], 33),
    tree(1220, 510, 400, ['#ffc3da', '#f07fa8']),
    tree(1010, 452, 190, ['#ffd3e4', '#f59cbc']),
    shade(300, 470, 110),
    tree(300, 470, 210, ['#c2f283', '#56b33f']),
    floating(24, '#ffb7d0', 6),
    corners(['#82cc5c', '#4fa548']),
  );

/**
 * Draws a pair of leaves at a distance of 78 from the centre, the radius of the stem in `laurel`.
 * The sign of `turn` mirrors the lean: 58 gives inner turns of 26 and 268, while -58 gives -26 and
 * 92, and 92 is the same direction as -268. Without the sign, both halves of the laurel would lean
 * the same way round.
 */
const leaf = (turn: number) =>
  group(
    { turn },
    ...[-34, 28].map((lean, i) =>
      group(
        { y: -78, turn: lean * Math.sign(turn) + (i ? 180 : 0) + 60 * Math.sign(turn) },
        tag('path', { d: 'M0 2 q-15 -16 0 -40 q15 24 0 40 Z', fill: fade(['#c8f08a', '#5fae3a']) }),
      ),
    ),
  );

/** Leaves that honour the medal between them. */
const laurel = () =>
  drawing(
    240,
    230,
    group(
      { x: 120, y: 112 },
      tag('path', {
        d: 'M-64 -46 A78 78 0 0 0 0 78 A78 78 0 0 0 64 -46',
        fill: 'none',
        stroke: '#5fae3a',
        'stroke-width': 5,
        'stroke-linecap': 'round',
      }),
      ...[58, 80, 102, 124, 146].flatMap((turn) => [leaf(turn), leaf(-turn)]),
    ),
  );

/** A plate for each form of the pet: those to come are still empty. */
const plate = (colors: string[], edge: string) => () =>
  drawing(
    112,
    112,
    tag('circle', { cx: 56, cy: 59, r: 50, fill: edge }),
    tag('circle', { cx: 56, cy: 55, r: 49, fill: fade(colors), stroke: edge, 'stroke-width': 5 }),
    tag('ellipse', { cx: 56, cy: 28, rx: 30, ry: 12, fill: '#fff', opacity: 0.45 }),
  );

/** Points at the place in a bar that its text tells. */
const pointer = () =>
  drawing(
    84,
    46,
    tag('path', { d: 'M32 34 H52 L42 46 Z', fill: '#f0557f' }),
    rect([2, 2, 80, 34], 17, fade(['#ff9fba', '#f0557f']), '#fff', 3),
  );

/** The pet's own screens: how it grows, and how it is fed. */
export const petInfo: Pictures = {
  'bg.jpg': () => clearing(DAY),
  'night.jpg': () => clearing(NIGHT),
  'stone.png': stone(['#fff8ff', '#dccbf5', '#c7b3e8', '#8f78c4'], '#b79bf5'),
  'stoneNight.png': stone(['#a58ae8', '#6d55c0', '#4a3a98', '#2b2168'], '#e0c8ff'),
  'petLovelyBg.jpg': picnic,
  'blanket.png': blanket,
  'plate.png': plate(['#fffdf2', '#ffe3a6'], '#c57d33'),
  'plateNow.png': plate(['#fff6b0', '#ffb62e'], '#b5600a'),
  'met.png': () => signButton('tick', 'green', 38),
  'laurel.png': laurel,
  'power101.png': () => icon('high-voltage', 64),
  'power102.png': () => icon('cherry-blossom', 64),
  'power103.png': () => icon('droplet', 64),
  'heart.png': () => icon('red-heart', 64),
  'pointer.png': pointer,
  ...Object.fromEntries(
    [0, 1, 2, 3, 4].map((grade) => [`petMedal${grade + 1}.png`, () => gradedMedal('paw-prints', grade)]),
  ),
};
