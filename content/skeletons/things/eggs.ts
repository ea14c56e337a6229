import type { SkeletonKey } from '../../../src/engine/formats';
import { fade, glow, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { shadow, sparkle } from '../drawings';
import { type Eyes, eyeParts } from '../faces';
import type { Figure, Part } from '../figure';
import { beats, seen, turning } from '../motion';
import { type Clip, thing } from '../rigs/thing';

interface Egg {
  shell: [string, string];
  spots: string;
  sign: string;
  iris: string;
}

const EGGS: Record<string, Egg> = {
  shandianXT: { shell: ['#fff3b8', '#ffbe3a'], spots: '#f29a1f', sign: 'high-voltage', iris: '#ff9a2e' },
  yinghuaXT: { shell: ['#fff0f6', '#ff9cc4'], spots: '#f2679c', sign: 'cherry-blossom', iris: '#ff6fae' },
  shuiXT: { shell: ['#e8fbff', '#6cbcf5'], spots: '#3f94e6', sign: 'droplet', iris: '#3fd0ff' },
};

const OVAL =
  'M0 -150 C44 -150 62 -92 62 -56 C62 -20 36 0 0 0 C-36 0 -62 -20 -62 -56 C-62 -92 -44 -150 0 -150 Z';

const CRACK = 'L-44 -84 L-26 -72 L-8 -88 L10 -72 L28 -88 L44 -74 L70 -86';

const nest: Part = {
  box: [-82, -34, 164, 52],
  draw: () =>
    tag('ellipse', { cy: -6, rx: 78, ry: 21, fill: fade(['#e0b070', '#a8743c']) }) +
    tag('path', {
      d: 'M-72 -12 Q-30 10 30 2 M-60 2 Q0 16 64 -4 M-40 -14 Q10 4 72 -12',
      fill: 'none',
      stroke: '#f2d39a',
      'stroke-width': 4,
      'stroke-linecap': 'round',
    }),
};

const shell = ({ shell, spots, sign }: Egg) =>
  tag('path', { d: OVAL, fill: fade(shell) }) +
  tag('ellipse', { cx: 16, cy: -98, rx: 32, ry: 44, fill: glow(['#fff/.7', '#fff/0']) }) +
  [
    [-40, -52, 9],
    [-28, -112, 7],
    [38, -30, 8],
    [34, -118, 6],
    [-20, -16, 6],
  ]
    .map(([cx, cy, r]) => tag('circle', { cx, cy, r, fill: spots, opacity: 0.55 }))
    .join('') +
  emoji(sign, 0, -60, 40);

/** Half of the egg: what lies above or below its crack. */
const half = (egg: Egg, top: boolean, id: string): Part => ({
  box: top ? [-66, -154, 132, 86] : [-66, -92, 132, 96],
  draw: () =>
    tag(
      'clipPath',
      { id },
      tag('path', { d: `M-70 ${top ? -160 : 10} V-86 ${CRACK} V${top ? -160 : 10} Z` }),
    ) +
    tag('g', { 'clip-path': `url(#${id})` }, shell(egg)) +
    tag('path', {
      d: `M-56 -82 ${CRACK.replace('L70 -86', 'L56 -80')}`,
      fill: 'none',
      stroke: '#fff',
      'stroke-width': 3,
      opacity: 0.8,
    }),
});

/** Two small jumps to the side after a while of rest: somebody is in there. */
const wobble = beats([0, 700, 820, 960, 1100, 1230, 1340, 1460, 2600], {
  rotation: [0, 0, -9, 8, -7, 5, -2, 0, 0],
  scaleY: [1, 0.97, 1.03, 1, 1.03, 1, 1, 1, 1],
});

const hidden = { alpha: [[0, 0]] as SkeletonKey[] };

/** In a fight an egg moves like a pet: it rolls at the monster, totters when it is hit, and hops. */
const fight = (still: Clip['moves']): Record<string, Clip> => {
  const moving = (lasts: number, egg: ReturnType<typeof beats>) => ({ lasts, moves: { ...still, egg } });
  return {
    skill: moving(
      900,
      beats([0, 200, 430, 560, 900], {
        x: [0, -16, 64, 56, 0],
        y: [0, 0, -34, 0, 0],
        rotation: [0, -14, 24, 10, 0],
      }),
    ),
    attack: moving(
      600,
      beats([0, 90, 200, 310, 420, 600], {
        x: [0, -18, 9, -6, 3, 0],
        rotation: [0, -18, 11, -7, 3, 0],
      }),
    ),
    run: moving(520, beats([0, 130, 260, 390, 520], { y: [0, -16, 0, -16, 0], rotation: [0, 8, 0, -8, 0] })),
    action: moving(
      1200,
      beats([0, 150, 400, 600, 740, 960, 1200], {
        y: [0, 0, -52, 0, 0, -26, 0],
        scaleY: [1, 0.88, 1.06, 0.92, 1, 1.04, 1],
      }),
    ),
  };
};

const whole = (egg: Egg) =>
  thing({
    shownAt: 0.3,
    pieces: {
      shadow: { part: shadow(170) },
      nest: { part: nest },
      egg: { part: { box: [-66, -154, 132, 158], draw: () => shell(egg) }, at: [0, -6] },
      spark1: { part: sparkle(22), at: [-62, -120] },
      spark2: { part: sparkle(18), at: [64, -92] },
    },
    clips: {
      idle: {
        lasts: 2600,
        moves: {
          egg: wobble,
          spark1: { alpha: seen(1400, 2300), rotation: turning(2600, 180) },
          spark2: { alpha: seen(200, 1000), rotation: turning(2600, 180) },
        },
      },
      ...fight({ spark1: hidden, spark2: hidden }),
    },
  });

const eyes = (iris: string): Eyes => ({
  at: [
    [11.2, 16],
    [20.8, 16],
  ],
  size: 3,
  iris,
});

/** Has cracked: two eyes look out from under the lid. */
const cracked = (egg: Egg) =>
  thing({
    shownAt: 0.3,
    pieces: {
      shadow: { part: shadow(170) },
      nest: { part: nest },
      egg: { at: [0, -6] },
      dark: {
        part: {
          box: [-56, -118, 112, 62],
          draw: () => tag('ellipse', { cy: -88, rx: 53, ry: 27, fill: '#8a4f6a' }),
        },
        on: 'egg',
      },
      eyes: { part: eyeParts(eyes(egg.iris), 118)['eyes-open'], on: 'egg', at: [0, -92] },
      bottom: { part: half(egg, false, 'low'), on: 'egg' },
      lid: { part: half(egg, true, 'high'), on: 'egg' },
    },
    clips: {
      idle: {
        lasts: 3000,
        moves: {
          egg: beats([0, 300, 420, 540, 660, 3000], { rotation: [0, 0, -5, 5, 0, 0] }),
          lid: beats([0, 500, 760, 2300, 2440, 2560, 3000], {
            y: [0, 0, -27, -27, 3, 0, 0],
            rotation: [0, 0, 9, 6, 0, 0, 0],
          }),
          eyes: {
            ...beats([0, 760, 1100, 1300, 1700, 1900, 2200], { x: [0, 0, -7, -7, 7, 7, 0] }),
            scaleY: [
              [1460, 1],
              [1520, 0.1],
              [1590, 1],
            ],
            alpha: [
              [520, 0],
              [620, 1],
              [2380, 1],
              [2420, 0],
            ],
          },
        },
      },
      ...fight({ eyes: hidden }),
    },
  });

/** The eggs of the three friends: whole, then cracked. */
export const eggs = (): Record<string, Figure> =>
  Object.fromEntries(
    Object.entries(EGGS).flatMap(([name, egg]) => [
      [`${name}01`, whole(egg)],
      [`${name}02`, cracked(egg)],
    ]),
  );
