import { type WordBook, wordBooks } from '../../content/words/books';
import type { BookAwardStatus } from '../../src/net/protocol/bookRecords';
import { markOf } from './markOf';
import { booksOn, keyOf, progressIn, type Shelf } from './shelf';

/**
 * The chests that were opened, as shares of the words in percent, by the key of the book, how many words it had, and a
 * mark of these words: books are bound anew when lessons grow.
 */
export type BookChests = Record<string, number[]>;

export const [CLOSED, REACHED, OPENED] = [0, 1, 2] as const;

/** A chest for each tenth of the words. */
export const SHARES = Array.from({ length: 10 }, (_, i) => 10 * (i + 1));

export const reached = (known: number, all: number) => SHARES.filter((share) => 100 * known >= share * all);

const namesIn = ({ units }: WordBook) => units.flatMap(({ entries }) => entries.map(({ name }) => name));

const keys = new Map(
  wordBooks.map((book) => {
    const names = namesIn(book).sort();
    return [book, `${keyOf(book)} ${names.length} ${markOf(names)}`];
  }),
);

export const chestKey = (book: WordBook) => keys.get(book) as string;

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
