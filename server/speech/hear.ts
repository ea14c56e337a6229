import { tryOutWords, type Word, words } from '../../content/words';
import { fit, statesOf } from './align';
import { cepstra } from './cepstra';
import { likelihoods } from './phones';
import { type Phone, phonesOf, SILENCE, STATES } from './sounds';
import { bands, spectrum } from './spectrum';
import { spokenPart } from './spoken';
import { isVoiced } from './voiced';
import type { Sound } from './wav';

/** Those of men, women and children, by how much shorter they are. */
const THROATS = [1, 1.1, 1.3];
/** Everything seems a little likelier to come from a short one. */
const SHORT_SEEMS_LIKELIER = 6;
/** Seconds. The game records three. */
const LONGEST = 4;
/** Of the loudest frame. What is louder than this is no rest. */
const LOUD = 0.05;
/** So much less likely it is one all the same, as a logarithm. */
const HARDLY_REST = 1.5;

interface Way {
  phones: Phone[];
  states: Int16Array;
}

/** A word as Americans and as Britons say it, which is often the same. */
function waysOf({ us, uk }: Pick<Word, 'us' | 'uk'>): Way[] {
  const ways = [us, uk].map(phonesOf).map((phones) => ({ phones, states: statesOf(phones) }));
  return ways[0].states.join() === ways[1].states.join() ? [ways[0]] : ways;
}

const others = [...words, ...tryOutWords].map(waysOf);

/** What was said, as it sounds from one throat. */
export interface Hearing {
  /** How likely each state of each phone is, frame by frame. */
  frames: Float32Array[];
  /** How well each of `others` fits. */
  fits: number[];
}

export interface Speech {
  hearings: Hearing[];
  /** Of each frame. */
  power: number[];
}

/** A word in what was said. */
export interface Recognised extends Pick<Hearing, 'frames'> {
  /** How surely it was this word and no other, from 0 to 1. */
  share: number;
  /** How it was said, more likely than otherwise. */
  phones: Phone[];
}

/** Nothing when nobody speaks. */
export function listen({ rate, samples }: Sound): Speech | undefined {
  const sound = { rate, samples: samples.subarray(0, rate * LONGEST) };
  const heard = spectrum(sound);
  const plain = bands(heard);
  const part = spokenPart(plain);
  if (!part || !isVoiced(sound, part)) return;
  const power = plain.slice(...part).map((frame) => frame.reduce((sum, value) => sum + value));
  const loud = LOUD * Math.max(...power);
  return {
    hearings: THROATS.map((throat) => {
      const frames = cepstra(bands(heard, throat).slice(...part)).map(likelihoods);
      // Else a whole word may pass for the rest before a shorter one.
      for (const [i, frame] of frames.entries())
        if (power[i] > loud)
          for (let state = 0; state < STATES; state++) frame[SILENCE * STATES + state] -= HARDLY_REST;
      return {
        frames,
        fits: others.map((ways) => Math.max(...ways.map(({ states }) => fit(frames, states)))),
      };
    }),
    power,
  };
}

/** Compares a word with the others. */
export function recognise({ hearings }: Speech, word: Pick<Word, 'us' | 'uk'>): Recognised {
  const ways = waysOf(word);
  const isSame = (other: Way[]) =>
    other.some((one) => ways.some((two) => one.states.join() === two.states.join()));
  const rivals = others.map((other) => !isSame(other));
  const found = hearings.map(({ frames, fits }, i) => {
    const [best] = ways
      .map(({ phones, states }) => ({ phones, frames, value: fit(frames, states) }))
      .sort((a, b) => b.value - a.value);
    const top = Math.max(best.value, ...fits);
    const likely = (value: number) => Math.exp((value - top) / 0.1);
    const rest = fits.reduce((sum, value, other) => sum + (rivals[other] ? likely(value) : 0), 0);
    const share = likely(best.value) / (rest + likely(best.value));
    return { ...best, share, weight: top - SHORT_SEEMS_LIKELIER * (THROATS[i] - 1) };
  });
  const [first] = found.toSorted((a, b) => b.weight - a.weight);
  const weights = found.map(({ weight }) => Math.exp((weight - first.weight) / 0.5));
  const all = weights.reduce((sum, weight) => sum + weight);
  const share = found.reduce((sum, each, i) => sum + (each.share * weights[i]) / all, 0);
  return { share, phones: first.phones, frames: first.frames };
}
