import { isWholeStage, wordBooks } from '../../content/words/books';
import { boundAs, chestsNow } from '../rules/chestsNow';
import { classes } from '../rules/drills';
import { keyOf } from '../rules/shelf';
import { PLACE, unitKey } from '../rules/unitNames';
import { renamed } from './movedLessons';
import { withWorn } from './newcomers';
import type { Player } from './Player';

/**
 * Lessons used to be kept by place. On the first island the same words stand there, but for one unit; on the others there are
 * new words, which nobody has learnt yet.
 */
function namedByWord(key: string) {
  const [, island, level, unit, rest] = PLACE.exec(key) ?? [];
  if (!island) return key;
  const name = unitKey(Number(island), Number(level), Number(unit)) + rest;
  return name === key || island === '1' ? name : undefined;
}

/** Classes of training used to be kept under their names: "动物 3". */
const classNamed = new Map(classes.map(({ key, name }) => [name, key]));

/** Two themes have got one class more since, behind their first one. */
const grown = (name: string) =>
  name.replace(/^(玩乐|出行) (\d+)$/, (_, theme, nr) => `${theme} ${nr === '1' ? 1 : Number(nr) + 1}`);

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

/** Once, a whole series shared its chests; the list of a stage has the words of all grades again. */
function boundBefore(key: string): ReturnType<typeof boundAs> {
  if (/ \d/.test(key)) return boundAs(key);
  const series = booksIn(key);
  const grades = series.filter(({ grade }) => !isWholeStage(grade)).map(keyOf);
  const lists = series.filter(({ grade }) => isWholeStage(grade)).map(keyOf);
  return (series.length ? [grades, lists] : [[key]]).map((books) => ({
    books,
    size: books.reduce((sum, book) => sum + (sizesBefore.get(book) ?? 0), 0),
  }));
}

/** Players used to be kept without the number of their form: only the shape of each field tells how old it is. */
export function fromEarlyForms({ collected = [], ...player }: Player & { collected?: string[] }): Player {
  // This field came when classes of training had just grown.
  const isBeforeGrowth = !player.won;
  const drillNamed = (key: string) => classNamed.get(isBeforeGrowth ? grown(key) : key) ?? key;
  return {
    ...renamed(player, namedByWord, drillNamed),
    // The own face used to be kept as a picture, which stayed when role and hair changed.
    headPortrait: player.headPortrait.includes('-') ? player.headPortrait : '',
    // Collected words used to have no time.
    collection: { ...Object.fromEntries(collected.map((word) => [word, 0])), ...player.collection },
    bookChests: chestsNow(player.bookChests, player.shelf.passes, boundBefore),
    // Worn things used to lie in no bag.
    props: withWorn(player),
  };
}
