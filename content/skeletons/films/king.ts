/*
 * Draws the king of the deep with his trident, a loose arm and a mouth, and gives the times at
 * which they move. kingPieces says what stands where, and kingMoves holds keyframes in
 * milliseconds under the same names, so a renamed piece needs its new name in both. The king, the
 * feeler and the trident turn visible in that order, at the very moment each begins to rise.
 */
import { fade, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { bosses } from '../creatures/bosses';
import { type Part, portrait } from '../figure';
import { beats, sway } from '../motion';
import type { Moves, Piece } from '../rigs/thing';

/** An arm that comes out of the water, with its suckers on the inner side. */
const tentacle = (d: string, suckers: [number, number][]) =>
  tag('path', {
    d,
    fill: 'none',
    stroke: '#6a5ce0',
    'stroke-width': 42,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
  }) +
  tag('path', {
    d,
    fill: 'none',
    stroke: '#a48af5',
    'stroke-width': 16,
    'stroke-linecap': 'round',
    transform: 'translate(-7 -5)',
    opacity: 0.8,
  }) +
  suckers.map(([cx, cy]) => tag('circle', { cx, cy, r: 7, fill: '#ffd3f0' })).join('');

/**
 * The strings are painted in order: pole, then emblem, then the arm, which so winds in front of
 * the pole at about y 108. Pole and arm both run to y 260, a little past the lower end of the box
 * at 250.
 */
const trident: Part = {
  box: [-96, -150, 192, 400],
  draw: () =>
    tag('rect', {
      x: -8,
      y: -60,
      width: 16,
      height: 320,
      rx: 8,
      fill: fade(['#ffd24d', '#e8952a'], 'right'),
    }) +
    emoji('trident-emblem', 0, -84, 130) +
    tentacle('M-66 260 C-70 160 -56 112 -20 108 C20 104 34 78 18 62', [
      [-42, 200],
      [-38, 162],
      [-18, 128],
    ]),
};

/**
 * The suckers are single points set by hand along the curve. They don't follow the path, so a new
 * curve needs new points.
 */
const feeler: Part = {
  box: [-60, -60, 150, 310],
  draw: () =>
    tentacle('M40 250 C50 130 -20 110 -24 50 C-26 -20 40 -40 50 6 C54 30 30 36 22 20', [
      [26, 190],
      [12, 142],
      [-2, 100],
      [-2, 56],
    ]),
};

/**
 * Drawn around its own zero point, because kingMoves opens and shuts it by scale alone: 0 is shut,
 * 0.9 is the burp at 16,400 ms.
 */
const maw: Part = {
  box: [-78, -62, 156, 130],
  draw: () =>
    tag('path', {
      d: 'M-70 -40 Q0 -70 70 -40 Q84 60 0 62 Q-84 60 -70 -40 Z',
      fill: fade(['#3a1028', '#7a2440']),
      stroke: '#3f2f9a',
      'stroke-width': 6,
    }) +
    tag('path', { d: 'M-42 40 Q0 -8 42 40 Q24 60 0 60 Q-24 60 -42 40 Z', fill: '#ff8a98' }) +
    tag('path', { d: 'M-44 -48 L-34 -24 L-22 -53 Z M44 -48 L34 -24 L22 -53 Z', fill: '#fff' }),
};

/** The king of the deep as he rises: he brings his trident, and a mouth for everything. */
export const kingPieces = (): Record<string, Piece> => {
  // The king comes without his tool, since the trident is a piece with its own moves. The maw is
  // placed on him, not on the stage, and has no y or alpha in kingMoves.
  const { Zhangyu } = bosses();
  return {
    feeler: { part: feeler, at: [-250, 20] },
    king: {
      part: { box: [-190, -78, 380, 470], draw: () => portrait(Zhangyu, { tool: null, shadow: null }) },
    },
    maw: { part: maw, on: 'king', at: [0, 228] },
    trident: { part: trident, at: [262, 20] },
  };
};

/**
 * How far below its resting place a piece starts. The trident rests at y 20, so it begins at 500
 * and is up at 11,300 ms.
 */
const hidden = 480;

/** He wakes at 9 s, swallows what comes at 14.2 s, and can't keep it at 16.2 s. */
export const kingMoves = (lasts: number): Record<string, Moves> => ({
  king: {
    ...beats([9200, 11_000, 12_800, 13_400, 14_200, 14_450, 14_900, 15_900, 16_200, 16_500, 17_000, 21_000], {
      y: [hidden, -90, -100, -120, -124, -76, -100, -90, -70, -140, -90, -90],
      scaleY: [1, 1, 1, 1.08, 1.1, 0.84, 1.06, 0.94, 0.84, 1.2, 1, 1],
      scaleX: [1, 1, 1, 0.97, 0.96, 1.16, 0.98, 1.06, 1.12, 0.9, 1, 1],
    }),
    rotation: sway(lasts, 2.5, { times: 9 }),
    alpha: [
      [9100, 0],
      [9200, 1],
    ],
  },
  maw: {
    scale: [
      [11_400, 0],
      [11_600, 0.6],
      [11_850, 0.35],
      [12_100, 0.7],
      [12_400, 0],
      [13_100, 0],
      [13_500, 0.8],
      [14_150, 0.88],
      [14_260, 0],
      [16_250, 0],
      [16_400, 0.9],
      [17_300, 0.8],
      [17_700, 0],
    ],
  },
  trident: {
    y: [
      [9900, hidden],
      [11_300, 0],
    ],
    rotation: sway(lasts, 5, { times: 9, late: 0.2, around: 4 }),
    alpha: [
      [9800, 0],
      [9900, 1],
    ],
  },
  feeler: {
    y: [
      [9600, hidden],
      [11_000, 10],
    ],
    rotation: sway(lasts, 9, { times: 9 }),
    alpha: [
      [9500, 0],
      [9600, 1],
    ],
  },
});
