import { WordList } from '../wordList';

/** How screens are told where words come from: a number above 0 and below 11 is an island. */
export const SOURCE_CODE = {
  errorBook: 0,
  review: -1,
  collection: -2,
  classified: 99,
  /** Words that a review tool has put together; the level tells from which `WordList`. */
  reviewSet: 666,
  textbook: 999,
} as const;

/** A unit of a textbook, and how far the player is in it in one word mode. */
export interface TextbookUnit {
  TypeName: string;
  BookName: string;
  Grade: string;
  Unit: string;
  GameMode: number;
  /** The word to go on with. */
  Idx?: number;
  /** The words answered right, joined by commas. */
  RightWords?: string;
}

type Kind =
  | { kind: 'unit'; unit: number }
  /** A whole level of the classic map, whose words the exercise fetches itself. */
  | { kind: 'level' }
  | { kind: 'textbook'; unitData: TextbookUnit }
  | { kind: 'classified' | 'review' | 'errorBook' | 'collection' };

/**
 * Where the words of an exercise come from: that decides who hears of the answers, and how it ends. `code` is the
 * island, or one of the codes above; `level` may also be a classified list, or -1.
 */
export type WordSource = { code: number; level: number } & Kind;

export type SourceKind = WordSource['kind'];

type ListKind = 'classified' | 'review' | 'errorBook' | 'collection';

const KINDS: Record<number, ListKind | undefined> = {
  [SOURCE_CODE.errorBook]: 'errorBook',
  [SOURCE_CODE.review]: 'review',
  [SOURCE_CODE.collection]: 'collection',
  [SOURCE_CODE.classified]: 'classified',
};

/** Answers to words from the other lists go nowhere: these words are played as the collection is. */
export function kindOf(list: WordList | -1) {
  if (list === WordList.Mistakes) return 'errorBook';
  return list === WordList.Review || list === -1 ? 'review' : 'collection';
}

/** What a screen's arguments mean. Without words the number is always an island. */
export function sourceOf(
  code: number,
  level: number,
  words?: { unitData?: TextbookUnit } | readonly unknown[] | null,
  unit = -1,
): WordSource {
  const place = { code, level };
  if (!words) return { ...place, kind: 'level' };
  const unitData = 'unitData' in words ? words.unitData : undefined;
  if (code === SOURCE_CODE.textbook && unitData) return { ...place, kind: 'textbook', unitData };
  const kind = code === SOURCE_CODE.reviewSet ? kindOf(level) : KINDS[code];
  if (kind) return { ...place, kind };
  return unit > 0 ? { ...place, kind: 'unit', unit } : { ...place, kind: 'level' };
}

/** How an exercise begins: with the first word, or where the player left it. */
export interface Start {
  index: number;
  wrong: number;
  /** Hit points that are gone already; as many as words, where nothing is said. */
  right?: number;
}

/** A unit that was answered to its end starts over. */
export function startOf(
  { Idx = 0, RightWords = '' }: Pick<TextbookUnit, 'Idx' | 'RightWords'>,
  wordCount: number,
): Start {
  if (Idx >= wordCount) return { index: 0, wrong: 0 };
  const right = RightWords ? RightWords.split(',').length : 0;
  return { index: Idx, wrong: Math.max(Idx - right, 0) };
}
