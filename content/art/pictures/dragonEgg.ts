/*
 * Paints the place where dragons hatch: a mountain morning, an egg whole and broken, and two
 * grassy ledges, the larger one with a bush. The whole egg and the lower shell have the same size
 * and share their spots, so one can replace the other on the spot.
 */
import { hills, peak } from '../backdrops';
import { drawing, fade, type Pictures, tag } from '../drawing';
import { path } from '../frames';
import { bush, cloud, island, sun } from '../scenery';

/** High mountains in the morning. */
const mountains = () => ({
  ...drawing(
    1300,
    700,
    tag('rect', { width: 1300, height: 700, fill: fade(['#7ea8ff', '#c7dcff', '#ffe8d6']) }),
    sun(1130, 120, 46),
    peak(330, 640, 520, 430, ['#b9a7e6', '#8f7cc9'], '#ffffff'),
    peak(980, 660, 640, 360, ['#a9b6ef', '#7f8ed6'], '#ffffff'),
    cloud(220, 250, 260, 0.85),
    cloud(720, 180, 220, 0.75),
    cloud(1120, 330, 280, 0.85),
    hills([560, 620], ['#a6dd86', '#7cc768']),
  ),
  scale: 1 as const,
  quality: 82,
});

/**
 * The broken shell repeats the lower curves from 112 92 by way of 60 150 to 8 92 in a path of its
 * own, so change both together or the halves no longer match.
 */
const SHELL = 'M60 150 Q6 148 8 92 Q14 22 60 10 Q106 22 112 92 Q114 148 60 150 Z';
/**
 * Each spot is x, y and radius. The order matters: the broken shell takes the spots from the
 * fourth on, so only low ones belong there. It moves them down by 10, which puts the top of the
 * fourth at 101, clear of the deepest notch at 96.
 */
const SPOTS = [
  [38, 60, 10],
  [80, 46, 8],
  [64, 86, 13],
  [92, 100, 9],
  [30, 108, 11],
];

/**
 * The shine comes last, as an unfilled stroke over shell and spots.
 */
const egg = () =>
  drawing(
    120,
    156,
    path(SHELL, fade(['#fffbe6', '#ffe2a0', '#f5b95c']), '#b5701f', 5),
    ...SPOTS.map(([cx, cy, r]) => tag('circle', { cx, cy, r, fill: '#ff9a5c', opacity: 0.85 })),
    path('M30 50 Q38 26 58 24', 'none', '#ffffff', 7),
  );

/** The lower half of the egg's shell. */
const hatched = () =>
  drawing(
    120,
    156,
    path(
      'M8 92 L26 76 L42 96 L60 74 L78 96 L94 76 L112 92 Q114 148 60 150 Q6 148 8 92 Z',
      fade(['#ffe9b0', '#f5b95c']),
      '#b5701f',
      5,
    ),
    ...SPOTS.slice(3).map(([cx, cy, r]) =>
      tag('circle', { cx, cy: cy + 10, r, fill: '#ff9a5c', opacity: 0.85 }),
    ),
  );

/** Dragons hatch on the ledges of a cliff. */
export const dragonEgg: Pictures = {
  'bg.jpg': mountains,
  'egg.png': egg,
  'egg_o.png': hatched,
  'island.png': () => drawing(230, 130, island(115, 40, 210, 'grass', false)),
  'nest.png': () => drawing(400, 150, island(200, 50, 380, 'grass', false), bush(52, 60, 70)),
};
