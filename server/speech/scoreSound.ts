import { isVowel } from '../../content/words/phonetics';
import { levels } from './loudness';
import { HOP } from './spectrum';
import { isVoiced } from './voiced';
import { readWav } from './wav';

/** Below this no microphone hears more than itself; above the other one somebody speaks, however loud the room is. */
const FAINTEST = 0.006;
const SPOKEN = 0.02;
const OVER_NOISE = 3;
const LOUD_ENOUGH = 0.08;
/** Seconds. "p" is over at once. */
const SHORTEST = 0.03;
const SHORTEST_SUNG = 0.08;
/** The game records three. */
const LONGEST = 4;
/** Who speaks up long enough has said it well enough; loudness brings the rest. */
const SAID = 60;
const NO_VOICE = 40;

/** They can be sung. Whoever only breathes or claps hasn't said them. */
const isSung = (symbols: string) => isVowel(symbols) || /[mnŋlrwj]/.test(symbols);

/**
 * 0 to 100 for a single sound, such as "ʃ" or the "ks" of x. It can't tell one vowel from another, only whether there
 * was a voice where one is needed, so that nobody is refused who was right. A recording that can't be read gives nothing.
 */
export function scoreSound(file: Buffer, symbols: string) {
  const recording = readWav(file);
  if (!recording) return;
  const { rate, samples } = recording;
  const sound = { rate, samples: samples.subarray(0, rate * LONGEST) };
  const heard = levels(sound, HOP);
  const noise = heard.toSorted((a, b) => a - b)[Math.floor(heard.length / 5)];
  const limit = Math.min(Math.max(OVER_NOISE * noise, FAINTEST), SPOKEN);
  const spoken = heard.filter((level) => level >= limit);
  if (!spoken.length) return 0;
  const isSinging = isSung(symbols);
  const length = Math.min((spoken.length * HOP) / (isSinging ? SHORTEST_SUNG : SHORTEST), 1);
  if (length === 1 && isSinging && !isVoiced(sound, [0, heard.length])) return NO_VOICE;
  const loudness = spoken.reduce((sum, level) => sum + level, 0) / spoken.length / LOUD_ENOUGH;
  return Math.round(length * (SAID + (100 - SAID) * Math.min(loudness, 1)));
}
