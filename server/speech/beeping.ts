import { levels } from './loudness';
import { HOP } from './model';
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

/** In seconds. A few swings of the deepest buzz, so that each part of it is as loud. */
const PART = 0.04;
/** Parts of a sound. In fewer of them even a voice has hardly changed. */
const LONG = 8;
const AS_LOUD = 0.05;
/** Of long vowels, which synthesised voices hold most steadily, 0.8 is as loud as the rest, and of buzzes all. */
const MOSTLY = 0.85;

/** Whether something sounds on and stays as loud as it was, as a buzz, a hum or the hiss of a room. No voice does. */
export function isSteady(sound: Sound) {
  const heard = levels(sound, PART);
  const limit = Math.max(...heard) / 2;
  const loud = heard.filter((level) => level > limit).sort((a, b) => a - b);
  const usual = loud[loud.length >> 1];
  const alike = loud.filter((level) => Math.abs(level - usual) < AS_LOUD * usual);
  return loud.length >= LONG && alike.length > MOSTLY * loud.length;
}

/** In seconds. */
const MOMENT = 0.1;
/** A shorter recording may hold nothing but a voice. */
const MOMENTS = 8;
/** So many times as loud or as soft as two moments before. */
const SUDDEN = 3;

/** Whether nothing begins or ends. Noise may fade all the while: browsers turn down what sounds on. */
export function isEven(sound: Sound) {
  const heard = levels(sound, MOMENT);
  const isSudden = (level: number, i: number) => {
    const before = heard[i - 2] ?? level;
    return Math.max(level, before) >= SUDDEN * Math.min(level, before);
  };
  return heard.length >= MOMENTS && !heard.some(isSudden);
}
