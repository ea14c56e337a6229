import type { Film } from './Film';
import { word } from './things';

/** Stands in for films that nobody has written yet. */
export const welcome: Film = {
  place: 'meadow',
  cast: {
    dragon: { pet: 'long02', x: 190, pitch: 88 },
    fox: { pet: 'huli02', x: 480, size: 1.15, pitch: 75 },
    tiger: { pet: 'leidian02', x: 770, looks: 'left', pitch: 62 },
  },
  script: [
    { who: 'fox', does: 'wave', says: 'Hello!' },
    {
      who: 'fox',
      tells: '你好！我们住在词屿。',
      shows: { title: { text: '词屿', x: 480, y: 110, size: 110, color: '#ff9a1f' } },
    },
    { who: 'tiger', says: 'Every day we learn new words.' },
    { who: 'dragon', says: 'apple', shows: { apple: word('apple', 190, 170) }, hides: 'title' },
    { who: 'fox', says: 'boat', shows: { boat: word('boat', 480, 150) } },
    { who: 'tiger', says: 'star', shows: { star: word('star', 770, 170) } },
    {
      who: 'fox dragon tiger',
      does: 'show',
      tells: '一起出发吧！',
      plays: 'getCard',
      points: 'apple boat star',
      wait: 1,
    },
  ],
};
