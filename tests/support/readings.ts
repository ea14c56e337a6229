import { readdirSync, readFileSync } from 'node:fs';
import { readWav, type Sound, writeWav } from '../../server/speech/wav';
import { chance } from './chance';

const FOLDER = new URL('../server/readings/', import.meta.url);
const RATE = 16_000;

/** Words that strangers read aloud: synthesised voices of men and women, half of them raised to a child's. */
export const readWords = readdirSync(FOLDER).map((file) => file.replace('.wav', ''));

/** The voice alone, without a rest around it. */
export const voiceOf = (word: string) => readWav(readFileSync(new URL(`${word}.wav`, FOLDER))) as Sound;

/** A reading as the game records it: three seconds in a quiet room. */
export function reading(word: string) {
  const random = chance(word.length);
  const samples = Int16Array.from({ length: 3 * RATE }, () => 100 * (random() - 0.5));
  for (const [i, sample] of voiceOf(word).samples.entries()) samples[RATE / 2 + i] += sample;
  return writeWav({ rate: RATE, samples });
}
