import { type WordBook, wordBooks } from '../../content/words/books';
import type { BookAwardStatus } from '../../src/net/protocol/bookRecords';
import { booksIn, keyOf, progressIn, type Shelf, seriesProgress } from './shelf';

/** The chests that were opened, by the key of the book and the share of its words in percent. */
export type BookChests = Record<string, number[]>;

export const [CLOSED, REACHED, OPENED] = [0, 1, 2] as const;

/** A chest for each tenth of the words. */
const SHARES = Array.from({ length: 10 }, (_, i) => 10 * (i + 1));

const reached = (known: number, all: number) => SHARES.filter((share) => 100 * known >= share * all);

/** The way through a book, with its chests. */
export function trackOf(book: WordBook, shelf: Shelf, chests: BookChests): BookAwardStatus {
  const { StudyWordNum: StudyNum, TotalWordNum: TotalNum } = progressIn(shelf, book);
  const opened = chests[keyOf(book)] ?? [];
  const open = reached(StudyNum, TotalNum);
  const stateOf = (share: number) =>
    opened.includes(share) ? OPENED : open.includes(share) ? REACHED : CLOSED;
  return { StudyNum, TotalNum, AwardList: SHARES.map((Num) => ({ Num, RecFlag: stateOf(Num) })) };
}

/**
 * Older servers kept chests for a whole series; each book has its own. Those are open whose words have paid before.
 */
export function chestsByBook(kept: BookChests, shelf: Shelf): BookChests {
  const chests = { ...kept };
  for (const { type, edition } of wordBooks) {
    const series = `${type} ${edition}`;
    if (!chests[series]) continue;
    let paid = (chests[series].length / SHARES.length) * seriesProgress(shelf, type, edition).TotalNum;
    delete chests[series];
    for (const book of booksIn(type, edition)) {
      const { StudyWordNum, TotalWordNum } = progressIn(shelf, book);
      const known = Math.min(StudyWordNum, paid);
      paid -= known;
      if (known) chests[keyOf(book)] = reached(known, TotalWordNum);
    }
  }
  return chests;
}
