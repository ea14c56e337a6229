import type { Sound } from './wav';

const FRAME_MS = 20;
/** Of a full-scale sample. Quieter frames count as silence. */
const SPOKEN = 0.02;
const LOUD_ENOUGH = 0.08;
const MS_PER_LETTER = 65;

/**
 * 0 to 100 from how long and how loud somebody spoke, for a text of so many letters. It can't hear what was
 * said: it tells a child that spoke up from one that said nothing.
 */
export function loudnessScore({ rate, samples }: Sound, letters: number) {
  const size = Math.round((rate * FRAME_MS) / 1000);
  const levels: number[] = [];
  for (let at = 0; at + size <= samples.length; at += size)
    levels.push(level(samples.subarray(at, at + size)));
  const spoken = levels.filter((each) => each >= SPOKEN);
  if (!spoken.length) return 0;
  const wanted = Math.max(letters, 2) * MS_PER_LETTER;
  const length = Math.min((spoken.length * FRAME_MS) / wanted, 1);
  const loudness = Math.min(spoken.reduce((sum, each) => sum + each, 0) / spoken.length / LOUD_ENOUGH, 1);
  return Math.round(100 * length * (0.5 + 0.5 * loudness));
}

/** Root mean square, 1 for full scale. */
function level(frame: Int16Array) {
  let sum = 0;
  for (const sample of frame) sum += sample * sample;
  return Math.sqrt(sum / frame.length) / 32768;
}
