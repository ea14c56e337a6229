/*
 * Collects small pictures for the island as functions by file name: some are plain icons, others
 * are drawn here from paths. The hub's own collection spreads this one into itself, so a name used
 * here must not be used there for something else. In the hand-drawn ones the order matters: the
 * gull's beak lies over its body, and the board's posts go behind its plank.
 */
import { drawing, fade, type Pictures, tag } from '../drawing';
import { rect } from '../frames';
import { cloud } from '../scenery';
import { icon } from '../signs';

/**
 * Each name is both the file name and the name of the icon, so only icons whose own name fits can
 * stand here. Where the two differ, as with the chick, the picture has an entry of its own below.
 */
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
      80,
      48,
      tag('path', {
        d: 'M2 12 C16 4 30 10 40 24 C50 10 64 4 78 12 C64 12 54 20 48 32 Q40 44 32 32 C26 20 16 12 2 12 Z',
        fill: fade(['#ffffff', '#e3eef7']),
        stroke: '#7fa3bf',
        'stroke-width': 2,
      }),
      tag('path', {
        d: 'M2 12 C8 8 14 7 20 9 M78 12 C72 8 66 7 60 9',
        fill: 'none',
        stroke: '#4a6b85',
        'stroke-width': 4,
        'stroke-linecap': 'round',
      }),
      tag('path', { d: 'M37 39 L40 46 L43 39 Z', fill: '#ff9a1f' }),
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
