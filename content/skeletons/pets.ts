/*
 * Builds the pet figures by path, at present a single fox that is put together from the shared
 * creature rig.
 */
import { fade, tag } from '../art/drawing';
import { emoji } from '../art/emoji';
import type { Figure } from './figure';
import { type Creature, creature } from './rigs/creature';

const fox: Creature = {
  head: 'fox',
  look: { glass: ['#ff9ac4', 0.5] },
  eyes: {
    at: [
      [11.6, 18.2],
      [20.4, 18.2],
    ],
    size: 2.9,
    iris: '#ff6fae',
  },
  fur: ['#ffb3a4', '#f0708c'],
  belly: '#fff1f6',
  tail: {
    box: [-74, -66, 84, 80],
    // The pale tip is painted second and repeats the outer curve of the tail, so the two paths
    // must be changed together.
    draw: () =>
      tag('path', {
        d: 'M6 8 C-30 18 -66 0 -70 -34 C-72 -52 -60 -64 -52 -62 C-40 -40 -10 -34 8 -10 Z',
        fill: fade(['#ffb3a4', '#f0708c']),
      }) +
      tag('path', {
        d: 'M-70 -34 C-72 -52 -60 -64 -52 -62 C-47 -53 -40 -47 -32 -42 Q-48 -44 -52 -30 Q-62 -40 -70 -34 Z',
        fill: '#fff1f6',
      }),
  },
};

/**
 * The seedling hangs on the head, so it goes along with it.
 */
export const pets = (): Record<string, Figure> => ({
  huli01: creature({
    ...fox,
    worn: [
      {
        name: 'hat',
        on: 'head',
        y: -50,
        part: { box: [-20, -34, 40, 40], draw: () => emoji('seedling', 0, -14, 36) },
      },
    ],
  }),
});
