import type { LightWord, MeaningOption } from '../../wordRecords';
import type { TextbookUnit } from './sources';

/** The words of an exercise as islands, textbooks and classified lists give them: index i of each list is one word. */
export interface WordLists {
  Words: string[];
  WordsCn: string[];
  Symbols?: string[];
  /** For each word, what may be offered beside its meaning. */
  options?: (MeaningOption[] | undefined)[];
  /** How many stars the unit has. */
  score?: number;
  unitData?: TextbookUnit;
}

/** One word to learn. */
export interface StudyWord {
  word: string;
  /** The word itself where nobody has given it a meaning. */
  meaning: string;
  /** Between slashes, or empty. */
  symbol: string;
}

const slashed = (symbol = '') => symbol.replace(/[[\]]/g, '/');

/** Review tools give their words as a list of records instead. */
export const studyWords = (set: WordLists | readonly LightWord[]): StudyWord[] =>
  'Words' in set
    ? set.Words.map((word, i) => ({
        word,
        meaning: set.WordsCn[i] || word,
        symbol: slashed(set.Symbols?.[i]),
      }))
    : set.map((one) => ({ word: one.Word, meaning: one.Cn || one.Word, symbol: slashed(one.Symbol) }));
