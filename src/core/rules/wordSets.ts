import type { LevelWord, LightWord, Meant, UnitWordRecord } from '../wordRecords';
import type { Start } from './wordPlay/sources';

/** Parallel lists: the same index is the same word. */
export interface WordLists {
  Words: string[];
  WordsCn: string[];
  /** Other meanings that are right. */
  WordsAlso?: Meant['Also'][];
  /** British ones. */
  Symbols: string[];
  SymbolsUs?: (string | undefined)[];
}

export type TaughtWord = LevelWord | UnitWordRecord;
type AnyWord = TaughtWord | LightWord;

/** Words of levels are named `word`, all others `Word`. */
const textOf = (each: AnyWord) => ('word' in each ? each.word : each.Word);

const lists = (words: readonly AnyWord[]): WordLists => ({
  Words: words.map(textOf),
  WordsCn: words.map(({ Cn }) => Cn),
  WordsAlso: words.map(({ Also }) => Also),
  Symbols: words.map((each) => each.Symbol),
  SymbolsUs: words.map(({ SymbolUs }) => SymbolUs),
});

const joined = (texts: string[]) => texts.map((text) => text.replaceAll('|', '/')).join('|');

/**
 * The words of a unit, or of a list, as the screen of each mode takes them. `score` tells how many of the modes 0, 1
 * and 2 the unit has passed; results show it as stars.
 */
export const wordSets = {
  study: (words: readonly TaughtWord[], score: number) => ({
    ...lists(words),
    Phonics: words.map(({ Phonic }) => Phonic),
    score,
  }),

  meaning: (words: readonly TaughtWord[], score: number) => ({
    ...lists(words),
    options: words.map(({ options = [] }) => options),
    score,
  }),

  copy: (words: readonly TaughtWord[], score: number) => ({
    score,
    wordData: {
      ...lists(words),
      Syllable: words.map(({ Syllable }) => Syllable),
      Phonic: words.map(({ Phonic }) => Phonic),
    },
  }),

  compose: (words: readonly AnyWord[], score?: number) => ({ score, wordData: lists(words) }),

  reading: (words: readonly AnyWord[]) => ({ wordData: lists(words) }),

  /** One text each, joined by "|", and where to go on. */
  dictation: (words: readonly AnyWord[], start?: Start) => ({
    word: joined(words.map(textOf)),
    wordCn: joined(words.map(({ Cn }) => Cn)),
    lastIndex: start?.index,
    errorCount: start?.wrong,
  }),
};
