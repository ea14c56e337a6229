import type { Pronunciation } from '../../src/net/protocol/speech';
import { stretches } from './align';
import type { Recognised } from './hear';
import { HOP, STATES } from './model';

type Marks = Omit<Pronunciation['PhoneScore'], 'Accuracy'> & {
  /** How much of what was heard belongs to the word, from 0 to 1. */
  covered: number;
};

/** A sound that is so much less likely than the best one was another. */
const ANOTHER = 4;
/** Seconds that a sound takes when it is neither mumbled nor drawn out. */
const SHORTEST = 0.05;
const LONGEST = 0.22;
/** A stop closes the mouth for a shorter time. */
const LONGEST_CLOSURE = 0.15;
const SOFT = 0.002;

export const sum = (values: number[]) => values.reduce((all, value) => all + value, 0);
export const share = (value: number, of: number) => (of > 0 ? Math.min(value / of, 1) : 0);

/** The marks of a reading beside its accuracy, from where the sounds of the word lie in it. */
export function marksOf({ phones, frames }: Recognised, power: number[]): Marks {
  const places = stretches(frames, phones);
  const [from, to] = [places[0][0], places[places.length - 1][1]];
  const sounds = phones.map((phone, i) => {
    const [first, end] = places[i];
    const missed = frames.slice(first, end).map((frame) => {
      const own = frame.subarray(phone.phone * STATES, (phone.phone + 1) * STATES);
      return Math.max(...frame) - Math.max(...own);
    });
    return {
      ...phone,
      heard: sum(missed) / missed.length < ANOTHER,
      weight: sum(power.slice(first, end)),
    };
  });
  const vowels = sounds.filter(({ vowel }) => vowel);
  const heaviest = (list: typeof sounds) => Math.max(...list.map(({ weight }) => weight));

  const spoken = power.slice(from, to);
  return {
    Completion: share(sounds.filter(({ heard }) => heard).length, sounds.length),
    Stress: Math.sqrt(share(heaviest(vowels.filter(({ stressed }) => stressed)), heaviest(vowels))),
    Fluency: fluencyOf(spoken, phones.length),
    covered: share(sum(spoken), sum(power)),
  };
}

/** How fluently so many sounds were spoken, from 0 to 1: neither hurried nor drawn out, and without rests. */
export function fluencyOf(spoken: number[], sounds: number) {
  const seconds = spoken.length * HOP;
  const pace = seconds / sounds;
  return share(pace, SHORTEST) * share(LONGEST, pace) * (1 - share(rests(spoken), seconds));
}

/** Seconds of silence within a word. */
function rests(power: number[]) {
  const limit = Math.max(...power) * SOFT;
  let [all, rest] = [0, 0];
  for (const value of [...power, limit]) {
    if (value < limit) rest += HOP;
    else {
      if (rest > LONGEST_CLOSURE) all += rest;
      rest = 0;
    }
  }
  return all;
}
