import type { LevelWord } from '../wordRecords';
import type { Start } from './wordPlay/sources';

/** Parallel lists: the same index is the same word. */
export interface WordLists {
  Words: string[];
  WordsCn: string[];
  /** British ones. */
  Symbols: string[];
  SymbolsUs?: (string | undefined)[];
}

const lists = (words: readonly LevelWord[]): WordLists => ({
  Words: words.map(({ word }) => word),
  WordsCn: words.map(({ Cn }) => Cn),
  Symbols: words.map((each) => each.Symbol),
  SymbolsUs: words.map(({ SymbolUs }) => SymbolUs),
});

/**
 * The words of a unit as the screen of each mode takes them. `score` tells how many of the modes 0, 1 and 2
 * the unit has passed; results show it as stars.
 */
export const wordSets = {
  study: (words: readonly LevelWord[], score: number) => ({
    ...lists(words),
    Phonics: words.map(({ Phonic }) => Phonic),
    score,
  }),

  meaning: (words: readonly LevelWord[], score: number) => ({
    ...lists(words),
    options: words.map(({ options = [] }) => options),
    score,
  }),

  copy: (words: readonly LevelWord[], score: number) => ({
    score,
    wordData: {
      ...lists(words),
      Syllable: words.map(({ Syllable }) => Syllable),
      Phonic: words.map(({ Phonic }) => Phonic),
    },
  }),

  compose: (words: readonly LevelWord[], score: number) => ({ score, wordData: lists(words) }),

  reading: (words: readonly LevelWord[]) => ({ wordData: lists(words) }),

  /** One text each, joined by "|", and where to go on. */
  dictation: (words: readonly LevelWord[], { index, wrong }: Start = { index: 0, wrong: 0 }) => ({
    word: words.map(({ word }) => word).join('|'),
    wordCn: words.map(({ Cn }) => Cn).join('|'),
    lastIndex: index,
    errorCount: wrong,
  }),
};
