import { lessonUnits } from '../../content/words';
import type { WordMode } from '../../src/core/rules/wordMode';
import type { DrillSet } from '../rules/drills';
import { nameOf, namesIn, pass } from '../rules/passes';
import { type BookSet, currentBook, keyOf, passIn, placeOf, type Shelf, seriesOf } from '../rules/shelf';
import { spelledNow } from '../rules/spelledAnew';
import { chestsBefore } from './chestsBefore';
import { givenBack } from './givenBack';
import type { Player } from './Player';

type Kept<T> = Record<string, T>;

/** What players had won used to be kept under the first words of units, with the place where these stood. */
export interface WonByUnit {
  /** "1-cat", "词屿分级 一年级上 red", and by place "2-5-1". */
  passes: Kept<WordMode[]>;
  /** "1-cat-7", and for a whole level "1-3-0-7". */
  records: Player['records'];
}

/** First words that had moved to another unit. Beside each stands the one that has begun its old unit since. */
const moved: Kept<string> = {
  'hurry up': 'give up',
  strict: 'generous',
  traffic: 'vehicle',
  email: 'internet',
  'take turns': 'take notes',
  blackboard: 'glue',
  classmate: 'monitor',
  grandfather: 'roommate',
  gym: 'canteen',
  exercise: 'fit',
  shall: 'barely',
  trousers: 'blouse',
  half: 'pair',
};

const firstNow = (word: string) => moved[spelledNow(word)] ?? spelledNow(word);

/** The lessons by each of their words. */
const lessons = new Map(lessonUnits.flatMap((unit) => namesIn(unit).map((name) => [name, unit] as const)));

/** The words by which a unit is passed now, and where it stands in a book. Places of the islands stay as they are. */
function unitNow(key: string) {
  const [, current, first] = /^(?:\d+-|(\S+ \S+) )(\D+)$/.exec(key) ?? [];
  if (!first) return { names: [key] };
  const book = currentBook({ current });
  const place = book && placeOf(book, firstNow(first));
  const unit = current ? place?.book.units[place.unit] : lessons.get(firstNow(first));
  return { place, names: unit && namesIn(unit) };
}

const seriesNow = (key: string) => {
  const book = currentBook({ current: key });
  return book && seriesOf(book);
};

/**
 * Keeps by its words what was won by unit. A unit whose first word isn't in the lessons just now, by a slip or because a
 * file is missing, is looked for again whenever the player comes.
 */
export function withWords(player: Player): Player {
  if (!player.byUnit) return player;
  const { byUnit, ...now } = player;
  const left: WonByUnit = { passes: {}, records: {} };
  for (const [key, modes] of Object.entries(byUnit.passes)) {
    const { names, place } = unitNow(key);
    for (const mode of modes)
      if (place) passIn(now.shelf, place.book, place.unit, mode);
      else if (names) pass(now.passes, names, mode);
    if (!names) left.passes[key] = modes;
  }
  for (const [key, record] of Object.entries(byUnit.records)) {
    const { names } = unitNow(key.slice(0, -2));
    if (names) now.records[`${nameOf(now.passes, names)}${key.slice(-2)}`] ??= record;
    else left.records[key] = record;
  }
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
  const of = seriesNow(book);
  return of ? `${of} ${firstNow(first)}` : key.replace(/(?<= ).+/, firstNow);
}

export function fromUnits({ passes, records, shelf, bookChests, ...player }: PlayerByUnit): Player {
  const inBooks = Object.fromEntries(
    Object.entries(shelf.passes).flatMap(([book, units]) =>
      Object.entries(units).map(([first, modes]) => [`${book} ${first}`, modes]),
    ),
  );
  const unitsIn = (book: string) =>
    Object.keys(shelf.passes[book] ?? {}).map((first) => unitNow(`${book} ${first}`));
  // Beside the books of a player stand those that have their units now.
  const own = shelf.own.flatMap((key) => [
    key,
    ...unitsIn(key).flatMap(({ place }) => (place ? keyOf(place.book) : [])),
  ]);
  const now = withWords({
    ...player,
    passes: {},
    records: {},
    shelf: { ...shelf, own: [...new Set(own)], passes: {} },
    bookChests: chestsBefore(bookChests, (book) => unitsIn(book).flatMap(({ names = [] }) => names)),
    bookSets: player.bookSets.map(({ book, ...set }) => ({ ...set, series: seriesNow(book) ?? book })),
    drills: Object.fromEntries(Object.entries(player.drills).map(([key, drill]) => [drillNow(key), drill])),
    drillSets: player.drillSets.map(({ key, ...set }) => ({ ...set, series: drillNow(key).split(' ')[0] })),
    byUnit: { passes: { ...passes, ...inBooks }, records },
  });
  return givenBack(now);
}
