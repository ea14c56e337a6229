/*
 * Draws pairs of wings as vector shapes and gathers the numbered ones into one animated figure.
 * Each pair is a row of data that names an outline in `SHAPES` and adds colours and perhaps a
 * sign; `wing` turns such a row into a part that shows the right half, and a negative scale makes
 * the left half from it. `wings` stores the rows of `WINGS` as extra parts and builds one clip for
 * each, which shows its part on both sides. Parts and clips find each other through `number`, so
 * both must count the same list. `openWings` returns a still pair as markup instead.
 */
import { fade, group, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { sparkle } from '../drawings';
import type { Figure, Part } from '../figure';
import { seen, sway, turning } from '../motion';
import { type Clip, type Moves, thing } from '../rigs/thing';

/** The right wing of a pair, from the shoulder at 0: its outline, and the lines on it. */
const SHAPES = {
  feathers: {
    edge: 'M0 10 C22 -62 76 -92 118 -80 C128 -62 122 -48 112 -40 C118 -26 108 -14 94 -14 C92 2 76 12 62 8 C50 24 24 26 0 10 Z',
    lines: 'M16 4 C38 -34 68 -58 102 -62 M26 8 C52 -16 72 -30 96 -32 M36 12 C54 0 66 -6 80 -8',
  },
  butterfly: {
    edge: 'M0 0 C18 -66 76 -98 112 -78 C128 -56 104 -18 60 -8 C98 -2 106 34 80 52 C52 62 14 34 0 8 Z',
    lines: 'M8 -6 C36 -38 66 -58 96 -62 M10 8 C40 10 62 24 74 38',
  },
  skin: {
    edge: 'M0 8 C14 -46 52 -82 108 -86 Q124 -62 118 -26 Q102 -38 90 -14 Q76 -22 64 4 Q48 -6 36 18 Q16 14 0 8 Z',
    lines: 'M104 -82 Q96 -50 90 -18 M98 -82 Q74 -46 64 0 M90 -78 Q52 -40 36 14',
  },
  leaf: {
    edge: 'M0 6 C14 -38 62 -92 122 -84 C120 -46 78 -8 34 2 C66 -2 96 12 100 36 C66 48 20 34 0 6 Z',
    lines: 'M4 2 C40 -26 76 -56 114 -80 M10 8 C40 10 70 20 96 34',
  },
  crystal: {
    edge: 'M0 6 L30 -52 L58 -44 L84 -92 L100 -52 L124 -46 L98 -14 L104 14 L70 8 L54 34 L34 14 Z',
    lines: 'M30 -52 L34 14 M84 -92 L70 8 M58 -44 L70 8 M100 -52 L70 8',
  },
  cloud: {
    edge: 'M0 8 C-2 -18 14 -34 30 -32 C34 -60 62 -70 78 -54 C98 -66 122 -48 114 -26 C126 -10 112 10 94 6 C84 24 58 26 48 14 C32 26 8 24 0 8 Z',
    lines: 'M34 -28 C44 -34 54 -30 58 -22 M80 -48 C92 -48 98 -38 94 -30',
  },
};

interface Wing {
  /**
   * One key picks the outline and its lines together, so a new shape needs both in `SHAPES`.
   */
  shape: keyof typeof SHAPES;
  colors: string[];
  /**
   * Colours the outline and, at 0.55 opacity, the lines on the wing.
   */
  edge: string;
  /** The gem in the middle of the wing. */
  sign?: string;
  /**
   * How often the wings swing in one clip; `wings` takes 2 if it is left out. `wing` doesn't read
   * it, so it changes no still picture.
   */
  beats?: number;
}

/** Wings by the number that the game gives them. */
export const WINGS: Wing[] = [
  { shape: 'feathers', colors: ['#ffffff', '#bfe0ff'], edge: '#7fb0e0' },
  { shape: 'butterfly', colors: ['#ffb8dc', '#b07cf5', '#6fb4ff'], edge: '#7a4fc4', sign: 'cherry-blossom' },
  { shape: 'leaf', colors: ['#d4f58a', '#4fb04a'], edge: '#2f7d32' },
  { shape: 'skin', colors: ['#ffb14a', '#e0492f'], edge: '#8f2418' },
  { shape: 'feathers', colors: ['#fff6c0', '#ffb62e'], edge: '#b8780f', sign: 'glowing-star' },
  { shape: 'crystal', colors: ['#ecfcff', '#7fd0f5'], edge: '#3f94d0', sign: 'snowflake' },
  { shape: 'cloud', colors: ['#ffffff', '#d3e9ff'], edge: '#8fb8e0', sign: 'sun' },
  { shape: 'butterfly', colors: ['#fff08a', '#ff9a4a'], edge: '#b5600a', beats: 4 },
  { shape: 'skin', colors: ['#b79bff', '#4f3ab8'], edge: '#2f2070', sign: 'crescent-moon' },
  { shape: 'crystal', colors: ['#e6ecf5', '#8f9fb8'], edge: '#4d6080', sign: 'gear' },
  {
    shape: 'feathers',
    colors: ['#ff9aa8', '#ffd76a', '#8fe08a', '#7fc4ff'],
    edge: '#8a6bf0',
    sign: 'rainbow',
  },
  { shape: 'crystal', colors: ['#f0fbff', '#8fb8ff', '#6a5be0'], edge: '#3f3aa8', sign: 'snowflake' },
];

/** Small wings, which are pictures: the first has number 1. */
export const SMALL_WINGS: Wing[] = [
  { shape: 'skin', colors: ['#ffe28a', '#ff8a3a'], edge: '#a8460f' },
  { shape: 'cloud', colors: ['#ffffff', '#ffd3e9'], edge: '#d98fb8' },
  { shape: 'crystal', colors: ['#ffeec4', '#cf9650'], edge: '#7d5222', sign: 'gear' },
  { shape: 'butterfly', colors: ['#ffeef7', '#ff8fc0'], edge: '#c24a86', sign: 'tulip' },
  { shape: 'feathers', colors: ['#eaf0ff', '#8fa6ff'], edge: '#4a5fc4', sign: 'star' },
  { shape: 'butterfly', colors: ['#fffbd0', '#ffd02e'], edge: '#a8780f', sign: 'sparkles' },
];

/**
 * The shoulder lies at 0, which is the point that mirroring and swinging turn about. The box runs
 * from -6 to 132 across and from -100 to 68 down; an outline must stay inside it together with
 * half its stroke.
 */
const wing = ({ shape, colors, edge, sign }: Wing): Part => ({
  box: [-6, -100, 138, 168],
  // The sign is painted last, over the lines. It belongs to the part, so it is mirrored with the
  // left wing.
  draw: () =>
    tag('path', {
      d: SHAPES[shape].edge,
      fill: fade(colors),
      stroke: edge,
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }) +
    tag('path', {
      d: SHAPES[shape].lines,
      fill: 'none',
      stroke: edge,
      'stroke-width': 3,
      'stroke-linecap': 'round',
      opacity: 0.55,
    }) +
    (sign ? emoji(sign, 66, -34, 30) : ''),
});

/** Both wings around the shoulders, so far open: 1 is wide. */
export const openWings = (kind: Wing, open: number) =>
  [-1, 1].map((side) => group({ x: side * 5, scaleX: side * open }, wing(kind).draw())).join('');

/**
 * Index 0 gives "01" and index 11 gives "12". The place in the list is the number, so a row put in
 * the middle renumbers all that follow; add new ones at the end.
 */
const number = (i: number) => String(i + 1).padStart(2, '0');

/**
 * The length of each clip, also handed to `sway` and `turning` so that their motion fits the loop.
 * The times of the sparkles are written out and must stay below it.
 */
const LASTS = 2400;

/** All skeleton wings in one figure, one animation each. They are worn behind a role. */
export const wings = (): Figure =>
  thing({
    shownAt: 0.2,
    pieces: {
      left: { scale: [-1, 1], at: [-6, 0] },
      right: { at: [6, 0] },
      spark1: { part: sparkle(22), at: [-84, -56] },
      spark2: { part: sparkle(18), at: [92, -20] },
    },
    more: Object.fromEntries(WINGS.map((one, i) => [number(i), wing(one)])),
    clips: Object.fromEntries(
      WINGS.map(({ beats = 2 }, i): [string, Clip] => {
        // The opposite sign of `side` keeps the pair symmetrical while it turns. The width sways
        // by 0.17 around 0.9, and the turn comes a little late, so that the wing seems to drag
        // behind its fold. The pieces `left` and `right` name no part of their own: `show` gives
        // them that of this clip from time 0.
        const beat = (side: number): Moves => ({
          scaleX: sway(LASTS, 0.17, { around: 0.9, times: beats }),
          rotation: sway(LASTS, 7 * side, { times: beats, late: 0.12 }),
          show: [[0, number(i)]],
        });
        // Yields names such as "01idle". The sparkles take turns, one from 200 to 1100 and the
        // other from 1300 to 2200, so both are dark where the loop closes.
        return [
          `${number(i)}idle`,
          {
            lasts: LASTS,
            moves: {
              left: beat(1),
              right: beat(-1),
              spark1: { alpha: seen(200, 1100), rotation: turning(LASTS, 180) },
              spark2: { alpha: seen(1300, 2200), rotation: turning(LASTS, 180) },
            },
          },
        ];
      }),
    ),
  });
