import { tryOutWords, type Word, words } from '../../content/words';
import { fit } from './align';
import { cepstra } from './cepstra';
import { likelihoods } from './phones';
import { type Phone, phonesOf } from './sounds';
import { bands, spectrum } from './spectrum';
import { spokenPart } from './spoken';
import type { Sound } from './wav';

/** Those of men, women and children, by how much shorter they are. */
const THROATS = [1, 1.1, 1.3];
/** Everything seems a little likelier to come from a short one. */
const SHORT_SEEMS_LIKELIER = 6;
/** More of them would cost time and tell little. */
const MOST_OTHERS = 240;

/** Seconds. The game records three. */
const LONGEST = 4;

/** As Americans and as Britons say it. */
const spoken = ({ us, uk }: Pick<Word, 'us' | 'uk'>) => [us, uk].map(phonesOf);

const known = [...words, ...tryOutWords];
const others = known.filter((_, i) => i % Math.ceil(known.length / MOST_OTHERS) === 0).map(spoken);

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
  const heard = spectrum({ rate, samples: samples.subarray(0, rate * LONGEST) });
  const plain = bands(heard);
  const part = spokenPart(plain);
  if (!part) return;
  return {
    hearings: THROATS.map((throat) => {
      const frames = cepstra(bands(heard, throat).slice(...part)).map(likelihoods);
      return { frames, fits: others.map((other) => Math.max(...other.map((phones) => fit(frames, phones)))) };
    }),
    power: plain.slice(...part).map((frame) => frame.reduce((sum, value) => sum + value)),
  };
}

const soundAlike = (a: Phone[], b: Phone[]) =>
  a.length === b.length && a.every(({ phone }, i) => phone === b[i].phone);

/** Compares a word with the others. */
export function recognise({ hearings }: Speech, word: Pick<Word, 'us' | 'uk'>): Recognised {
  const ways = spoken(word);
  const rivals = others.map((other) => !other.some((one) => ways.some((two) => soundAlike(one, two))));
  const found = hearings.map(({ frames, fits }, i) => {
    const own = ways.map((phones) => ({ phones, frames, value: fit(frames, phones) }));
    const best = own[0].value < own[1].value ? own[1] : own[0];
    const top = Math.max(best.value, ...fits);
    const likely = (value: number) => Math.exp((value - top) / 0.3);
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
