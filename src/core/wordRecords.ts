/** Words as the server writes them: each list holds what its screens need, no more. */

/** What a word means. */
export interface Meant {
  Cn: string;
  /** Other meanings that are right, so they never stand among the wrong answers. */
  Also?: readonly string[];
}

export interface LightWord extends Meant {
  Word: string;
  /** British. */
  Symbol: string;
  SymbolUs?: string;
  /** Meanings that the word may be mixed up with. */
  options?: MeaningOption[];
}

/** One answer to pick in the meaning mode. */
export interface MeaningOption extends Meant {
  En: string;
}

interface Lesson extends Meant {
  Symbol: string;
  SymbolUs?: string;
  /** Parts by sound, joined by "·". */
  Phonic: string;
  Syllable: string;
  options?: MeaningOption[];
}

/** A word of an island's level. Its name is `word`, not `Word`. */
export interface LevelWord extends Lesson {
  word: string;
}

/** A word of a textbook unit. */
export interface UnitWordRecord extends Lesson {
  Word: string;
}

/** A word cut into chunks for the compose mode: `OptNum` of the options, picked in order, make the word. */
export interface WordChunks {
  Word: string;
  Opt1: string;
  Opt2: string;
  Opt3: string;
  Opt4: string;
  OptNum: number;
  Sentence?: string;
  SentenceCn?: string;
}

/** A word that means the same as another, or the opposite. */
export interface RelatedWord {
  Word: string;
  Cn: string;
  /** Which meaning of the other it shares or turns round. */
  Of?: string;
}

/** All that the word page shows at once. `Word` is empty for a word that the server does not know. */
export interface WordDetail extends LightWord {
  SymbolUs: string;
  Phonic: string;
  Sentences?: { En: string; Cn: string }[];
  /** JSON text: a list of part of speech `sp` and translation `tr`. */
  Speech?: string;
  /** Short uses of the word, such as "a cup of tea". */
  Phrases?: { En: string; Cn: string }[];
  Similars?: RelatedWord[];
  Opposites?: RelatedWord[];
  Variant?: unknown;
  /** A tip by which the word is remembered: what it sounds like, or how it is spelled or used. */
  Ancillary?: string;
  Structure?: Partial<Record<'Roots' | 'Prefixs' | 'Suffix', { Name: string }[]>>;
}
