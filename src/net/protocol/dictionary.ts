/** A word's entry in the large dictionary. Any part may be missing. "<b>" marks what to show bold. */
export interface DictionaryEntry {
  /** JSON inside JSON: the list of `SoundChunk`, or "[]". */
  phonetics?: string;
  /** One symbol a text, between slashes. "/|/" ends the list. */
  symbol_split?: string[];
  symbol?: string;
  symbolus?: string;
  phonetic_us?: string;
  word_audio_uk_url?: string;
  word_audio_usa_url?: string;
  split_audio_url?: string;
  /** All meanings, each after its part of speech. */
  cn?: string;
  cigenzhuji?: { explain: string; prefix?: WordPart; stem?: WordPart; suffix?: WordPart };
  word_transform?: { pos: string; word: string }[];
  phrase?: { phrases: { items: { enLabel: string; meanCn: string }[] }[] };
  english_explan?: Record<string, { en: string; cn: string }[]>;
  derivative_tree?: Derivative[];
  wisdom?: { meanCnGroup: string; wordAffixInfoList: AffixWord[] }[];
  synonyms?: WordsByMeaning[];
  antonyms?: WordsByMeaning[];
  similar_words?: { word: string; character: string; meaningCn: string }[];
  transform?: unknown;
}

/** Letters that make one sound: where they stand in the word, counted from 0. */
export interface SoundChunk {
  sound: string;
  position: number[];
}

interface WordPart {
  detail: string;
  explain: string;
}

export interface Derivative {
  word: string;
  character: string;
  meanCn: string;
  level: number;
  prefixList?: string[];
  rootList?: string[];
  suffixList?: string[];
  child?: Derivative[];
}

export interface AffixWord {
  word: string;
  labelWord: string;
  wordRememberMethodHighlight?: string[];
  wordRememberMethodList?: string[];
  wordPrefixAffixList?: Affix[];
  wordRootAffixList?: Affix[];
  wordSuffixAffixList?: Affix[];
}

export interface Affix {
  affix: string;
  content: string;
}

export interface WordsByMeaning {
  cn: string;
  word: string[];
  /** What each of them means; empty where that isn't known. */
  meanings?: string[];
}
