import type { Word } from '../words';
import { fade, group, tag } from './drawing';
import { emoji, type Look } from './emoji';
import { around, type Bounds, emojiBounds } from './emojiBounds';
import { isOurs, thing } from './things';

type Thing = [name: string, x: number, y: number, size: number, look?: Look];

const kidAnd = (arrow: string): Thing[] => [
  ['t-shirt', -8, 6, 17],
  ['boy', -8, -5, 14],
  ['coat', 9, 1, 17],
  [arrow, 1, -11, 7],
];

/** Words that no single drawing of the emoji set tells from their neighbours: what stands where, in 32 units. */
const SCENES: Record<string, Thing[]> = {
  eat: [
    ['face-savoring-food', 0, -5, 22],
    ['fork-and-knife-with-plate', 0, 8, 21],
  ],
  drink: [
    ['boy', -4, -2, 25],
    ['cup-with-straw', 7, 7, 18],
  ],
  cook: [
    ['cook', -3, -1, 29],
    ['cooking', 7, 9, 16],
  ],
  fly: [
    ['cloud', 9, -10, 13],
    ['cloud', -8, 10, 15],
    ['eagle', 0, 0, 27],
  ],
  wash: [
    ['palms-up-together', 0, 6, 25],
    ['soap', -1, -6, 15],
    ['bubbles', 10, -9, 11],
  ],
  'wake up': [
    ['boy', -7, -4, 15],
    ['bed', -1, 3, 26],
    ['alarm-clock', 9, -9, 13],
  ],
  toy: [
    ['teddy-bear', -5, -3, 23],
    ['automobile', 6, 9, 18],
  ],
  pink: [['red-circle', 0, 0, 32, { light: 1.6, glass: ['#ff8fc8', 0.85] }]],
  king: [
    ['man-beard', 0, 4, 25],
    ['crown', 0, -9, 17],
  ],
  sunny: [
    ['sun', 7, -7, 19],
    ['smiling-face-with-sunglasses', -4, 5, 21],
  ],
  rainy: [
    ['umbrella', 0, 7, 20],
    ['cloud-with-rain', 0, -7, 20],
  ],
  snowy: [
    ['snowman-without-snow', 0, 6, 21],
    ['cloud-with-snow', 0, -8, 17],
  ],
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
  tongue: [['face-with-tongue', 0, 0, 32]],
  'blow out': [
    ['wind-face', -8, 0, 19],
    ['candle', 9, 2, 20],
  ],
};

const limb = (d: string, width: number, stroke = '#ffbe30') =>
  tag('path', {
    d,
    fill: 'none',
    stroke,
    'stroke-width': width,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
  });

/** Words that the emoji set has no drawing for, in 32 units around the middle. */
const OWN: Record<string, () => string> = {
  // The set has it only beside a knife.
  fork: () =>
    tag(
      'svg',
      { x: -9, y: -16, width: 17, height: 32, viewBox: '-16 -16 17 32' },
      emoji('fork-and-knife', 0, 0, 32),
    ),
  cup: () => thing('mug', 0, 0, 32),
  shirt: () =>
    tag('path', {
      d: 'M-6 -12 L-15 -7 L-13 4 L-9 3 V13 Q0 15 9 13 V3 L13 4 L15 -7 L6 -12 Z',
      fill: fade(['#9fdcff', '#4fa4f0']),
      stroke: '#2f74c4',
      'stroke-width': 0.8,
      'stroke-linejoin': 'round',
    }) +
    limb('M-9 3 V-3 M9 3 V-3 M0 -6 V13.6', 0.8, '#2f74c4') +
    tag('path', {
      d: 'M-6 -12.5 L0 -6 L6 -12.5 L8 -8 L2.6 -3.4 L0 -6 L-2.6 -3.4 L-8 -8 Z',
      fill: '#fff',
      stroke: '#2f74c4',
      'stroke-width': 0.8,
      'stroke-linejoin': 'round',
    }) +
    [-1, 3, 7, 11].map((cy) => tag('circle', { cx: 1.8, cy, r: 0.8, fill: '#fff' })).join(''),
  jump: () =>
    tag('ellipse', { cy: 14.4, rx: 8, ry: 1.3, fill: '#5a4a7a', opacity: 0.3 }) +
    limb('M-12 13 V9 M12 13 V9 M-14.5 10 V7 M14.5 10 V7', 1.2, '#6fb8f0') +
    limb('M-4 -1 L-9.5 -7 M4 -1 L9.5 -7', 2.8) +
    limb('M-2 5 L-6 7.5 L-4.5 11 M2 5 L6.5 6.5 L9.5 9.5', 3) +
    limb('M-5.4 11.6 H-3 M9 10.4 L11 8.8', 2.8, '#e5483b') +
    tag('path', { d: 'M-4.5 -3 H4.5 L4 4.5 H-4 Z', fill: fade(['#ff9a4a', '#f0662e']) }) +
    tag('path', { d: 'M-4.2 3.4 H4.2 L6 7.4 L2 8 L0 6 L-2 8.4 L-5.4 8 Z', fill: '#4a6fd0' }) +
    emoji('boy', 0, -8.5, 13),
};

const WHOLE: Bounds = [-16, -16, 16, 16];
const thingBounds = (name: string) => (isOurs(name) ? WHOLE : emojiBounds(name));

/** Where the drawing of a word lies in its 32 units. */
function boundsOf({ word, pic }: Word): Bounds {
  if (OWN[word]) return WHOLE;
  const scene = SCENES[word];
  if (!scene) return thingBounds(pic);
  return around(
    scene.map(([name, x, y, size, look]): Bounds => {
      const [x0, y0, x1, y1] = look?.turn ? WHOLE : thingBounds(name);
      const scale = size / 32;
      return [x + x0 * scale, y + y0 * scale, x + x1 * scale, y + y1 * scale];
    }),
  );
}

/** What a word means, in a square of the given size around x, y. */
export function wordDrawing({ word, pic }: Word, x: number, y: number, size: number) {
  const place = { x, y, scale: size / 32 };
  if (OWN[word]) return group(place, OWN[word]());
  const scene = SCENES[word];
  return scene ? group(place, ...scene.map((one) => thing(...one))) : thing(pic, x, y, size);
}

/** The same, as large as the room around x, y allows. */
export function fittedWord(word: Word, x: number, y: number, width: number, height: number) {
  const [x0, y0, x1, y1] = boundsOf(word);
  const unit = Math.min(width / (x1 - x0), height / (y1 - y0));
  return wordDrawing(word, x - ((x0 + x1) / 2) * unit, y - ((y0 + y1) / 2) * unit, 32 * unit);
}
