import { storage } from '../../../core/storage';

type AniRate = 1 | 2 | 3;

const RATE = 'aniRateMode';
const ON = 'aniOnMode';
const NEXT: Record<AniRate, AniRate> = { 1: 2, 2: 3, 3: 1 };

/** How fast the player wants to see fights, and whether at all. Holds for every word mode from now on. */
export const fightSettings = {
  get rate(): AniRate {
    const stored = Number(storage.getItem(RATE));
    return stored in NEXT ? (stored as AniRate) : 1;
  },
  faster() {
    storage.setItem(RATE, String(NEXT[this.rate]));
  },

  get on() {
    return (storage.getItem(ON) ?? '1') === '1';
  },
  switch() {
    storage.setItem(ON, this.on ? '0' : '1');
  },
};
