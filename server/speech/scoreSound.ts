import { GOOD_ENOUGH } from '../../src/core/rules/spokenWell';
import { offFrom } from './likeness';
import { spokeUp } from './spokeUp';
import { LONGEST, readWav } from './wav';

const LOST_BY_STEP = 3;

/** 0 to 100 for a single sound, such as "ʃ" or the "ks" of x. A recording that can't be read gives nothing. */
export async function scoreSound(file: Buffer, symbols: string) {
  const recording = readWav(file);
  if (!recording) return;
  const { rate, samples } = recording;
  const sound = { rate, samples: samples.subarray(0, rate * LONGEST.word) };
  const score = spokeUp(sound, symbols);
  if (score < GOOD_ENOUGH) return score;
  // Who spoke up has said the sound well enough. More points have to be earned by sounding like it.
  return Math.max(Math.round(100 - LOST_BY_STEP * offFrom(symbols, sound)), GOOD_ENOUGH);
}
