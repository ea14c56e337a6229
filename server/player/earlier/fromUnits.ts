import { wordBooks } from '../../../content/words/books';
import type { WordMode } from '../../../src/core/rules/wordMode';
import type { DrillSet } from '../../rules/drills';
import { pass } from '../../rules/passes';
import { keepRecord, type UnitRecord } from '../../rules/records';
import { type BookSet, keyOf, type Shelf, seriesOf } from '../../rules/shelf';
import type { Player } from '../Player';
import { type ChestsThen, chestsThen, paidWith } from './chestsThen';
import { givenBack } from './givenBack';
import { bookUnitWith, firstThen, lessonWith } from './unitsThen';

type Kept<T> = Record<string, T>;

/** What players had won used to be kept under the first words of units, with the place where these stood. */
export interface WonByUnit {
  /** "1-cat", "词屿分级 一年级上 red", and by place "2-5-1". */
  passes: Kept<WordMode[]>;
  /** "1-cat-7", and for a whole level "1-3-0-7". */
  records: Kept<UnitRecord>;
  chests?: ChestsThen[];
}

const seriesNow = new Map(wordBooks.map((book) => [keyOf(book), seriesOf(book)]));

/** The words of a unit, and its book with the series. Places of the islands stay as they are. */
function unitAt(key: string) {
  const [, book = '', first] = /^(?:\d+-|(\S+ \S+) )(\D+)$/.exec(key) ?? [];
  const of = seriesNow.get(book);
  if (!first) return { book, names: [key] };
  return { book, of, names: book ? of && bookUnitWith(first) : lessonWith(first) };
}

/**
 * Keeps by its words what was won by unit. A unit of somebody's own lessons whose first word can't be found just now, by a
 * slip or because a file is missing, is looked for again whenever the player comes.
 */
export function withWords(player: Player): Player {
  if (!player.byUnit) return player;
  const { byUnit, ...now } = player;
  const { chests = [] } = byUnit;
  const left: WonByUnit = { passes: {}, records: {}, chests };
  const inBooks = Object.fromEntries(
    Object.entries(now.shelf.passes).map(([series, passes]) => [series, { ...passes }]),
  );
  for (const [key, modes] of Object.entries(byUnit.passes)) {
    const { names, book, of } = unitAt(key);
    if (of) inBooks[of] ??= {};
    if (names) {
      pass(of ? inBooks[of] : now.passes, names, ...modes);
      for (const then of chests)
        if (of && then.books.includes(book))
          now.bookChests[of] = { ...now.bookChests[of], ...paidWith(names, then) };
    } else left.passes[key] = modes;
  }
  for (const [key, record] of Object.entries(byUnit.records)) {
    const { names } = unitAt(key.slice(0, -2));
    const name = names && `${names[0]}${key.slice(-2)}`;
    if (name) keepRecord(now.records, name, now.records[name] ?? record);
    else left.records[key] = record;
  }
  now.shelf = { ...now.shelf, passes: inBooks };
  const isDone = !Object.keys({ ...left.passes, ...left.records }).length;
  return isDone ? now : { ...now, byUnit: left };
}

/** A player who is kept by unit. */
export type PlayerByUnit = Omit<Player, 'passes' | 'shelf' | 'bookChests' | 'bookSets' | 'drillSets'> & {
  passes: Kept<WordMode[]>;
  shelf: Omit<Shelf, 'passes'> & { passes: Kept<Kept<WordMode[]>> };
  bookChests: Kept<number[]>;
  bookSets: (BookSet & { book: string })[];
  drillSets: (DrillSet & { key: string })[];
};

/** A training was kept under the first word, too, "分类 cat", or with the grade of its book: "词屿主题 二年级上 red". */
function drillNow(key: string) {
  const [, book = '', first = ''] = /^(\S+ \S+) (.+)$/.exec(key) ?? [];
  const of = seriesNow.get(book);
  return of ? `${of} ${firstThen(first)}` : key.replace(/(?<= ).+/, firstThen);
}

export function fromUnits({ passes, records, shelf, bookChests, ...player }: PlayerByUnit): Player {
  const inBooks = Object.fromEntries(
    Object.entries(shelf.passes).flatMap(([book, units]) =>
      Object.entries(units).map(([first, modes]) => [`${book} ${first}`, modes]),
    ),
  );
  const begun = [...Object.keys(shelf.passes), ...player.bookSets.map(({ book }) => book)];
  const now = withWords({
    ...player,
    passes: {},
    records: {},
    shelf: {
      ...shelf,
      away: begun.filter((key) => !shelf.own.includes(key)),
      passes: {},
    },
    bookChests: {},
    bookSets: player.bookSets.map(({ book, ...set }) => ({ ...set, series: seriesNow.get(book) ?? book })),
    drills: Object.fromEntries(Object.entries(player.drills).map(([key, drill]) => [drillNow(key), drill])),
    drillSets: player.drillSets.map(({ key, ...set }) => ({ ...set, series: drillNow(key).split(' ')[0] })),
    byUnit: { passes: { ...passes, ...inBooks }, records, chests: chestsThen(bookChests) },
  });
  return givenBack(now);
}
