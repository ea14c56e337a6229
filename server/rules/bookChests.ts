import type { WordBook } from '../../content/words/books';
import type { BookAwardStatus } from '../../src/net/protocol/bookRecords';
import { namesIn } from './passes';
import { booksIn, passedIn, progressIn, type Shelf, seriesOf } from './shelf';

/**
 * The words that have paid for a chest in each series, as in "cat|hat|dog", with the chest that they opened. Books are bound
 * anew when lessons change: then chests go with their words, and none pays a second time.
 */
export type BookChests = Record<string, Record<string, number>>;

export const [CLOSED, REACHED, OPENED] = [0, 1, 2] as const;

/** A chest for each tenth of the words, known by its share in percent. */
export const SHARES = Array.from({ length: 10 }, (_, i) => 10 * (i + 1));

/** Where the chests of a book stand: as many are open as its words have paid for. */
function standing(book: WordBook, shelf: Shelf, chests: BookChests) {
  const names = book.units.flatMap(namesIn);
  const known = book.units.flatMap((unit, i) => (passedIn(shelf, book, i).length ? namesIn(unit) : []));
  const opened = Object.entries(chests[seriesOf(book)] ?? {}).map(([words, share]) => ({
    words: words.split('|'),
    share,
  }));
  const paid = new Set(opened.flatMap(({ words }) => words));
  const paying = names.filter((name) => paid.has(name)).length;
  const isReached = (share: number) => 100 * known.length >= share * names.length;
  const count = Math.round((SHARES.length * paying) / names.length);
  const own = opened.filter(({ words, share }) => names.includes(words[0]) && isReached(share));
  return {
    isReached,
    open: [...new Set([...own.map(({ share }) => share), ...SHARES])].slice(0, count),
    /** The words that pay for the next one. */
    next: known
      .filter((name) => !paid.has(name))
      .slice(0, Math.max(Math.round(((count + 1) * names.length) / SHARES.length) - paying, 1)),
  };
}

export function openChest(book: WordBook, shelf: Shelf, chests: BookChests, share: number) {
  const { next } = standing(book, shelf, chests);
  chests[seriesOf(book)] = { ...chests[seriesOf(book)], [next.join('|')]: share };
}

/** The way through a book, with its chests. */
export function trackOf(book: WordBook, shelf: Shelf, chests: BookChests): BookAwardStatus {
  const { StudyWordNum: StudyNum, TotalWordNum: TotalNum } = progressIn(shelf, book);
  const { open, isReached } = standing(book, shelf, chests);
  const stateOf = (share: number) => (open.includes(share) ? OPENED : isReached(share) ? REACHED : CLOSED);
  return { StudyNum, TotalNum, AwardList: SHARES.map((Num) => ({ Num, RecFlag: stateOf(Num) })) };
}

/** The chests that wait to be opened, with their books: the one that is learnt, or else another one of its series. */
export function waitingIn(learnt: WordBook, shelf: Shelf, chests: BookChests) {
  const waiting = new Map<number, WordBook>();
  for (const book of [learnt, ...booksIn(learnt.type, learnt.edition)])
    for (const { Num, RecFlag } of trackOf(book, shelf, chests).AwardList)
      if (RecFlag === REACHED && !waiting.has(Num)) waiting.set(Num, book);
  return waiting;
}

/** The way through the book that is learnt. No chest is out of sight that was reached in another one of the series. */
export function trackShown(learnt: WordBook, shelf: Shelf, chests: BookChests): BookAwardStatus {
  const { AwardList, ...track } = trackOf(learnt, shelf, chests);
  const waiting = waitingIn(learnt, shelf, chests);
  const shown = AwardList.map((chest) => (waiting.has(chest.Num) ? { ...chest, RecFlag: REACHED } : chest));
  return { ...track, AwardList: shown };
}
