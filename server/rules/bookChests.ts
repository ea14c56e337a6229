import { isWholeStage, type WordBook, wordBooks } from '../../content/words/books';
import type { BookAwardStatus } from '../../src/net/protocol/bookRecords';
import { booksOn, keyOf, placeNow, progressIn, type Shelf, sizeOf } from './shelf';

/**
 * The chests that were opened, as shares of the words in percent, by the key of the book and how many words it had:
 * books are bound anew when lessons grow.
 */
export type BookChests = Record<string, number[]>;

export const [CLOSED, REACHED, OPENED] = [0, 1, 2] as const;

/** A chest for each tenth of the words. */
const SHARES = Array.from({ length: 10 }, (_, i) => 10 * (i + 1));

const reached = (known: number, all: number) => SHARES.filter((share) => 100 * known >= share * all);

export const chestKey = (book: WordBook) => `${keyOf(book)} ${sizeOf(book)}`;

/** The way through a book, with its chests. */
export function trackOf(book: WordBook, shelf: Shelf, chests: BookChests): BookAwardStatus {
  const { StudyWordNum: StudyNum, TotalWordNum: TotalNum } = progressIn(shelf, book);
  const opened = chests[chestKey(book)] ?? [];
  const open = reached(StudyNum, TotalNum);
  const stateOf = (share: number) =>
    opened.includes(share) ? OPENED : open.includes(share) ? REACHED : CLOSED;
  return { StudyNum, TotalNum, AwardList: SHARES.map((Num) => ({ Num, RecFlag: stateOf(Num) })) };
}

/** The book whose chest of this share waits to be opened: the one that is learnt, or else another one of its series. */
export function waitingIn(learnt: WordBook, shelf: Shelf, chests: BookChests, share: number) {
  const series = booksOn(shelf).filter(
    ({ type, edition }) => type === learnt.type && edition === learnt.edition,
  );
  return [learnt, ...series].find((book) =>
    trackOf(book, shelf, chests).AwardList.some(({ Num, RecFlag }) => Num === share && RecFlag === REACHED),
  );
}

/** The way through the book that is learnt. No chest is out of sight that was reached in another one of the series. */
export function trackShown(learnt: WordBook, shelf: Shelf, chests: BookChests): BookAwardStatus {
  const { AwardList, ...track } = trackOf(learnt, shelf, chests);
  const shown = AwardList.map((chest) =>
    waitingIn(learnt, shelf, chests, chest.Num) ? { ...chest, RecFlag: REACHED } : chest,
  );
  return { ...track, AwardList: shown };
}

/** How many words each book had, by its id, when chests were kept without that number. */
const SIZES = [
  ...[48, 48, 52, 59, 60, 59, 56, 54, 56, 60, 55, 58, 665, 49, 51, 51, 53, 53, 54, 59, 55, 55, 61, 61, 63],
  ...[133, 120, 130, 134, 118, 137, 772, 128, 124, 131, 126, 125, 138],
  ...[358, 336, 342, 350, 357, 353, 2096, 352, 343, 354, 350, 343, 354],
];
const sizesBefore = new Map(wordBooks.map((book) => [keyOf(book), SIZES[book.id - 1]]));

/**
 * The books that chests were for, and how many words these had. Once, a whole series shared its chests; the list of a
 * stage has the words of all grades again.
 */
function boundBefore(key: string): { books: string[]; size: number }[] {
  const [, name, size] = /^(.+) (\d+)$/.exec(key) ?? [];
  if (name) return [{ books: [name], size: Number(size) }];
  const inSeries = wordBooks.filter(({ type, edition }) => `${type} ${edition}` === key);
  const grades = inSeries.filter(({ grade }) => !isWholeStage(grade)).map(keyOf);
  const lists = inSeries.filter(({ grade }) => isWholeStage(grade)).map(keyOf);
  return (inSeries.length ? [grades, lists] : [[key]]).map((books) => ({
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
      let left = (opened.length / SHARES.length) * size;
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
