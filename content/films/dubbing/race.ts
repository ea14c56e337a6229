/*
 * Holds one scene as plain data, with nothing computed but the props: the tiger leaves to the left
 * while the snail creeps to the flag. Later steps point at things by the names under which earlier
 * steps showed them.
 */
import { prop } from '../things';
import type { Scene } from './Scene';

/**
 * Only x varies: 410, 560, then 790, which nears the flag at 870.
 */
const snail = (x: number) => prop('snail flip', x, 455, 110);

/** The fastest animal runs the wrong way. */
export const race: Scene = {
  title: '谁跑得最快',
  place: 'street',
  cast: {
    fox: { pet: 'huli02', x: 640, y: 420, size: 1.2, looks: 'left', pitch: 74 },
    tiger: { pet: 'leidian03', x: 200, size: 1.5, pitch: 60 },
  },
  script: [
    { lasts: 0.3, shows: { flag: prop('chequered-flag', 870, 330, 190), snail: snail(410) } },
    { who: 'tiger', does: 'show', says: 'I can run like the wind!' },
    { says: 'I am slow, but I never stop.', points: 'snail' },
    { who: 'fox', does: 'wave', says: 'One, two, three, go!' },
    { who: 'tiger', goes: -180 },
    { who: 'fox', says: 'Tiger! That is the wrong way!', shows: { snail: snail(560) } },
    { says: 'Hello! I am the winner!', shows: { snail: snail(790) }, points: 'snail flag' },
    { who: 'tiger', goes: 200 },
    { who: 'tiger', says: 'Did I win?', wait: 1 },
  ],
};
