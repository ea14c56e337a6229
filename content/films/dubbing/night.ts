import { prop } from '../things';
import type { Scene } from './Scene';

/** A terrible noise in the night. */
export const night: Scene = {
  title: '半夜的怪声',
  place: 'dream',
  cast: {
    fox: { pet: 'huli02', x: 150, size: 1.6, pitch: 74 },
    tiger: { pet: 'leidian02', x: 380, size: 1.6, pitch: 60 },
    dragon: { pet: 'long03', x: 790, size: 1.6, looks: 'left', pitch: 84 },
  },
  script: [
    { lasts: 0.8, shows: { moon: prop('crescent-moon', 560, 205, 120) } },
    { who: 'fox tiger', does: 'hurt', plays: 'bellow', lasts: 1.2 },
    { who: 'fox', says: 'Did you hear that?' },
    { who: 'tiger', says: 'It is a very big monster!' },
    { who: 'fox tiger', does: 'hurt', plays: 'bellow', lasts: 1.2 },
    { who: 'fox', says: 'Please do not eat us!' },
    { who: 'dragon', says: 'Sorry! It is only my stomach.' },
    {
      who: 'dragon',
      does: 'show',
      says: 'Can I have some noodles?',
      shows: { bowl: prop('steaming-bowl', 590, 420, 150) },
      wait: 1,
    },
  ],
};
