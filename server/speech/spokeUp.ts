import { isVowel } from '../../content/words/phonetics';
import { GOOD_ENOUGH } from '../../src/core/rules/spokenWell';
import { isBeeping, isEven, isSteady } from './beeping';
import { levels, loudnessOf, SPOKEN } from './loudness';
import { HOP } from './model';
import { bands, spectrum } from './spectrum';
import { isTone, soundPart } from './spoken';
import { isHeld, isVoiced } from './voiced';
import type { Sound } from './wav';

/** Below this no microphone hears more than itself. */
const FAINTEST = 0.006;
const OVER_NOISE = 3;
/** In seconds. "p" is over at once. */
const SHORTEST = 0.03;
const SHORTEST_SUNG = 0.08;
const NO_VOICE = 40;
/** A voice is quite unlike itself between two swings. A blow into the microphone swings too slowly for that. */
const BETWEEN = 0.3;
/**
 * In seconds, with a little rest around it. A "b" that is over so soon may hide its voice, and breath sounds on after a "p";
 * what takes longer is a noise.
 */
const SHORT_B = 0.35;
const BREATHED_P = 0.55;

/** Sounds that can be sung. A player who only breathes or claps hasn't said them. */
const isSung = (symbols: string) => isVowel(symbols) || /[mnŋlrwj]/.test(symbols);

/** Whether somebody may have said a sound without a voice. The hiss of a room is like "s", but it never begins. */
function isBreathed(symbols: string, frames: Float32Array[]) {
  const part = soundPart(frames);
  if (!part) return false;
  const longest = /[bdɡ]/.test(symbols)
    ? SHORT_B
    : /^[ptk]$/.test(symbols)
      ? BREATHED_P
      : Number.POSITIVE_INFINITY;
  return (part[1] - part[0]) * HOP <= longest;
}

/**
 * 0 to 100 for how long and how loud somebody spoke, and for the voice where a sound needs one. Who speaks for long enough
 * passes, however softly: nobody is refused who was right, unless the room hisses as loud.
 */
export function spokeUp(sound: Sound, symbols: string) {
  const heard = levels(sound, HOP);
  const noise = heard.toSorted((a, b) => a - b)[Math.floor(heard.length / 5)];
  const limit = Math.min(Math.max(OVER_NOISE * noise, FAINTEST), SPOKEN);
  const spoken = heard.filter((level) => level >= limit);
  if (!spoken.length) return 0;
  const frames = bands(spectrum(sound));
  if (isTone(frames) || isSteady(sound) || isBeeping(sound)) return 0;
  // A voice may be held from the first moment to the last, but not a breath.
  if (isEven(sound) && !isHeld(sound, BETWEEN)) return 0;
  const isSinging = isSung(symbols);
  const length = Math.min((spoken.length * HOP) / (isSinging ? SHORTEST_SUNG : SHORTEST), 1);
  const hasVoice = () => isVoiced(sound, [0, heard.length], BETWEEN);
  if (length === 1 && isSinging && !hasVoice()) return NO_VOICE;
  if (!isSinging && !isBreathed(symbols, frames) && !hasVoice()) return 0;
  return Math.round(length * (GOOD_ENOUGH + (100 - GOOD_ENOUGH) * loudnessOf(spoken)));
}
