import { themeNames } from '../../src/core/tables/wordThemes';
import type { Piece } from '../art/things';

export type Group = keyof typeof themeNames;

export const groups = Object.keys(themeNames) as Group[];

export const partsOfSpeech = [
  'n.',
  'v.',
  'adj.',
  'adv.',
  'prep.',
  'pron.',
  'num.',
  'int.',
  'conj.',
  'art.',
  'aux.',
];

/** Letters of a word that make one sound together. */
export interface Sound {
  /** As a child reads them: "sh", or "a_e" for a split vowel. */
  letters: string;
  /** Their places in the word from 0, blanks counted. */
  at: number[];
  /** British and American symbol; both empty for silent letters. */
  uk: string;
  us: string;
  /** The stressed syllable begins here. */
  stressed: boolean;
  /** Only where Americans stress another syllable: "café". */
  stressedInUs: boolean;
}

export interface Sentence {
  en: string;
  cn: string;
}

/** A meaning with its part of speech. */
export interface Sense {
  pos: string;
  cn: string;
}

/** What the word page can tell beyond meaning, sound and sentence. */
export interface Extras {
  /** Further meanings that school teaches; exercises ask the first one. */
  also?: Sense[];
  /** Name of the form -> the form: 复数 -> "mice". */
  forms?: Record<string, string>;
  phrases?: Sentence[];
  /** What the word means, in easy English. */
  meaning?: Sentence;
  like?: string[];
  opposite?: string[];
  /** What words of these two lists mean here, where that isn't what they mean first: "old" -> 老的, beside "young". */
  told?: Map<string, string>;
  /** Words that look alike and are easily mixed up. */
  lookalike?: string[];
  /** A tip by which the word is remembered: what it sounds like, or how it is spelled or used. */
  aid?: string;
  /** What the word is made of, each part with its meaning: foot（脚）+ ball（球）. */
  root?: string;
  /** The sentence in which the parts of a phrase stand apart: "Pick it up, please." */
  apart?: Sentence;
}

export interface Word {
  word: string;
  pos: string;
  cn: string;
  /** Transcriptions without brackets. */
  uk: string;
  us: string;
  /** Spelling parts; a short word is one part. */
  parts: string[];
  sounds: Sound[];
  /** The 2 to 4 pieces that compose mode cuts it into. */
  chunks: string[];
  say: Sentence[];
  /** What the picture of the word is put together from; nothing where no picture says the word. */
  picture: Piece[];
  group: Group;
  stage: 1 | 2 | 3;
  more: Extras;
}

/** All that a word means, first what exercises ask. */
export const sensesOf = (word: Word): Sense[] => [word, ...(word.more.also ?? [])];

/** One by one: 短的；矮的 are two. */
export const meaningsIn = (senses: Sense[]): string[] => senses.flatMap(({ cn }) => cn.split('；'));

/** All sentences and phrases that are told of a word. */
export const linesOf = ({ say, more }: Word): Sentence[] =>
  [...say, ...(more.phrases ?? []), more.meaning, more.apart].filter((each) => each !== undefined);
