import { prop } from '../things';
import type { Scene } from './Scene';

/** The bush is much too small. */
export const hide: Scene = {
  title: '捉迷藏',
  place: 'meadow',
  cast: {
    tiger: { pet: 'leidian02', x: 180, size: 1.7, pitch: 60 },
    fox: { pet: 'huli02', x: 440, size: 1.7, pitch: 74 },
  },
  script: [
    { lasts: 0.3, shows: { bush: prop('bush', 740, 435, 170) } },
    { who: 'tiger', says: 'One, two, three!' },
    { who: 'fox', goes: 740 },
    { who: 'tiger', says: 'Where are you?' },
    { who: 'fox', says: 'I am not here!' },
    { who: 'tiger', says: 'I can see your ears!' },
    { who: 'fox', says: 'No! I am a tree!' },
    { who: 'tiger', does: 'show', says: 'A tree cannot talk!', points: 'bush', wait: 1 },
  ],
};
