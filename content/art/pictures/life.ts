import { drawing, fade, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { rect } from '../frames';
import { cloud } from '../scenery';
import { icon } from '../signs';

const ANIMALS = ['rabbit', 'ewe', 'turtle', 'sailboat', 'ship'];

/** What moves about on the player's island and around it, and the signs there. */
export const life: Pictures = {
  ...Object.fromEntries(ANIMALS.map((name) => [`${name}.png`, () => icon(name, 96)])),
  'chick.png': () => icon('front-facing-baby-chick', 64),
  'can.png': () => icon('shower', 48),
  'pick.png': () => icon('pick', 48),
  'cloud.png': () => ({
    ...drawing(200, 200, cloud(100, 130, 180, 0.86)),
    scale: 1,
  }),
  'gull.png': () =>
    drawing(
      64,
      64,
      tag('path', {
        d: 'M32 34 C26 20 14 14 2 18 C14 20 22 28 28 40 Q32 46 36 40 C42 28 50 20 62 18 C50 14 38 20 32 34 Z',
        fill: fade(['#ffffff', '#dceaf5']),
        stroke: '#8fb3cc',
        'stroke-width': 1.5,
      }),
      emoji('small-orange-diamond', 32, 44, 9),
    ),
  'ring.png': () =>
    drawing(
      120,
      120,
      tag('circle', {
        cx: 60,
        cy: 60,
        r: 54,
        fill: '#ffffff',
        'fill-opacity': 0.25,
        stroke: '#fff',
        'stroke-width': 8,
      }),
    ),
  'board.png': () =>
    drawing(
      90,
      50,
      tag('path', {
        d: 'M22 34 V50 M68 34 V50',
        stroke: '#8a5424',
        'stroke-width': 7,
        'stroke-linecap': 'round',
      }),
      rect([2, 5, 86, 38], 12, '#8a5424'),
      rect([2, 2, 86, 37], 12, fade(['#e9b06c', '#c98442']), '#a8662c', 2.5),
      tag('path', {
        d: 'M24 9 H66',
        stroke: '#fff',
        'stroke-width': 3,
        opacity: 0.3,
        'stroke-linecap': 'round',
      }),
    ),
};
