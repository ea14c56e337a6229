import { prop } from '../things';
import type { Scene } from './Scene';

/** Somebody has eaten the cake, and can't hide that. */
export const cake: Scene = {
  title: '蛋糕不见了',
  place: 'home',
  cast: {
    dragon: { pet: 'long02', x: 160, size: 1.6, pitch: 88 },
    fox: { pet: 'huli02', x: 550, size: 1.6, pitch: 74 },
    tiger: { pet: 'leidian02', x: 810, size: 1.6, looks: 'left', pitch: 60 },
  },
  script: [
    { who: 'dragon', does: 'show', says: 'Look! A cake!', shows: { cake: prop('shortcake', 350, 425, 170) } },
    { who: 'dragon', says: 'I need a spoon.' },
    { who: 'dragon', goes: -160, wait: 0 },
    {
      who: 'fox',
      does: 'leap',
      plays: 'eat',
      shows: { rest: prop('strawberry', 420, 470, 50) },
      hides: 'cake',
      lasts: 1.2,
    },
    { who: 'dragon', goes: 160, shows: { spoon: prop('spoon flip', 270, 330, 120) } },
    { who: 'dragon', says: 'Where is my cake?' },
    { who: 'fox', says: 'It was not me!' },
    { who: 'fox', does: 'hurt', plays: 'bellow', lasts: 1 },
    { who: 'fox', says: 'Excuse me!' },
    { who: 'tiger', does: 'show', says: 'It was you, Fox!', points: 'rest', wait: 1 },
  ],
};
