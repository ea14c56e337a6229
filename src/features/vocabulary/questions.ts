import { choicesFor, meaningsOf } from '../../core/rules/choices';
import { vocabularyTest } from '../../core/tables/vocabularyTest';
import type { Meant } from '../../core/wordRecords';
import { shuffle } from '../../engine/random';

export const { questions: ASKED, options: OPTIONS } = vocabularyTest;

export interface TestWord extends Meant {
  word: string;
}

/** The words of a test as the server lists them: the same index is the same word. */
interface Listed {
  Word?: readonly string[];
  Cn?: readonly string[];
  Also?: readonly Meant['Also'][];
}

const wordsIn = ({ Word = [], Cn = [], Also = [] }: Listed): TestWord[] =>
  Word.map((word, i) => ({ word, Cn: Cn[i], Also: Also[i] }));

/** The questions of a test; none where the list is too short for one. */
export function askedWords(list: Listed): TestWord[] | undefined {
  const words = wordsIn(list);
  const meanings = new Set(list.Cn);
  const isFit = words.length === list.Cn?.length && words.length >= ASKED && meanings.size >= OPTIONS;
  return isFit ? shuffle(words).slice(0, ASKED) : undefined;
}

/** The asked word and others that mean something else, in any order. */
export const optionsFor = (asked: TestWord, list: Listed): TestWord[] =>
  shuffle(choicesFor([asked], shuffle(wordsIn(list)), OPTIONS, meaningsOf));
