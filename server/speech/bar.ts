import type { Voice } from '../../content/sounds/speaker';
import type { Word } from '../../content/words';
import { asTaught } from '../../content/words/asTaught';
import { listen, recognise, type Speech } from './hear';
import { marksOf } from './marks';
import { ownVoice } from './ownVoice';
import { phonesOf } from './sounds';
import { isPhrase } from './spoken';

/** What a reading has to reach. */
export interface Bar {
  /** The logarithm of how surely it was this word. */
  sure: number;
  /**
   * How much of what was heard belongs to the word: in a noise it is only a small part, and few of its sounds are
   * there.
   */
  covered: number;
  complete: number;
}

/**
 * With the first speakers of `scripts/hearing/measureRecordings.ts` this lets nearly all right words pass, and at most 4 of
 * 100 others. The last two keep out the noises of `scripts/hearing/noises.ts`.
 */
export const ENOUGH: Bar = { sure: -5.5, covered: 0.6, complete: 0.3 };
/** "a" and "owe" are one sound, often taken for another, so only the rest tells them from music. */
const SINGLE: Bar = { ...ENOUGH, complete: 0 };
/**
 * A phrase is so long that it is surely heard, even in noise. A lower bar lets it pass without one of its words, and some
 * pass for talk, music or knocking.
 */
const PHRASE: Bar = { sure: -3, covered: 0.85, complete: 0.65 };

export const firstBarOf = (word: Word) =>
  isPhrase(word) ? PHRASE : phonesOf(word.uk).length === 1 ? SINGLE : ENOUGH;

const VOICES: Voice[] = ['en-us', 'en-gb-x-rp'];

export function compare(speech: Speech, word: Word) {
  const found = recognise(speech, word);
  return { sure: Math.log(Math.min(found.share, 1)), ...marksOf(found, speech.power) };
}

const bars = new Map<Word, Promise<Bar>>();

/**
 * A player who repeats what the game says is right, so nobody has to say a word more clearly than its own voice. That voice
 * reaches the bar of phrases by far.
 */
export function barOf(word: Word) {
  if (isPhrase(word)) return PHRASE;
  const bar = bars.get(word) ?? hearOurselves(word);
  bars.set(word, bar);
  return bar;
}

async function hearOurselves(word: Word) {
  const bar = { ...firstBarOf(word) };
  for (const voice of VOICES) {
    const speech = listen(await ownVoice(await asTaught(word.word, voice, word), voice));
    if (!speech) continue;
    const { sure, covered, Completion } = compare(speech, word);
    // Lower still: no room gives a voice back quite as it was, and children hear another voice than this one.
    bar.sure = Math.min(bar.sure, sure - 4.5);
    bar.covered = Math.min(bar.covered, 0.7 * covered);
    bar.complete = Math.min(bar.complete, 0.5 * Completion);
  }
  return bar;
}
