import { levels } from './loudness';
import { HOP } from './spectrum';
import type { Sound } from './wav';

/** A part of the loudest moment. What is softer is an echo. */
const LOUD = 0.1;
/** In seconds. Only "p" and its like are as short. */
const SHORT = 0.08;
/** A player may say a sound again and again, but keeps no time like a clock. */
const FEWEST = 5;
const STEADY = 0.02;

/** Whether there are only short beeps or knocks at a steady pace, as from an alarm. */
export function isBeeping(sound: Sound) {
  const heard = levels(sound, HOP);
  const limit = LOUD * Math.max(...heard);
  const beeps: { from: number; to: number }[] = [];
  for (const [at, level] of heard.entries()) {
    if (level < limit) continue;
    const last = beeps.at(-1);
    if (last?.to === at) last.to++;
    else beeps.push({ from: at, to: at + 1 });
  }
  const pauses = beeps.slice(1).map(({ from }, i) => from - beeps[i].from);
  return (
    beeps.length >= FEWEST &&
    beeps.every(({ from, to }) => (to - from) * HOP <= SHORT) &&
    (Math.max(...pauses) - Math.min(...pauses)) * HOP <= STEADY
  );
}
