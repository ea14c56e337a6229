import { isVowel, symbols } from '../../content/words/phonetics';
import { fit, statesAlone } from './align';
import { listenToSound } from './hear';
import { ownDistances } from './ownDistances';
import { phonesOf } from './sounds';
import type { Sound } from './wav';

/** Counts as much as so many other sounds, for each step by which the frames are likelier to be anything else. */
const UNEXPLAINED = 5;

/** Many a consonant is only heard with a little vowel after it. */
const waysOf = (sounds: string) =>
  (isVowel(sounds) ? [sounds] : [sounds, `${sounds}ə`]).flatMap((text) => [
    statesAlone(phonesOf(text)),
    statesAlone(phonesOf(text, true)),
  ]);

const rivals = symbols.map(waysOf);

/**
 * How far a recording is from a sound: by how many other sounds are nearer, and by how much of it the sound leaves out.
 */
export function distanceFrom(sounds: string, sound: Sound) {
  const speech = listenToSound(sound);
  if (!speech) return Number.POSITIVE_INFINITY;
  const asked = waysOf(sounds);
  const distances = speech.hearings.map(({ frames }) => {
    const fitOf = (ways: Int16Array[]) => Math.max(...ways.map((states) => fit(frames, states)));
    const own = fitOf(asked);
    const best = frames.reduce((sum, frame) => sum + Math.max(...frame), 0) / frames.length;
    return rivals.filter((ways) => fitOf(ways) > own).length + UNEXPLAINED * (best - own);
  });
  return Math.min(...distances);
}

/** How much further from a sound somebody is than the game itself: 0 for as near, 10 for hardly alike. */
export function offFrom(sounds: string, sound: Sound) {
  const found = distanceFrom(sounds, sound);
  // The model knows some sounds badly. Nobody has to say them more clearly than the game's own voices.
  return Math.max(found - (ownDistances[sounds] ?? 0), 0);
}
