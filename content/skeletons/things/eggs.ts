/*
 * Makes two figures for each entry of the egg table: a whole egg, named with 01 at the end, and a
 * cracked one with 02. Both draw the same shell; the cracked egg draws it twice and clips each
 * copy along one shared crack line. The pieces differ, but in both figures the one that moves is
 * called egg, so a single set of fight clips serves them. Each figure adds its own idle clip and
 * tells the fight clips which pieces to hide.
 */
import type { SkeletonKey } from '../../../src/engine/formats';
import { define, fade, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { shadow, sparkle } from '../drawings';
import { type Eyes, eyeParts } from '../faces';
import type { Figure, Part } from '../figure';
import { beats, seen, turning } from '../motion';
import { type Clip, thing } from '../rigs/thing';

interface Egg {
  shell: [string, string];
  /** The colour of the pattern, and the band that runs around. */
  paint: string;
  /**
   * A closed path that is wider than the egg on purpose, since shell cuts it at the outline. The
   * waves, for example, are six steps of 24 from -72 to 72, while the egg is only 62 wide to each
   * side.
   */
  band: string;
  /**
   * Name of the emoji that stands on the white disc of the shell.
   */
  sign: string;
  /**
   * Used by the cracked egg only, for the eyes inside it.
   */
  iris: string;
}

/** The pet that will hatch shows on the shell: lightning, petals or waves. */
export const EGGS: Record<'shandianXT' | 'yinghuaXT' | 'shuiXT', Egg> = {
  shandianXT: {
    shell: ['#fff6c4', '#ffc240'],
    paint: '#ff9a2e',
    band: 'M-70 -78 L-47 -92 L-24 -76 L0 -92 L24 -76 L47 -92 L70 -78 V-22 L47 -8 L24 -24 L0 -8 L-24 -24 L-47 -8 L-70 -22 Z',
    sign: 'high-voltage',
    iris: '#ff9a2e',
  },
  yinghuaXT: {
    shell: ['#fff2f8', '#ffa6cb'],
    paint: '#f2679c',
    band: 'M-72 -78 q12 -18 24 0 q12 -18 24 0 q12 -18 24 0 q12 -18 24 0 q12 -18 24 0 q12 -18 24 0 V-20 q-12 18 -24 0 q-12 18 -24 0 q-12 18 -24 0 q-12 18 -24 0 q-12 18 -24 0 q-12 18 -24 0 Z',
    sign: 'cherry-blossom',
    iris: '#ff6fae',
  },
  shuiXT: {
    shell: ['#ecfcff', '#7cc6f8'],
    paint: '#3f94e6',
    band: 'M-72 -82 q12 -12 24 0 t24 0 t24 0 t24 0 t24 0 t24 0 V-18 q-12 12 -24 0 t-24 0 t-24 0 t-24 0 t-24 0 t-24 0 Z',
    sign: 'droplet',
    iris: '#3fd0ff',
  },
};

/**
 * Foot at 0, top at -150. It serves both as the filled shape and as the clip for the pattern, so
 * the two can't drift apart.
 */
const OVAL =
  'M0 -150 C44 -150 62 -92 62 -56 C62 -20 36 0 0 0 C-36 0 -62 -20 -62 -56 C-62 -92 -44 -150 0 -150 Z';

/**
 * It has no starting point of its own: the path before it must set one near -70 -86. The last
 * step, L70 -86, is searched for as text in half, so the two have to be changed together.
 */
const CRACK = 'L-44 -84 L-26 -72 L-8 -88 L10 -72 L28 -88 L44 -74 L70 -86';

/**
 * Neighbouring straws take the next colour, and each row starts one colour further on; the count
 * of four is also written in the nest's modulo.
 */
const STRAW = ['#f6dca0', '#c98a4a', '#e8bd78', '#a86c34'];

const nest: Part = {
  box: [-90, -36, 186, 58],
  draw: () =>
    tag('ellipse', { cy: -8, rx: 76, ry: 21, fill: fade(['#8a5424', '#b87c40']) }) +
    [16, 10, 22]
      .flatMap((low, row) => {
        // Height of the front rim at x: -14 at the ends, and lower by low in the middle. Some
        // straws end beyond 82, the last of the third row at 90, where the root would be of a
        // negative number; the max keeps NaN out of the path.
        const rim = (x: number) => -14 + low * Math.sqrt(Math.max(0, 1 - (x / 82) ** 2));
        return [0, 1, 2, 3, 4, 5, 6].map((i) => {
          // Straws begin 21 apart but are 36 long, so each overlaps the next by 15. The row shifts
          // them by 5, which keeps the joints from lining up.
          const from = -82 + i * 21 + row * 5;
          const to = from + 36;
          return tag('path', {
            d: `M${from} ${rim(from) - 3} Q${from + 18} ${rim(from + 18) + 4} ${to} ${rim(to) - 1 - (i % 2) * 3}`,
            fill: 'none',
            stroke: STRAW[(i + row) % 4],
            'stroke-width': 5,
            'stroke-linecap': 'round',
          });
        });
      })
      .join(''),
};

/** The whole egg, its foot at 0. */
export const shell = ({ shell, paint, band, sign }: Egg) => {
  // The id that comes back is the one the group's clip-path points to. The pattern and the shade
  // run past the oval and need this cut.
  const within = define((id) => tag('clipPath', { id }, tag('path', { d: OVAL })));
  return (
    tag('path', { d: OVAL, fill: fade(shell) }) +
    tag(
      'g',
      { 'clip-path': `url(#${within})` },
      tag('path', { d: band, fill: paint, opacity: 0.42 }),
      ...[
        [-28, -112, 7],
        [2, -128, 5],
        [30, -108, 6],
      ].map(([cx, cy, r]) => tag('circle', { cx, cy, r, fill: paint, opacity: 0.42 })),
      tag('path', { d: 'M40 -130 C54 -70 40 -14 -24 4 H70 V-130 Z', fill: paint, opacity: 0.16 }),
    ) +
    tag('ellipse', {
      cx: -24,
      cy: -104,
      rx: 10,
      ry: 20,
      fill: '#fff',
      opacity: 0.75,
      transform: 'rotate(14 -24 -104)',
    }) +
    tag('circle', { cy: -48, r: 27, fill: '#fff', opacity: 0.85 }) +
    emoji(sign, 0, -48, 42)
  );
};

/** Half of the egg: what lies above or below its crack. */
const half = (egg: Egg, top: boolean, id: string): Part => ({
  box: top ? [-66, -154, 132, 86] : [-66, -92, 132, 96],
  // The clip goes far above or far below the egg and back along the crack, so both halves have
  // exactly the same edge and close without a gap. The white line is drawn outside the clipped
  // group, and its ends are drawn in to 56 because the crack itself runs past the shell.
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

/** Two small jumps to the side after a while of rest: somebody is in the egg. */
const wobble = beats([0, 700, 820, 960, 1100, 1230, 1340, 1460, 2600], {
  rotation: [0, 0, -9, 8, -7, 5, -2, 0, 0],
  scaleY: [1, 0.97, 1.03, 1, 1.03, 1, 1, 1, 1],
});

const hidden = { alpha: [[0, 0]] as SkeletonKey[] };

/** In a fight an egg moves like a pet: it rolls at the monster, totters when it is hit, and hops. */
const fight = (still: Clip['moves']): Record<string, Clip> => {
  // The moves in still are for pieces that take no part in a fight; egg comes last and is the only
  // one that really moves.
  const moving = (lasts: number, egg: ReturnType<typeof beats>) => ({ lasts, moves: { ...still, egg } });
  // All four clips begin and end in the resting pose, so another clip can follow without a jerk.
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

/**
 * The sparks take turns, one from 200 to 1000 and the other from 1400 to 2300, with the wobble
 * mostly between them.
 */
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

/**
 * The two eyes lie 4.8 to each side of 16, so they stay level and even.
 */
const eyes = (iris: string): Eyes => ({
  at: [
    [11.2, 16],
    [20.8, 16],
  ],
  size: 3,
  iris,
});

/** A cracked egg: two eyes look out from under the lid. */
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
          // Fills the gap that opens when the lid rises by 27. The eyes fade in while the lid
          // starts to lift at 500 and are gone at 2420, just before it is down again at 2440; a
          // blink falls in the middle of their look from left to right.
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
