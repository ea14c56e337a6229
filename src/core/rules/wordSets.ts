import type { LevelWord } from '../wordRecords';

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
 * The words of an island's unit as the screen of each mode takes them. `score` tells how many of the modes 0, 1 and 2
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
  dictation: (words: readonly LevelWord[]) => ({
    word: words.map(({ word }) => word).join('|'),
    wordCn: words.map(({ Cn }) => Cn).join('|'),
    lastIndex: 0,
    errorCount: 0,
  }),
};
