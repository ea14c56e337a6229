import type { Word } from '../words';
import { group, tag } from './drawing';
import { emoji, type Look } from './emoji';

type Thing = [name: string, x: number, y: number, size: number, look?: Look];

const kidAnd = (arrow: string): Thing[] => [
  ['t-shirt', -8, 6, 17],
  ['boy', -8, -5, 14],
  ['coat', 9, 1, 17],
  [arrow, 1, -11, 7],
];

/** Words that no single drawing of the emoji set tells from their neighbours: what stands where, in 32 units. */
const SCENES: Record<string, Thing[]> = {
  friend: [
    ['boy', -8, 3, 18],
    ['girl', 8, 3, 18],
    ['red-heart', 0, -11, 9],
  ],
  read: [
    ['child', 0, -5, 21],
    ['open-book', 0, 9, 20],
  ],
  draw: [
    ['artist-palette', -3, 3, 25],
    ['paintbrush', 8, -6, 17],
  ],
  farm: [
    ['house-with-garden', -5, -4, 23],
    ['cow', 8, 7, 17],
    ['chicken', -9, 11, 9],
  ],
  park: [
    ['deciduous-tree', -8, -3, 23],
    ['playground-slide', 6, 5, 20],
  ],
  'pick up': [
    ['page-facing-up', -5, 8, 16, { turn: -16 }],
    ['pinching-hand', -3, -5, 17],
    ['up-arrow', 12, 0, 9],
  ],
  'put on': kidAnd('left-arrow'),
  'take off': kidAnd('right-arrow'),
  'turn on': [
    ['sun', 0, -2, 32, { opacity: 0.6 }],
    ['light-bulb', 0, 1, 22],
  ],
  'turn off': [
    ['light-bulb', 0, 1, 24, { colour: 0, light: 0.7 }],
    ['cross-mark', 10, 10, 10],
  ],
  'clean up': [
    ['broom', -3, 1, 28],
    ['sparkles', 10, -8, 13],
  ],
  'put away': [
    ['teddy-bear', -4, -6, 16],
    ['basket', -4, 6, 20],
    ['down-arrow', 12, -5, 9],
  ],
  'blow out': [
    ['wind-face', -8, 0, 19],
    ['candle', 9, 2, 20],
  ],
};

/** The set has it only beside a knife. */
const fork = () =>
  tag(
    'svg',
    { x: -9, y: -16, width: 17, height: 32, viewBox: '-16 -16 17 32' },
    emoji('fork-and-knife', 0, 0, 32),
  );

/** What a word means, in a square of the given size around x, y. */
export function wordDrawing({ word, pic }: Word, x: number, y: number, size: number) {
  const place = { x, y, scale: size / 32 };
  if (word === 'fork') return group(place, fork());
  const scene = SCENES[word];
  return scene ? group(place, ...scene.map((thing) => emoji(...thing))) : emoji(pic, x, y, size);
}
