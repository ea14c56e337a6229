import { levels } from './loudness';
import { HOP } from './spectrum';
import type { Sound } from './wav';

/** A part of the loudest moment. What is softer is an echo. */
const LOUD = 0.1;
/** In seconds. Only "p" and its like are as short. */
const SHORTEST_SAID = 0.08;
/** Nobody says a sound more often in one recording. */
const MOST_SAID = 6;

/** Whether all that sounds is over at once and comes again and again, as from an alarm or a knock. */
export function isBeeping(sound: Sound) {
  const heard = levels(sound, HOP);
  const limit = LOUD * Math.max(...heard);
  const lengths = [0];
  for (const level of heard) {
    if (level >= limit) lengths[lengths.length - 1]++;
    else if (lengths.at(-1)) lengths.push(0);
  }
  const beeps = lengths.filter((length) => length);
  return beeps.length > MOST_SAID && Math.max(...beeps) * HOP <= SHORTEST_SAID;
}
