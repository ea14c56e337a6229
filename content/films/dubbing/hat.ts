import { prop } from '../things';
import type { Scene } from './Scene';

/** Where is the rabbit of the magician? */
export const hat: Scene = {
  title: '神奇的帽子',
  place: 'stage',
  cast: {
    fox: { pet: 'huli03', x: 200, size: 1.6, pitch: 74 },
    dragon: { pet: 'long01', x: 820, size: 1.5, looks: 'left', pitch: 92 },
  },
  script: [
    { who: 'fox', says: 'Look at my hat!', shows: { hat: prop('top-hat 0 0 32 turn=180', 510, 400, 210) } },
    { who: 'fox', does: 'wave', says: 'Rabbit, come out!', points: 'hat' },
    { who: 'dragon', says: 'That is a fish!', shows: { guest: prop('tropical-fish', 510, 200, 150) } },
    { who: 'fox', does: 'wave', says: 'Please come out!', points: 'hat', hides: 'guest' },
    {
      says: 'Go away! I am sleeping!',
      shows: { guest: prop('rabbit-face', 510, 215, 170) },
      points: 'hat',
      wait: 0.8,
    },
    { who: 'fox', does: 'hurt', says: 'Sorry, Rabbit!', hides: 'guest', wait: 1 },
  ],
};
