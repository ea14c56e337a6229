/*
 * Puts the effects around a pet for three films, one for each power, which share one figure. The
 * accents of all three powers are pieces of it, and every clip moves its own and keeps the others
 * at alpha 0. Accents repeat or strike in the first part of the film, then a star beats and
 * bursts, and signs rain down after the burst. Most times come from the shared film table, so a
 * change there moves these effects too, but the strikes have fixed times of their own.
 */
import { evolutionFilm as at } from '../../../src/core/tables/evolutionFilm';
import { fade, glow, tag } from '../../art/drawing';
import { pic, sparkle } from '../drawings';
import type { Part } from '../figure';
import { type Clip, type Moves, type Piece, thing } from '../rigs/thing';

/** The sign of each pet's power around it, by the animation of the film. */
const SIGNS = { animation: 'high-voltage', animation2: 'cherry-blossom', animation3: 'droplet' };

/**
 * The bolt ends at 0, 0, so the place of its piece is the point where it strikes.
 */
const bolt: Part = {
  box: [-46, -334, 92, 346],
  // The same path is drawn twice, a thin pale core over a wide yellow one.
  draw: () =>
    [
      ['#ffd23a', 16],
      ['#fffbe0', 6],
    ]
      .map(([stroke, width]) =>
        tag('path', {
          d: 'M14 -322 L-22 -236 L18 -212 L-26 -118 L14 -98 L0 0',
          fill: 'none',
          stroke,
          'stroke-width': width,
          'stroke-linejoin': 'round',
          'stroke-linecap': 'round',
        }),
      )
      .join(''),
};

const petal: Part = {
  box: [-22, -32, 44, 64],
  draw: () =>
    tag('path', {
      d: 'M0 30 C-26 8 -22 -22 -7 -30 L0 -22 L7 -30 C22 -22 26 8 0 30 Z',
      fill: fade(['#fff0f6', '#ff8fba']),
    }),
};

/** A ring of water, seen from a little above. */
const ripple: Part = {
  box: [-240, -70, 480, 140],
  draw: () =>
    tag('ellipse', { rx: 226, ry: 56, fill: 'none', stroke: '#4fb8f5', 'stroke-width': 20, opacity: 0.75 }) +
    tag('ellipse', { rx: 226, ry: 56, fill: 'none', stroke: '#e8fbff', 'stroke-width': 6 }),
};

const star: Part = {
  box: [-70, -70, 140, 140],
  draw: () =>
    tag('circle', { r: 68, fill: glow(['#ffffff', '#fff6c0/.7', '#fff6c0/0']) }) + sparkle(132).draw(),
};

/** When the lightning strikes: far enough apart for every eye, and each time at another place. */
const STRIKES = [4200, 6100, 7900, 9600, 11_200, 12_700, 14_100, 15_400, 16_600];

/** Starts again and again, from the dusk until all falls into one point. */
function rounds(first: number, lasts: number, moves: (from: number) => Moves): Moves {
  // Keys of all rounds are joined by property. They stay in order because the callers end each
  // round 10 before the next one starts.
  const all: Moves = {};
  // A round begins only if it can also end by at.falls, so none is cut off halfway. When not even
  // the first fits, the result is empty.
  for (let from = first; from + lasts <= at.falls; from += lasts)
    for (const [name, keys] of Object.entries(moves(from)) as [keyof Moves, never[]][])
      all[name] = [...(all[name] ?? []), ...keys] as never;
  return all;
}

const strikes = (i: number): Moves => {
  // Deals the strikes out to three bolts, and so relies on the count of 3 in ACCENTS. Bolt 0 gets
  // 4200, 9600 and 14100.
  const own = STRIKES.filter((_, nr) => nr % 3 === i);
  // The bolt changes place 10 before it flashes, while it is still invisible. Bolt 0 goes to -270,
  // then -120, then 170. Each flash is over after 420.
  return {
    x: own.map((time, nr) => [time - 10, [-270, 250, -120, 330, 170, -340][(2 * nr + i) % 6], 'jump']),
    alpha: [
      [0, 0],
      ...own.flatMap((time): [number, number][] => [
        [time, 0],
        [time + 60, 1],
        [time + 240, 1],
        [time + 420, 0],
      ]),
    ],
  };
};

/**
 * Eight petals start 420 apart, which nearly fills a round of 3400, so the wind seems steady. The
 * way back from left to right happens at alpha 0.
 */
const gust = (i: number): Moves =>
  rounds(3000 + i * 420, 3400, (from) => ({
    x: [
      [from, 620, 'linear'],
      [from + 3390, -640, 'jump'],
    ],
    y: [
      [from, -360 + i * 50],
      [from + 1500, -90 + (i % 3) * 60],
      [from + 3390, -330 + i * 40, 'jump'],
    ],
    rotation: [
      [from, 0, 'linear'],
      [from + 3390, 500 + i * 60, 'jump'],
    ],
    alpha: [
      [from, 0],
      [from + 500, 0.9],
      [from + 2800, 0.9],
      [from + 3390, 0],
    ],
  }));

/**
 * Three rings start 900 apart and a round lasts 2700, so they follow each other evenly: 3200,
 * 4100, 5000, and at 5900 the first one again.
 */
const swell = (i: number): Moves =>
  rounds(3200 + i * 900, 2700, (from) => ({
    y: [
      [from, 0],
      [from + 2690, -330, 'jump'],
    ],
    scale: [
      [from, 1.25],
      [from + 2690, 0.4, 'jump'],
    ],
    alpha: [
      [from, 0],
      [from + 500, 0.9],
      [from + 1900, 0.7],
      [from + 2690, 0],
    ],
  }));

/** The accents of each power, in the film that they belong to. */
const ACCENTS: Record<keyof typeof SIGNS, { part: Part; count: number; moves: (i: number) => Moves }> = {
  animation: { part: bolt, count: 3, moves: strikes },
  animation2: { part: petal, count: 8, moves: gust },
  animation3: { part: ripple, count: 3, moves: swell },
};

const RAIN = Array.from({ length: 14 }, (_, i) => i);

/** Signs of the power rain on the new form. */
const rain = (i: number, sign: string): Moves => {
  // 5 and 14 have no common divisor, so each of the 14 signs gets a start of its own, while
  // neighbours don't fall in a row: sign 1 starts 1250 after the burst, sign 3 only 410 after it.
  const from = at.burst + 200 + ((i * 5) % 14) * 210;
  // The pieces have no picture themselves. Here sign is the name of the clip, which is also the
  // key of the picture under more.
  return {
    show: [[0, sign]],
    x: [[0, -600 + i * 92]],
    y: [
      [from, -620, 'linear'],
      [from + 2600, 60],
    ],
    rotation: [
      [from, 0, 'linear'],
      [from + 2600, i % 2 ? 300 : -300],
    ],
    alpha: [
      [0, 0],
      [from, 0],
      [from + 200, 1],
      [from + 2200, 1],
      [from + 2600, 0],
    ],
  };
};

/**
 * One beat lasts 420. The second ends 1620 after at.breath, so the burst must come more than 1970
 * after at.breath for the star's scale keys to stay in order.
 */
const heart = (time: number): [number, number][] => [
  [time, 0.4],
  [time + 160, 0.8],
  [time + 420, 0.4],
];

/**
 * Names such as animation-0 are built here and again for the pieces, and both must follow the same
 * pattern.
 */
const clip = (name: keyof typeof SIGNS): Clip => ({
  lasts: at.ends,
  moves: {
    ...Object.fromEntries(
      Object.entries(ACCENTS).flatMap(([other, { count, moves }]) =>
        Array.from({ length: count }, (_, i): [string, Moves] => [
          `${other}-${i}`,
          other === name ? moves(i) : { alpha: [[0, 0]] },
        ]),
      ),
    ),
    ...Object.fromEntries(RAIN.map((i) => [`rain${i}`, rain(i, name)])),
    // The star that is left beats like a heart, and bursts.
    star: {
      alpha: [
        [at.breath - 500, 0],
        [at.breath - 100, 1],
        [at.burst, 1],
        [at.burst + 500, 0],
      ],
      scale: [...heart(at.breath + 300), ...heart(at.breath + 1200), [at.burst - 350, 0.3], [at.burst, 9]],
      rotation: [
        [at.breath, 0],
        [at.burst, 90],
      ],
    },
  },
});

export const evolution = thing({
  shownAt: 0.7,
  scale: 1,
  pieces: {
    ...Object.fromEntries(
      Object.entries(ACCENTS).flatMap(([name, { part, count }]) =>
        Array.from({ length: count }, (_, i): [string, Piece] => [`${name}-${i}`, { part }]),
      ),
    ),
    ...Object.fromEntries(RAIN.map((i): [string, Piece] => [`rain${i}`, {}])),
    star: { part: star, at: [0, -110] },
  },
  more: Object.fromEntries(Object.entries(SIGNS).map(([name, sign]) => [name, pic(sign, 54)])),
  clips: Object.fromEntries((Object.keys(SIGNS) as (keyof typeof SIGNS)[]).map((name) => [name, clip(name)])),
});
