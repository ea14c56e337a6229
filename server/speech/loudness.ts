import type { Sound } from './wav';

const FRAME = 0.02;
/** A part of a full-scale sample. What is louder is spoken, however loud the room is. */
export const SPOKEN = 0.02;
const LOUD_ENOUGH = 0.08;
const PER_LETTER = 0.065;

/**
 * 0 to 100 from how long and how loud somebody spoke, for a text of so many letters. This can't hear what was said: it
 * tells a child that spoke up from one that said nothing.
 */
export function loudnessScore(sound: Sound, letters: number) {
  const spoken = levels(sound, FRAME).filter((each) => each >= SPOKEN);
  if (!spoken.length) return 0;
  const wanted = Math.max(letters, 2) * PER_LETTER;
  const length = Math.min((spoken.length * FRAME) / wanted, 1);
  return Math.round(100 * length * (0.5 + 0.5 * loudnessOf(spoken)));
}

/** From 0 to 1 for how loud somebody spoke: 1 is loud enough. */
export const loudnessOf = (spoken: number[]) =>
  Math.min(spoken.reduce((sum, each) => sum + each, 0) / spoken.length / LOUD_ENOUGH, 1);

/** How loud each stretch of so many seconds is. */
export function levels({ rate, samples }: Sound, seconds: number) {
  const size = Math.round(rate * seconds);
  return Array.from({ length: Math.floor(samples.length / size) }, (_, i) =>
    level(samples.subarray(i * size, (i + 1) * size)),
  );
}

/** How far samples swing around their middle, 1 for full scale. A broken microphone may hold them at its limit. */
function level(frame: Int16Array) {
  let [sum, squares] = [0, 0];
  for (const sample of frame) {
    sum += sample;
    squares += sample * sample;
  }
  const middle = sum / frame.length;
  return Math.sqrt(Math.max(squares / frame.length - middle ** 2, 0)) / 32768;
}
