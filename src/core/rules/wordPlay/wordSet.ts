import type { LightWord, MeaningOption, Meant } from '../../wordRecords';
import type { WordLists } from '../wordSets';
import type { TextbookUnit } from './sources';

/** The words of a meaning game as islands, textbooks and classified lists give them. */
export interface MeaningWords extends Omit<WordLists, 'Symbols'> {
  Symbols?: string[];
  /** For each word, what may be offered beside its meaning. */
  options?: (MeaningOption[] | undefined)[];
  /** How many stars the unit has. */
  score?: number;
  unitData?: TextbookUnit;
}

/** The same for the games in which words are written. */
export interface WritingWords {
  wordData: WordLists;
  /** How many stars the unit has. */
  score?: number;
  unitData?: TextbookUnit;
}

/** One word to learn. */
export interface StudyWord {
  word: string;
  /** The word itself where nobody has given it a meaning. */
  meaning: string;
  /** Other meanings that are right. */
  also?: Meant['Also'];
  /** Between slashes, or empty. */
  symbol: string;
  /** The American one, where it is known. */
  symbolUs?: string;
  /** Meanings that the word may be mixed up with. */
  near?: readonly MeaningOption[];
}

/** Players see symbols between slashes; the server gives them in brackets. */
export const slashed = (symbol = '') => symbol.replace(/[[\]]/g, '/');

/** The symbol in the accent in which the word is spoken. */
export const spokenSymbol = ({ symbol, symbolUs }: Partial<StudyWord>, useUS: boolean) =>
  slashed((useUS && symbolUs) || symbol);

/** Review tools give their words as a list of records instead. */
export const studyWords = (set: MeaningWords | readonly LightWord[]): StudyWord[] =>
  'Words' in set
    ? set.Words.map((word, i) => ({
        word,
        meaning: set.WordsCn[i] || word,
        also: set.WordsAlso?.[i],
        symbol: slashed(set.Symbols?.[i]),
        symbolUs: slashed(set.SymbolsUs?.[i]),
      }))
    : set.map(({ Word, Cn, Also: also, Symbol: symbol, SymbolUs, options: near }) => ({
        word: Word,
        meaning: Cn || Word,
        also,
        symbol: slashed(symbol),
        symbolUs: slashed(SymbolUs),
        near,
      }));
