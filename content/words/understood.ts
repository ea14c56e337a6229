import { basesOfIrregular, frequentWords, people } from './frequentWords';
import type { Entry } from './read';

/** Endings, and the letters that stood in their place: cities -> city, making -> make. */
const endings: [ending: RegExp, instead: string[]][] = [
  [/ies$/, ['y', 'ie']],
  [/ves$/, ['f', 'fe', 've']],
  [/es$/, ['', 'e']],
  [/s$/, ['']],
  [/i(ed|er|est|ly)$/, ['y']],
  [/(ed|ing|er|est|y)$/, ['', 'e']],
  [/([b-df-hj-np-tvz])\1(ed|ing|er|est|y)$/, ['$1']],
  [/ly$/, ['', 'le', 'l']],
];

/** The word itself, and words that it may be a form of. */
export function basesOf(word: string): string[] {
  const regular = endings.flatMap(([ending, instead]) =>
    ending.test(word) ? instead.map((end) => word.replace(ending, end)) : [],
  );
  return [word, ...(basesOfIrregular.get(word) ?? []), ...regular];
}

const contractions: [RegExp, string][] = [
  [/\bcan('t|not)\b/g, 'can not'],
  [/\bwon't\b/g, 'will not'],
  [/\bshan't\b/g, 'shall not'],
  [/\blet's\b/g, 'let us'],
  [/n't\b/g, ' not'],
  [/'(s|m|re|ve|ll|d)?(?![a-z])/g, ' '],
];

const wordsIn = (sentence: string): string[] =>
  contractions
    .reduce((text, [short, long]) => text.replace(short, long), sentence.toLowerCase())
    .match(/[a-z]+(?:'[a-z]+)?/g) ?? [];

/** So much of all words in sentences may be new. */
export const MOST_UNKNOWN = 0.1;

/** What a learner knows, growing unit by unit. */
export class Vocabulary {
  private readonly known = new Set([...frequentWords, ...people].map((word) => word.toLowerCase()));

  /** Of a phrase each word is learnt. */
  learn(text: string): void {
    for (const word of text.toLowerCase().split(/[ .-]/)) this.known.add(word);
    this.known.add(text.toLowerCase());
  }

  /** How many words a sentence has, and those that a learner can't know yet. */
  read(sentence: string): { count: number; unknown: string[] } {
    const found = wordsIn(sentence);
    return {
      count: found.length,
      unknown: found.filter((word) => !basesOf(word).some((base) => this.known.has(base))),
    };
  }
}

export interface Reading {
  /** Sentences with more than one unknown word. */
  hard: { entry: Entry; sentence: string; unknown: string[] }[];
  /** How much of all words is known, from 0 to 1, and the unknown ones. */
  share: number;
  unknown: string[];
}

/** Whether a learner who knows all units before can read the sentences of these. */
export function readThrough(units: Entry[][], vocabulary: Vocabulary): Reading {
  const hard: Reading['hard'] = [];
  const strange: string[] = [];
  let all = 0;
  for (const unit of units) {
    for (const { name } of unit) vocabulary.learn(name);
    for (const entry of unit) {
      const { say = [], more } = entry.word ?? {};
      for (const { en } of [...say, more?.apart].filter((each) => each !== undefined)) {
        const { count, unknown } = vocabulary.read(en);
        all += count;
        strange.push(...unknown);
        if (unknown.length > 1) hard.push({ entry, sentence: en, unknown });
      }
    }
  }
  return { hard, share: 1 - strange.length / Math.max(all, 1), unknown: strange };
}
