import { isWholeStage, type WordBook, wordBooks } from '../../content/words/books';
import { type BookChests, chestKey, reached, SHARES } from './bookChests';
import { keyOf, placeNow, type Shelf, sizeOf } from './shelf';

/** How many words the books of each series had when chests were kept without that number. */
const SIZES: Record<string, number[]> = {
  'primaryschool 词屿分级': [48, 48, 52, 59, 60, 59, 56, 54, 56, 60, 55, 58, 665],
  'primaryschool 词屿主题': [49, 51, 51, 53, 53, 54, 59, 55, 55, 61, 61, 63],
  'middleschool 词屿分级': [133, 120, 130, 134, 118, 137, 772],
  'middleschool 词屿主题': [128, 124, 131, 126, 125, 138],
  'highschool 词屿分级': [358, 336, 342, 350, 357, 353, 2096],
  'highschool 词屿主题': [352, 343, 354, 350, 343, 354],
};

const booksIn = (series: string) => wordBooks.filter(({ type, edition }) => `${type} ${edition}` === series);

const sizesBefore = new Map(
  Object.entries(SIZES).flatMap(([series, sizes]) =>
    booksIn(series).map((book, i) => [keyOf(book), sizes[i]] as const),
  ),
);

/**
 * The books that chests were for, and how many words these had. Once, a whole series shared its chests; the list of a
 * stage has the words of all grades again.
 */
function boundBefore(key: string): { books: string[]; size: number }[] {
  const [, name, size] = /^(\S+ \S+) (\d+)/.exec(key) ?? [];
  if (name) return [{ books: [name], size: Number(size) }];
  const series = booksIn(key);
  const grades = series.filter(({ grade }) => !isWholeStage(grade)).map(keyOf);
  const lists = series.filter(({ grade }) => isWholeStage(grade)).map(keyOf);
  return (series.length ? [grades, lists] : [[key]]).map((books) => ({
    books,
    size: books.reduce((sum, book) => sum + (sizesBefore.get(book) ?? 0), 0),
  }));
}

const current = new Set(wordBooks.map(chestKey));

/**
 * The chests of books as they are bound now: those are open whose words have paid before. `passes` as they were kept,
 * before they are brought up to date.
 */
export function chestsNow(kept: BookChests, passes: Shelf['passes']): BookChests {
  const chests = Object.fromEntries(Object.entries(kept).filter(([key]) => current.has(key)));
  const paid = new Map<WordBook, number>();
  for (const [key, opened] of Object.entries(kept)) {
    if (current.has(key)) continue;
    for (const { books, size } of boundBefore(key)) {
      // A book that has paid for all its words doesn't pay for those that its units have got since.
      let left = opened.length < SHARES.length ? (opened.length / SHARES.length) * size : Infinity;
      for (const name of books)
        for (const first of Object.keys(passes[name] ?? {})) {
          const place = placeNow(name, first);
          if (!place) continue;
          const paying = Math.min(place.words.length, left);
          left -= paying;
          paid.set(place.book, (paid.get(place.book) ?? 0) + paying);
        }
    }
  }
  for (const [book, words] of paid) {
    const key = chestKey(book);
    // To the nearest chest: a book that has grown by a word would else close its last one again.
    const nearly = words + sizeOf(book) / SHARES.length / 2;
    const opened = new Set([...(chests[key] ?? []), ...reached(nearly, sizeOf(book))]);
    if (opened.size) chests[key] = [...opened];
  }
  return chests;
}
