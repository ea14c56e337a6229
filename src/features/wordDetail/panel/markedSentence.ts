import { findInSentence } from '../../../core/rules/wordPlay/findInSentence';
import type { Run } from '../../../engine/text/richText';

const PLAIN = '#404040';
const TAUGHT = '#FF0000';

export interface Example {
  En: string;
  Cn: string;
}

/**
 * The sentence with its word marked, and below it what it means. Other words that hold the same letters aren't marked;
 * of a phrase that the sentence takes apart, as in "look it up", each word is.
 */
export function markedSentence(word: string, { En, Cn }: Example, size: number, meaningSize: number): Run[] {
  const pieces = mark(En, [word]) ?? mark(En, word.split(' ')) ?? [{ text: En, color: PLAIN }];
  return [
    ...pieces.map((piece) => ({ ...piece, fontSize: size })),
    { text: `\n${Cn}`, color: PLAIN, fontSize: meaningSize },
  ].filter(({ text }) => text);
}

/** Marks these words one after another; nothing when one of them is missing. */
function mark(text: string, [word, ...others]: string[]): Run[] | undefined {
  if (!word) return [{ text, color: PLAIN }];
  const begins = text.toLowerCase().startsWith(word.toLowerCase());
  const found = findInSentence(text, begins ? word : ` ${word}`);
  const rest = found && mark(found.after, others);
  return rest && [{ text: found.before, color: PLAIN }, { text: found.word, color: TAUGHT }, ...rest];
}
