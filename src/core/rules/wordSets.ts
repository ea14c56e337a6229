import type { LevelWord, MeaningOption } from '../wordRecords';

/** How many of the modes 0, 1 and 2 the unit has passed; results show it as stars. */
type Score = number;

/** The words of a set in parallel lists: the same index is the same word. */
export interface WordLists {
  Words: string[];
  WordsCn: string[];
  Symbols: string[];
}

export interface StudySet extends WordLists {
  Phonics: string[];
  score: Score;
}

export interface MeaningSet extends WordLists {
  options: MeaningOption[][];
  score: Score;
}

export interface CopySet {
  wordData: WordLists & { Syllable: string[]; Phonic: string[] };
  score: Score;
}

export interface ComposeSet {
  wordData: WordLists;
  score: Score;
}

export interface ReadingSet {
  wordData: WordLists;
}

/** Dictation takes its words and meanings as one text each, joined by "|", and where to go on. */
export interface DictationSet {
  word: string;
  wordCn: string;
  lastIndex: number;
  errorCount: number;
}

const lists = (words: readonly LevelWord[]): WordLists => ({
  Words: words.map(({ word }) => word),
  WordsCn: words.map(({ Cn }) => Cn),
  Symbols: words.map((word) => word.Symbol),
});

/** The words of a unit as the screen of each mode takes them. */
export const wordSets = {
  study: (words: readonly LevelWord[], score: Score): StudySet => ({
    ...lists(words),
    Phonics: words.map(({ Phonic }) => Phonic),
    score,
  }),

  meaning: (words: readonly LevelWord[], score: Score): MeaningSet => ({
    ...lists(words),
    options: words.map(({ options = [] }) => options),
    score,
  }),

  copy: (words: readonly LevelWord[], score: Score): CopySet => ({
    score,
    wordData: {
      ...lists(words),
      Syllable: words.map(({ Syllable }) => Syllable),
      Phonic: words.map(({ Phonic }) => Phonic),
    },
  }),

  compose: (words: readonly LevelWord[], score: Score): ComposeSet => ({ score, wordData: lists(words) }),

  reading: (words: readonly LevelWord[]): ReadingSet => ({ wordData: lists(words) }),

  dictation: (words: readonly LevelWord[]): DictationSet => ({
    word: words.map(({ word }) => word).join('|'),
    wordCn: words.map(({ Cn }) => Cn).join('|'),
    lastIndex: 0,
    errorCount: 0,
  }),
};
