import { isWholeStage, wordBooks } from '../../../content/words/books';
import { SHARES } from '../../rules/bookChests';
import { keyOf } from '../../rules/shelf';

/** How many words the books of each series had when chests were kept without that number. */
const SIZES: Record<string, number[]> = {
  'primaryschool 词屿分级': [48, 48, 52, 59, 60, 59, 56, 54, 56, 60, 55, 58, 665],
  'primaryschool 词屿主题': [49, 51, 51, 53, 53, 54, 59, 55, 55, 61, 61, 63],
  'middleschool 词屿分级': [133, 120, 130, 134, 118, 137, 772],
  'middleschool 词屿主题': [128, 124, 131, 126, 125, 138],
  'highschool 词屿分级': [358, 336, 342, 350, 357, 353, 2096],
  'highschool 词屿主题': [352, 343, 354, 350, 343, 354],
};

const unsized = Object.entries(SIZES).flatMap(([series, sizes]) =>
  wordBooks
    .filter(({ type, edition }) => `${type} ${edition}` === series)
    .map((book, i) => ({ series, key: keyOf(book), isList: isWholeStage(book.grade), size: sizes[i] })),
);

/**
 * The books that shared the chests of a key, as in "词屿分级 一年级上 48": once a whole series did, and the list of its stage
 * apart from its grades.
 */
function boundAs(key: string) {
  const [, book, size] = /^(\S+ \S+) (\d+)/.exec(key) ?? [];
  if (book) return [{ books: [book], size: Number(size) }];
  const bound = unsized.filter((each) => each.key === key || each.series === key);
  return [false, true].map((isList) => {
    const shared = bound.filter((each) => each.isList === isList);
    return { books: shared.map((each) => each.key), size: shared.reduce((sum, each) => sum + each.size, 0) };
  });
}

/** Chests that were opened in these books, and how many words have paid for them that are still to be found. */
export interface ChestsThen {
  books: string[];
  opened: number[];
  paid: number;
}

/** Who had opened all has paid with all words. */
const ALL = Number.MAX_SAFE_INTEGER;

export const chestsThen = (kept: Record<string, number[]>): ChestsThen[] =>
  Object.entries(kept).flatMap(([key, opened]) =>
    boundAs(key).map(({ books, size }) => ({
      books,
      opened,
      paid: opened.length < SHARES.length ? (opened.length * size) / SHARES.length : ALL,
    })),
  );

/** The words of a unit that have paid for these chests, with one of them: each has its turn. */
export function paidWith(names: string[], chests: ChestsThen) {
  const paying = names.slice(0, Math.round(chests.paid));
  const [share, ...others] = chests.opened;
  chests.opened = [...others, share];
  chests.paid -= paying.length;
  return paying.length ? { [paying.join('|')]: share } : {};
}
