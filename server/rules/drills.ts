import type { Unit } from '../../content/words';
import { wordBooks } from '../../content/words/books';
import { wordClasses } from '../../content/words/books/classes';
import type { Word } from '../../content/words/Word';
import type { TrainingMode } from '../../src/core/rules/trainingMode';
import { nameIn, namesIn } from './passes';
import type { WordSet } from './run';
import { seriesOf } from './shelf';

/** What is trained, under the number by which clients know it. */
export interface DrillWords extends Pick<Unit, 'entries' | 'words'> {
  id: number;
  /** That of its book, or "分类" for a class. */
  series: string;
  name: string;
  /** What a player's results may be kept under, one for each word, as in "分类 cat". */
  keys: string[];
}

const drillWith = (id: number, series: string, unit: Pick<DrillWords, 'name' | 'entries' | 'words'>) => ({
  id,
  series,
  ...unit,
  keys: namesIn(unit).map((name) => `${series} ${name}`),
});

/** Classes have the numbers below those of books. */
const FIRST_OF_BOOKS = 1000;

export const classes: DrillWords[] = wordClasses.map((each, i) => drillWith(i + 1, '分类', each));

const ofBooks = new Map(
  wordBooks.map((book): [number, DrillWords[]] => [
    book.id,
    book.units.map((unit, i) => drillWith(FIRST_OF_BOOKS * book.id + i, seriesOf(book), unit)),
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
  readonly times: number;
  /** How many words were right the last time, by mode. */
  readonly right: Readonly<Partial<Record<TrainingMode, number>>>;
  /** The shortest time of each mode that was passed; 0 for modes without a clock. */
  readonly best: Readonly<Partial<Record<TrainingMode, number>>>;
  /** The fastest games for the rankings: each later one is slower than those before. */
  readonly fastest: [time: number, at: number][];
}

export const newDrill = (): Drill => ({ times: 0, right: {}, best: {}, fastest: [] });

/** By one of the keys of what was trained. */
export type Drills = Record<string, Drill>;

export const drillName = (drills: Drills, drill: DrillWords) => nameIn(drills, drill.keys);

export const drillOf = (drills: Drills, drill: DrillWords) => drills[drillName(drills, drill)] ?? newDrill();

/** A game that is being played. */
export interface DrillSet extends WordSet {
  series: string;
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
