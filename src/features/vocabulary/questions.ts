import { choicesFor } from '../../core/rules/choices';
import { vocabularyTest } from '../../core/tables/vocabularyTest';
import { shuffle } from '../../engine/random';

export const { questions: ASKED, options: OPTIONS } = vocabularyTest;

export interface TestWord {
  word: string;
  meaning: string;
}

/** The words of a test as the server lists them: the same index is the same word. */
interface Listed {
  Word?: readonly string[];
  Cn?: readonly string[];
}

/** The questions of a test; none where the list is too short for one. */
export function askedWords({ Word = [], Cn = [] }: Listed): TestWord[] | undefined {
  const words = Word.map((word, i) => ({ word, meaning: Cn[i] }));
  const meanings = new Set(Cn);
  const isFit = Word.length === Cn.length && words.length >= ASKED && meanings.size >= OPTIONS;
  return isFit ? shuffle(words).slice(0, ASKED) : undefined;
}

/** The asked word and others that mean something else, in any order. */
export function optionsFor(asked: TestWord, { Word = [], Cn = [] }: Listed): TestWord[] {
  const others = shuffle(Word.map((word, i) => ({ word, meaning: Cn[i] })));
  return shuffle(choicesFor(asked, others, OPTIONS, ({ meaning }) => meaning));
}
