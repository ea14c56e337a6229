/*
 * Describes a film of fourteen seconds as data: layers with their drawings and moves, actors with
 * the clips they play, and the way of the camera. make.ts draws each layer once and then, for any
 * time, places it by the camera, its `near` and its own moves. Actors are tied to layers by key
 * and placed relative to them. All times are milliseconds from the start of the film, and only
 * their numbers keep camera, bubbles, stars and clips in step.
 */
import type { SkeletonAnimation, SkeletonKey } from '../../src/engine/formats';
import { fade, glow, group, tag } from '../art/drawing';
import { emoji } from '../art/emoji';
import { house } from '../art/houses';
import { letters } from '../art/lettering';
import { bush, cloud, island, skyAndSea, sun, tree } from '../art/scenery';
import { thing } from '../art/things';
import { beats, pop, seen, sway } from '../skeletons/motion';

export const LASTS = 14_000;
export const [WIDE, HIGH] = [1280, 720];

/** Something that is drawn once and then moved about: its middle lies at `x`, `y`. */
export interface Layer {
  /**
   * Draws around 0, 0, which make.ts shifts to the middle of `size`.
   */
  draw: () => string;
  /** What the drawing covers around its middle. */
  size: [width: number, height: number];
  /**
   * The place in the picture of 1280 × 720 while the camera rests at 640, 360 with zoom 1.
   */
  x: number;
  y: number;
  /** How much of the camera's way it goes; less for what is far. 0 stands before the camera. */
  near?: number;
  /**
   * `x` and `y` are added to the layer's place, `scale` multiplies the zoom, and `rotation` is in
   * degrees. Without keys, scale and alpha count as 1 and the others as 0.
   */
  moves?: Partial<Record<'x' | 'y' | 'scale' | 'rotation' | 'alpha', SkeletonKey[]>>;
}

/** One of the pets. */
export interface Actor {
  /**
   * A key of the record that `pets()` returns.
   */
  pet: string;
  /**
   * Counted from the middle of the layer it stands on, not from the corner of the picture.
   */
  x: number;
  y: number;
  scale: number;
  /** What it does from when on; each begins anew until the next. */
  plays: [from: number, clip: string][];
  /** The layer that it stands on. */
  on: string;
}

/** The camera comes close to the fox and goes back. */
export const camera = {
  zoom: beats([2700, 4000, 9700, 11_000], { value: [1, 1.7, 1.7, 1] }).value,
  x: beats([2700, 4000, 9700, 11_000], { value: [640, 600, 600, 640] }).value,
  y: beats([2700, 4000, 9700, 11_000], { value: [360, 425, 425, 360] }).value,
};

/** The free arm swings beside the head. */
export const wave: SkeletonAnimation = {
  duration: 1000,
  bones: {
    body: { rotation: sway(1000, 2.5), scaleY: sway(1000, 0.015, { around: 1, times: 2 }) },
    neck: { rotation: sway(1000, 5, { around: -3, late: 0.1 }) },
    armR: { rotation: sway(1000, 24, { around: -86, times: 2 }) },
    armL: { rotation: sway(1000, 6) },
    tail: { rotation: sway(1000, 16, { late: 0.1 }) },
  },
  slots: { eyes: { part: [[0, 'eyes-glad']] } },
};

/**
 * With 50, a cloud goes from 50 left of its place to 50 right of it and passes the place itself
 * after 7 seconds.
 */
const drift = (by: number): Layer['moves'] => ({
  x: [
    [0, -by, 'linear'],
    [LASTS, by],
  ],
});

/**
 * Without `near`, a bubble follows the camera fully: at zoom 1.7 it stands near 881, 178 in the
 * picture.
 */
const bubble = (text: string, font: 'word' | 'text', from: number, to: number): Layer => ({
  // The tail is drawn first, so that the box covers its upper edge and both look like one shape.
  draw: () =>
    tag('path', { d: 'M-46 34 L-70 74 L-6 40 Z', fill: '#fff' }) +
    tag('rect', { x: -104, y: -48, width: 208, height: 92, rx: 40, fill: '#fff' }) +
    letters(text, 0, 17, 50, { font, fill: '#e8731c' }),
  size: [240, 170],
  ...{ x: 742, y: 318 },
  moves: { scale: pop(from), alpha: seen(from, to) },
});

/**
 * `x` and `y` say how far it flies, not where it stands: the first star goes from 600, 400 by
 * -210, -90 to 390, 310 in 900 ms. The five start 40 ms apart, the last at 8910.
 */
const star = (x: number, y: number, from: number): Layer => ({
  draw: () => emoji('star', 0, 0, 40),
  size: [48, 48],
  ...{ x: 600, y: 400 },
  moves: {
    ...beats([from, from + 900], { x: [0, x], y: [0, y], rotation: [0, 160] }),
    alpha: seen(from, from + 900, 400),
  },
});

/** From back to front; actors stand on the layer that they name. */
export const layers: Record<string, Layer> = {
  sea: {
    // Half the size, 800 and 450, is taken off to centre the drawing. It is larger than the
    // picture, with 160 to spare at either side and 90 above and below.
    draw: () => group({ x: -800, y: -450 }, skyAndSea(1600, 900, 430), sun(1290, 150, 46)),
    size: [1600, 900],
    ...{ x: 640, y: 360 },
    near: 0.55,
  },
  cloud1: { draw: () => cloud(0, 30, 230), size: [260, 170], x: 300, y: 110, near: 0.6, moves: drift(50) },
  cloud2: { draw: () => cloud(0, 25, 170), size: [200, 130], x: 830, y: 165, near: 0.6, moves: drift(30) },
  snow: {
    draw: () =>
      island(0, 20, 190, 'snow') + emoji('evergreen-tree', -44, -26, 70) + emoji('penguin', 22, -14, 54),
    size: [230, 190],
    ...{ x: 905, y: 350 },
    near: 0.85,
  },
  boat: {
    // Its middle goes from 640 - 700 = -60 to 730. Being 96 wide, it begins wholly outside the
    // left edge.
    draw: () => thing('sailboat', 0, 0, 84),
    size: [96, 96],
    ...{ x: 640, y: 372 },
    near: 0.85,
    moves: {
      x: [
        [0, -700, 'linear'],
        [LASTS, 90],
      ],
      rotation: sway(LASTS, 4, { times: 8 }),
      y: sway(LASTS, 3, { times: 8, late: 0.2 }),
    },
  },
  forest: {
    draw: () => island(0, 40, 300, 'violet') + group({ x: -124, y: -118, scale: 0.66 }, house(5).body),
    size: [350, 280],
    ...{ x: 210, y: 470 },
  },
  beach: {
    draw: () => island(0, 50, 310, 'sand') + emoji('palm-tree', 84, -46, 160),
    size: [360, 320],
    ...{ x: 1060, y: 540 },
  },
  home: {
    draw: () =>
      island(0, 60, 430) +
      tree(-128, 56, 190) +
      thing('hut', 104, -14, 146) +
      bush(158, 66, 70) +
      bush(-60, 52, 54),
    size: [500, 400],
    ...{ x: 610, y: 460 },
  },
  hello: bubble('Hello!', 'word', 4300, 6000),
  nihao: bubble('你好！', 'text', 6150, 7850),
  ...Object.fromEntries(
    [
      [-210, -90],
      [-120, -200],
      [0, -240],
      [130, -190],
      [215, -80],
    ].map(([x, y], i) => [`star${i}`, star(x, y, 8750 + i * 40)]),
  ),
  title: {
    // The camera sets off at 2700, before the title's time ends at 2900; `near` 0 keeps it from
    // being carried along.
    draw: () =>
      letters('词屿', 0, 46, 150, { edge: '#b5600a', line: 26, fill: fade(['#ffffff', '#ffe9a6']) }),
    size: [400, 220],
    ...{ x: 640, y: 150 },
    near: 0,
    moves: { scale: pop(400, 600), alpha: seen(400, 2900, 300) },
  },
  call: {
    // Comes when the camera is back at rest, at 11,000. Its time ends 400 ms after the film, so
    // that end falls outside the pictures.
    draw: () =>
      tag('ellipse', { rx: 400, ry: 110, fill: glow(['#ffffff/.5', '#ffffff/0']) }) +
      letters('一起出发吧！', 0, 30, 92, { edge: '#b5600a', line: 18 }),
    size: [800, 220],
    ...{ x: 640, y: 130 },
    near: 0,
    moves: { scale: pop(11_000, 500), alpha: seen(11_000, LASTS + 400) },
  },
};

/**
 * Each list of clips starts at 0 and rises in time. huli01 begins to wave at 3600, while the
 * camera is still closing in until 4000, and is idle again at 9600, just before the camera leaves
 * at 9700.
 */
export const actors: Actor[] = [
  {
    ...{ pet: 'long01', on: 'forest', x: 96, y: 44, scale: 0.62 },
    plays: [
      [0, 'idle'],
      [10_600, 'wave'],
    ],
  },
  {
    ...{ pet: 'leidian01', on: 'beach', x: -34, y: 48, scale: 0.66 },
    plays: [
      [0, 'idle'],
      [10_800, 'wave'],
    ],
  },
  {
    ...{ pet: 'huli01', on: 'home', x: -6, y: 64, scale: 0.95 },
    plays: [
      [0, 'idle'],
      [3600, 'wave'],
      [7900, 'show'],
      [9600, 'idle'],
      [10_500, 'wave'],
    ],
  },
];
