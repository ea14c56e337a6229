import { speak, type Voice } from '../../content/sounds/speaker';
import type { Word } from '../../content/words';
import { asTaught } from '../../content/words/asTaught';
import { listen, recognise, type Speech } from './hear';
import { marksOf } from './marks';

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

export const USUAL: Bar = { sure: -5.5, covered: 0.6, complete: 0.3 };
/** "a" and "the" are so short and weak that most of them passes for a rest. They have to be a little surer instead. */
const WEAK: Bar = { sure: -3.5, covered: 0, complete: 0 };
const isWeak = ({ uk }: Word) => /^[^ˈ]?ə$/.test(uk);

export const firstBarOf = (word: Word) => (isWeak(word) ? WEAK : USUAL);

const VOICES: Voice[] = ['en-us', 'en-gb-x-rp'];

export function compare(speech: Speech, word: Word) {
  const found = recognise(speech, word);
  return { sure: Math.log(Math.min(found.share, 1)), ...marksOf(found, speech.power) };
}

const bars = new Map<Word, Promise<Bar>>();

/** A player who repeats what the game says is right, so nobody has to say a word more clearly than its own voice. */
export function barOf(word: Word) {
  const bar = bars.get(word) ?? hearOurselves(word);
  bars.set(word, bar);
  return bar;
}

async function hearOurselves(word: Word) {
  const bar = { ...USUAL };
  for (const voice of VOICES) {
    const { rate, samples } = await speak(await asTaught(word, voice), voice);
    const rest = rate / 2;
    const padded = new Int16Array(samples.length + 2 * rest);
    for (const [i, value] of samples.entries()) padded[rest + i] = value * 32767;
    const speech = listen({ rate, samples: padded });
    if (!speech) continue;
    const { sure, covered, Completion } = compare(speech, word);
    // A little lower still: no room and no microphone gives a voice back quite as it was.
    bar.sure = Math.min(bar.sure, sure - 2.5);
    bar.covered = Math.min(bar.covered, 0.7 * covered);
    bar.complete = Math.min(bar.complete, 0.5 * Completion);
  }
  return bar;
}
