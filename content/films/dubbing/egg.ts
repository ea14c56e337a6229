import { prop } from '../things';
import type { Scene } from './Scene';

/** Breakfast says good morning. */
export const egg: Scene = {
  title: '早上好，妈妈',
  place: 'forest',
  cast: {
    tiger: { pet: 'leidian03', x: 190, size: 1.5, pitch: 60 },
    baby: { pet: 'long01', x: 500, size: 0.95, looks: 'left', pitch: 99 },
    fox: { pet: 'huli02', x: 810, size: 1.6, looks: 'left', pitch: 74 },
  },
  script: [
    {
      who: 'tiger',
      says: 'Look! I found a big egg.',
      shows: { egg: prop('egg 0 0 32 hue=180 light=1.3', 500, 385, 240) },
    },
    { who: 'tiger', does: 'show', says: 'I will eat it for breakfast.' },
    { plays: 'born', points: 'egg', lasts: 1.2 },
    { who: 'baby', does: 'wave', says: 'Good morning, Mum!', hides: 'egg' },
    { who: 'tiger', does: 'hurt', says: 'I am not your mum!' },
    { who: 'baby', does: 'leap', says: 'I am hungry, Mum!' },
    { who: 'fox', does: 'show', says: 'Tiger is a good mum!', wait: 1 },
  ],
};
