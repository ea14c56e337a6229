import { isVowel } from '../../content/words/phonetics';
import { isBeeping } from './beeping';
import { levels } from './loudness';
import { bands, HOP, spectrum } from './spectrum';
import { isTone, soundPart } from './spoken';
import { isVoiced } from './voiced';
import type { Sound } from './wav';

/** Below this no microphone hears more than itself; above `SPOKEN` somebody speaks, however loud the room is. */
const FAINTEST = 0.006;
const SPOKEN = 0.02;
const OVER_NOISE = 3;
const LOUD_ENOUGH = 0.08;
/** In seconds. "p" is over at once. */
const SHORTEST = 0.03;
const SHORTEST_SUNG = 0.08;
const NO_VOICE = 40;

/** Sounds that can be sung. A player who only breathes or claps hasn't said them. */
const isSung = (symbols: string) => isVowel(symbols) || /[mnŋlrwj]/.test(symbols);

/**
 * 0 to 100 for how long and how loud somebody spoke, and for the voice where a sound needs one. 60 is enough: nobody is
 * refused who was right.
 */
export function spokeUp(sound: Sound, symbols: string) {
  const heard = levels(sound, HOP);
  const noise = heard.toSorted((a, b) => a - b)[Math.floor(heard.length / 5)];
  const limit = Math.min(Math.max(OVER_NOISE * noise, FAINTEST), SPOKEN);
  const spoken = heard.filter((level) => level >= limit);
  if (!spoken.length) return 0;
  const frames = bands(spectrum(sound));
  if (isTone(frames) || isBeeping(sound)) return 0;
  const isSinging = isSung(symbols);
  const length = Math.min((spoken.length * HOP) / (isSinging ? SHORTEST_SUNG : SHORTEST), 1);
  const hasVoice = () => isVoiced(sound, [0, heard.length]);
  if (length === 1 && isSinging && !hasVoice()) return NO_VOICE;
  // The hiss of a room is like a breathed sound, but it never begins.
  if (!isSinging && !soundPart(frames) && !hasVoice()) return 0;
  const loudness = spoken.reduce((sum, level) => sum + level, 0) / spoken.length / LOUD_ENOUGH;
  return Math.round(length * (60 + 40 * Math.min(loudness, 1)));
}
