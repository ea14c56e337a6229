import { isWholeStage, type WordBook, wordBooks } from '../../content/words/books';
import type { Word } from '../../content/words/Word';
import { LevelType } from '../../src/core/rules/levelType';
import { lightsOf } from '../../src/core/rules/stars';
import { isUnitClosed, type WordMode } from '../../src/core/rules/wordMode';
import type { Player } from '../player/Player';
import { namesIn, type Passes, pass, passedOf } from './passes';
import type { WordSet } from './run';

/** The word books of a player, by their keys. */
export interface Shelf {
  /** In the order in which they were added. */
  own: readonly string[];
  /** Put away, though something was learnt there. */
  away?: readonly string[];
  /** The book that is being learnt. */
  current?: string;
  /** What was passed in each series. It stays when a book is taken off the shelf. */
  passes: Readonly<Record<string, Passes>>;
}

/** A unit of a book that is worked through in one mode. */
export interface BookSet extends WordSet {
  series: string;
  /** When its last answer came. */
  answeredAt?: number;
}

type Reader = Pick<Player, 'shelf' | 'bookSets'>;

export const newShelf = (): Shelf => ({ own: [], passes: {} });

export const keyOf = ({ edition, grade }: Pick<WordBook, 'edition' | 'grade'>) => `${edition} ${grade}`;

const byKey = new Map(wordBooks.map((book) => [keyOf(book), book]));

/** What the search names where other requests name a stage. */
const ANY_STAGE = 'all';

export function findBook(type: string, edition: string, grade: string) {
  const book = byKey.get(keyOf({ edition, grade }));
  return book && (type === ANY_STAGE || type === book.type) ? book : undefined;
}

/** Those that were added, and those to which units have moved since they were learnt or begun. */
export function booksOn({ shelf, bookSets }: Reader) {
  const { own, away = [] } = shelf;
  const begun = bookSets.filter(({ answers }) => answers.length);
  const homes = begun.map(({ series, words }) => places.get(`${series} ${words[0]}`)?.book);
  const hasCome = (book: WordBook) =>
    ![...own, ...away].includes(keyOf(book)) && (homes.includes(book) || learntIn(shelf, book).length);
  // Books that are gone from the catalogue can't be shown.
  return [...own.flatMap((key) => byKey.get(key) ?? []), ...wordBooks.filter(hasCome)];
}

/** Gives whether it wasn't there. One that only stood there for a unit that was begun stays from now on. */
export function addBook(player: Reader, book: WordBook) {
  const isNew = !booksOn(player).includes(book);
  player.shelf.own = [...new Set(player.shelf.own).add(keyOf(book))];
  return isNew;
}

export function putAway(shelf: Shelf, book: WordBook) {
  const key = keyOf(book);
  shelf.own = shelf.own.filter((own) => own !== key);
  shelf.away = [...new Set(shelf.away).add(key)];
  if (shelf.current === key) shelf.current = undefined;
}

export const currentBook = ({ current = '' }: Pick<Shelf, 'current'>) => byKey.get(current);

/**
 * Books are bound anew when lessons change, and units move from one to the next. So what was passed belongs to all grades of
 * an edition, in which each word stands once, or to the lists of whole stages.
 */
export const seriesOf = ({ edition, grade }: WordBook) =>
  isWholeStage(grade) ? `${edition}总词表` : edition;

const places = new Map(
  wordBooks.flatMap((book) =>
    book.units.flatMap((each, unit) =>
      namesIn(each).map((name) => [`${seriesOf(book)} ${name}`, { book, unit }] as const),
    ),
  ),
);

/** Where a word stands in the series of this book. */
export const placeOf = (book: WordBook, word: string) => places.get(`${seriesOf(book)} ${word}`);

export function passedIn({ passes }: Shelf, book: WordBook, unit: number) {
  const own = passes[seriesOf(book)];
  // There are thousands of units, and most players have begun none of a series.
  return own ? passedOf(own, namesIn(book.units[unit])) : [];
}

export function passIn(shelf: Shelf, book: WordBook, unit: number, mode: WordMode) {
  const series = seriesOf(book);
  const passes = { ...shelf.passes[series] };
  pass(passes, namesIn(book.units[unit]), mode);
  shelf.passes = { ...shelf.passes, [series]: passes };
}

const MOST_STARS = 3;

/** A unit has no place for a fourth star. */
export const starsOf = (passed: readonly WordMode[]) => Math.min(lightsOf(passed), MOST_STARS);

/** Words of the units in which something was passed. */
const learntIn = (shelf: Shelf, book: WordBook) =>
  book.units.flatMap(({ words }, unit) => (passedIn(shelf, book, unit).length ? words : []));

export const sizeOf = ({ units }: WordBook) => units.reduce((sum, { words }) => sum + words.length, 0);

export function progressIn(shelf: Shelf, book: WordBook) {
  const { units } = book;
  return {
    Score: units.reduce((sum, _, unit) => sum + starsOf(passedIn(shelf, book, unit)), 0),
    TotalScore: MOST_STARS * units.length,
    StudyWordNum: learntIn(shelf, book).length,
    TotalWordNum: sizeOf(book),
    IsDone: units.every((_, unit) => isUnitClosed(passedIn(shelf, book, unit), LevelType.Ordinary)),
  };
}

/** All grades of an edition within a stage. */
export const booksIn = (type: string, edition: string) =>
  wordBooks.filter((book) => book.type === type && book.edition === edition);

/** The lists of a series share words, which count once. */
export function seriesProgress(shelf: Shelf, type: string, edition: string) {
  const books = booksIn(type, edition);
  const count = (wordsOf: (book: WordBook) => Word[]) => new Set(books.flatMap(wordsOf)).size;
  return {
    StudyNum: count((book) => learntIn(shelf, book)),
    TotalNum: count(({ units }) => units.flatMap(({ words }) => words)),
  };
}
