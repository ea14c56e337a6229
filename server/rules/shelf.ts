import { isWholeStage, stages, type WordBook, wordBooks } from '../../content/words/books';
import type { Word } from '../../content/words/Word';
import { LevelType } from '../../src/core/rules/levelType';
import { lightsOf } from '../../src/core/rules/stars';
import { isUnitClosed, type WordMode } from '../../src/core/rules/wordMode';
import { firstNow } from './firstWords';
import type { WordSet } from './run';

/** The word books of a player, by their keys. */
export interface Shelf {
  /** In the order in which they were added. */
  own: string[];
  /** The book that is being learnt. */
  current?: string;
  /** The modes passed in each book, by the name of the unit. They stay when a book is taken off the shelf. */
  passes: Record<string, Record<string, WordMode[]>>;
}

/** A unit of a book that is worked through in one mode. */
export interface BookSet extends WordSet {
  book: string;
  unit: number;
  /** When its last answer came. */
  answeredAt?: number;
}

export const newShelf = (): Shelf => ({ own: [], passes: {} });

export const keyOf = ({ edition, grade }: Pick<WordBook, 'edition' | 'grade'>) => `${edition} ${grade}`;

const byKey = new Map(wordBooks.map((book) => [keyOf(book), book]));

/** What the search names where other requests name a stage. */
const ANY_STAGE = 'all';

export function findBook(type: string, edition: string, grade: string) {
  const book = byKey.get(keyOf({ edition, grade }));
  return book && (type === ANY_STAGE || type === book.type) ? book : undefined;
}

export const stageOf = (type: string) => stages.find(({ key }) => key === type);

/** Books that are gone from the catalogue stay away. */
export const booksOn = ({ own }: Shelf) => own.flatMap((key) => byKey.get(key) ?? []);

export const currentBook = ({ current = '' }: Pick<Shelf, 'current'>) => byKey.get(current);

/** Lessons grow and move, so a unit is kept under its first word. */
export const unitKey = ({ units }: WordBook, unit: number) => units[unit].entries[0].name;

const seriesOf = ({ edition, grade }: WordBook) => `${edition} ${isWholeStage(grade)}`;

/** Each word stands once in the grades of an edition, and once in the lists of whole stages. */
const places = new Map(
  wordBooks.flatMap((book) =>
    book.units.flatMap(({ entries, words }, unit) =>
      entries.map(({ name }) => [`${seriesOf(book)} ${name}`, { book, unit, words }] as const),
    ),
  ),
);

/** Where a word stands in the series of this book. */
export function placeOf(key: string, word: string) {
  const book = byKey.get(key);
  return book && places.get(`${seriesOf(book)} ${word}`);
}

/** Where a unit stands now that was kept under this book and word. */
export const placeNow = (key: string, word: string) => placeOf(key, firstNow(word));

/** The names under which it is kept now. */
export function unitNow(key: string, word: string): [book: string, unit: string] {
  const place = placeNow(key, word);
  return place ? [keyOf(place.book), unitKey(place.book, place.unit)] : [key, word];
}

export const passedIn = ({ passes }: Shelf, book: WordBook, unit: number): readonly WordMode[] =>
  passes[keyOf(book)]?.[unitKey(book, unit)] ?? [];

const MOST_STARS = 3;

/** A unit has no place for a fourth star. */
export const starsOf = (passed: readonly WordMode[]) => Math.min(lightsOf(passed), MOST_STARS);

/** Words of the units in which something was passed. */
const knownIn = (shelf: Shelf, book: WordBook) =>
  book.units.flatMap(({ words }, unit) => (passedIn(shelf, book, unit).length ? words : []));

export const sizeOf = ({ units }: WordBook) => units.reduce((sum, { words }) => sum + words.length, 0);

export function progressIn(shelf: Shelf, book: WordBook) {
  const { units } = book;
  return {
    Score: units.reduce((sum, _, unit) => sum + starsOf(passedIn(shelf, book, unit)), 0),
    TotalScore: MOST_STARS * units.length,
    StudyWordNum: knownIn(shelf, book).length,
    TotalWordNum: sizeOf(book),
    IsDone: units.every((_, unit) => isUnitClosed(passedIn(shelf, book, unit), LevelType.Ordinary)),
  };
}

/** All grades of an edition within a stage. */
const booksIn = (type: string, edition: string) =>
  wordBooks.filter((book) => book.type === type && book.edition === edition);

/** The lists of a series share words, which count once. */
export function seriesProgress(shelf: Shelf, type: string, edition: string) {
  const books = booksIn(type, edition);
  const count = (wordsOf: (book: WordBook) => Word[]) => new Set(books.flatMap(wordsOf)).size;
  return {
    StudyNum: count((book) => knownIn(shelf, book)),
    TotalNum: count(({ units }) => units.flatMap(({ words }) => words)),
  };
}
