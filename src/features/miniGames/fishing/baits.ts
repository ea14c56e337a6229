import type { Question } from '../../../core/courseRecords';
import { commaList } from '../../../core/rules/courseQuestions/lists';
import { fillGap } from '../../../core/rules/courseQuestions/titles';

/** Letters on a hook, and the fish that take them. */
export interface Bait {
  letters: string;
  fish: string[];
}

export const baitsOf = (questions: readonly Question[]): Bait[] =>
  questions.map(({ Answer, Option }) => ({ letters: Answer, fish: commaList(Option) }));

/** Every fish of the stage; a fish of two baits comes twice. */
export const shoalOf = (baits: readonly Bait[]) => baits.flatMap(({ fish }) => fish);

/** A fish may lack the letters that its bait brings: "c__" and "at" are "cat". */
export const landedWord = (fish: string, { letters }: Bait) =>
  fish.includes('__') ? fillGap(fish, letters) : fish.toLowerCase();

/** The letters of the word before those of the bait, the bait's own, and the rest. "-er" is an ending. */
export function partsOf(word: string, { letters }: Bait): [string, string, string] {
  const isEnding = letters.startsWith('-');
  const part = isEnding ? letters.slice(1) : letters;
  const at = isEnding ? word.lastIndexOf(part) : word.indexOf(part);
  return at < 0 ? [word, '', ''] : [word.slice(0, at), part, word.slice(at + part.length)];
}
