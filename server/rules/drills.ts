import { wordBooks } from '../../content/words/books';
import { wordClasses } from '../../content/words/books/classes';
import type { Word } from '../../content/words/Word';
import type { TrainingMode } from '../../src/core/rules/trainingMode';
import type { WordSet } from './run';
import { keyOf, unitKey } from './shelf';

/** What is trained, under the number by which clients know it and the name by which it is kept. */
export interface DrillWords {
  id: number;
  key: string;
  name: string;
  words: Word[];
}

/** Classes have the numbers below those of books. */
const FIRST_OF_BOOKS = 1000;

/** Classes grow and move, so each is kept under its first word: "分类 cat". */
export const classes: DrillWords[] = wordClasses.map((each, i) => ({
  id: i + 1,
  key: `分类 ${each.entries[0].name}`,
  ...each,
}));

const ofBooks = new Map(
  wordBooks.map((book): [number, DrillWords[]] => [
    book.id,
    book.units.map((unit, i) => ({
      id: FIRST_OF_BOOKS * book.id + i,
      key: `${keyOf(book)} ${unitKey(book, i)}`,
      ...unit,
    })),
  ]),
);

export const unitsOfBook = (id: number) => ofBooks.get(id);

export const findDrill = (id: number) =>
  id < FIRST_OF_BOOKS ? classes[id - 1] : ofBooks.get(Math.floor(id / FIRST_OF_BOOKS))?.[id % FIRST_OF_BOOKS];

/** One drawing, and no text: that is seen best in little room. */
const showsOneThing = ({ picture }: Word) => picture.length === 1 && !picture[0][0].startsWith('"');

/** The word whose drawing stands for all. */
export const pictured = ({ words }: Pick<DrillWords, 'words'>): Word =>
  words.find(showsOneThing) ?? words.find(({ picture }) => picture.length) ?? words[0];

/** How a player has done in one of these trainings. */
export interface Drill {
  /** Games of spelling that were played to their end. */
  times: number;
  /** How many words were right the last time, by mode. */
  right: Partial<Record<TrainingMode, number>>;
  /** The shortest time of each mode that was passed; 0 for modes without a clock. */
  best: Partial<Record<TrainingMode, number>>;
  /** The fastest games for the rankings: each later one is slower than those before. */
  fastest: [time: number, at: number][];
}

export const newDrill = (): Drill => ({ times: 0, right: {}, best: {}, fastest: [] });

/** A game that is being played. */
export interface DrillSet extends WordSet {
  key: string;
  /** Milliseconds played before `startedAt`. */
  spent: number;
}

const MOST_FASTEST = 8;

/**
 * A game that is both slower and older than another one says nothing any more. Of too many games, the best of all and
 * the latest stay.
 */
export function withGame(fastest: Drill['fastest'], time: number, at: number): Drill['fastest'] {
  const kept: Drill['fastest'] = [...fastest.filter(([other]) => other < time), [time, at]];
  return kept.length > MOST_FASTEST ? kept.toSpliced(1, 1) : kept;
}
