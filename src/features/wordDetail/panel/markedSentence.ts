import { findInSentence } from '../../../core/rules/wordPlay/findInSentence';
import type { Run } from '../../../engine/text/richText';

const PLAIN = '#404040';
const TAUGHT = '#FF0000';

export interface Example {
  En: string;
  Cn: string;
}

/**
 * The sentence with its word marked, and below it what it means. Other words that hold the same letters aren't marked.
 */
export function markedSentence(
  word: string,
  { En = '', Cn }: Partial<Example>,
  size: number,
  meaningSize: number,
): Run[] {
  const begins = En.toLowerCase().startsWith(word.toLowerCase());
  const found = findInSentence(En, begins ? word : ` ${word}`);
  const { before, word: marked, after } = found ?? { before: En, word: '', after: '' };
  return [
    { text: before, color: PLAIN, fontSize: size },
    { text: marked, color: TAUGHT, fontSize: size },
    { text: after, color: PLAIN, fontSize: size },
    { text: `\n${Cn}`, color: PLAIN, fontSize: meaningSize },
  ].filter(({ text }) => text);
}
