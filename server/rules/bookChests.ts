import { type WordBook, wordBooks } from '../../content/words/books';
import type { BookAwardStatus } from '../../src/net/protocol/bookRecords';
import { namesIn } from './passes';
import { booksIn, keyOf, passedIn, progressIn, type Shelf, seriesOf } from './shelf';

/**
 * The opened chests of each book, by their shares of the words in percent, with the words that have paid for them, as in
 * "cat|hat|dog". Books are bound anew when lessons change, and no word pays a second time in its series.
 */
export type BookChests = Record<string, Record<number, string>>;

export const [CLOSED, REACHED, OPENED] = [0, 1, 2] as const;

/** A chest for each tenth of the words. */
export const SHARES = Array.from({ length: 10 }, (_, i) => 10 * (i + 1));

const seriesNow = new Map(wordBooks.map((book) => [keyOf(book), seriesOf(book)]));

/** Where the chests of a book stand: as many are open as its words have paid for. */
function standing(book: WordBook, shelf: Shelf, chests: BookChests) {
  const names = book.units.flatMap(namesIn);
  const known = book.units.flatMap((unit, i) => (passedIn(shelf, book, i).length ? namesIn(unit) : []));
  const inSeries = Object.entries(chests).filter(([key]) => seriesNow.get(key) === seriesOf(book));
  const paid = new Set(inSeries.flatMap(([, opened]) => Object.values(opened).join('|').split('|')));
  const paying = names.filter((name) => paid.has(name)).length;
  const isReached = (share: number) => 100 * known.length >= share * names.length;
  const count = Math.round((SHARES.length * paying) / names.length);
  const opened = Object.keys(chests[keyOf(book)] ?? {}).map(Number);
  return {
    isReached,
    open: [...new Set([...opened.filter(isReached), ...SHARES])].slice(0, count),
    /** The words that pay for the next one. */
    next: known
      .filter((name) => !paid.has(name))
      .slice(0, Math.max(Math.round(((count + 1) * names.length) / SHARES.length) - paying, 1)),
  };
}

export function openChest(book: WordBook, shelf: Shelf, chests: BookChests, share: number) {
  const { next } = standing(book, shelf, chests);
  const opened = chests[keyOf(book)] ?? {};
  // One that was open before books were bound anew has words already.
  chests[keyOf(book)] = { ...opened, [share]: [opened[share] ?? [], next].flat().join('|') };
}

/** The way through a book, with its chests. */
export function trackOf(book: WordBook, shelf: Shelf, chests: BookChests): BookAwardStatus {
  const { StudyWordNum: StudyNum, TotalWordNum: TotalNum } = progressIn(shelf, book);
  const { open, isReached } = standing(book, shelf, chests);
  const stateOf = (share: number) => (open.includes(share) ? OPENED : isReached(share) ? REACHED : CLOSED);
  return { StudyNum, TotalNum, AwardList: SHARES.map((Num) => ({ Num, RecFlag: stateOf(Num) })) };
}

/** The ways through all books of the series, that which is learnt first. */
const tracksIn = (learnt: WordBook, shelf: Shelf, chests: BookChests) =>
  [learnt, ...booksIn(learnt.type, learnt.edition).filter((book) => book !== learnt)].map((book) => ({
    book,
    ...trackOf(book, shelf, chests),
  }));

const waitsIn =
  (share: number) =>
  ({ AwardList }: BookAwardStatus) =>
    AwardList.some(({ Num, RecFlag }) => Num === share && RecFlag === REACHED);

/** The book whose chest of this share waits to be opened: the one that is learnt, or else another one of its series. */
export const waitingIn = (learnt: WordBook, shelf: Shelf, chests: BookChests, share: number) =>
  tracksIn(learnt, shelf, chests).find(waitsIn(share))?.book;

/** The way through the book that is learnt. No chest is out of sight that was reached in another one of the series. */
export function trackShown(learnt: WordBook, shelf: Shelf, chests: BookChests): BookAwardStatus {
  const tracks = tracksIn(learnt, shelf, chests);
  const [{ StudyNum, TotalNum, AwardList }] = tracks;
  const shown = AwardList.map((chest) =>
    tracks.some(waitsIn(chest.Num)) ? { ...chest, RecFlag: REACHED } : chest,
  );
  return { StudyNum, TotalNum, AwardList: shown };
}
