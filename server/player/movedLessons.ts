import { areUnitsSure, islandUnits, type Unit } from '../../content/words';
import { wordBooks } from '../../content/words/books';
import { levelCount, levelUnits, ordinaryLevels } from '../../content/words/levels';
import { DEEP_SEA, travelOn } from '../../src/core/rules/islandProgress';
import { wonBefore } from '../rules/achievements';
import { chestsNow } from '../rules/chestsNow';
import { drillNow, joinDrills } from '../rules/drillsNow';
import { markOf } from '../rules/markOf';
import type { Passes, Place } from '../rules/progress';
import { type BookSet, keyOf, placeNow, type Shelf, unitNow } from '../rules/shelf';
import { nameNow, PLACE, unitKey } from '../rules/unitNames';
import type { Player } from './Player';
import { withSpelling } from './withSpelling';

const named = (units: Unit[]) => units.map(({ entries }) => entries.map(({ name }) => name));
const books = wordBooks.map((book) => [keyOf(book), named(book.units)]);

/**
 * What islands and books teach, as a mark: it changes whenever lessons move. There is none while they may only seem to,
 * by a slip of the pen.
 */
export const taught = areUnitsSure ? markOf([islandUnits.map(named), books]) : '';

type Kept<T> = Record<string, T>;

/** Units that have become one keep what was reached in either. What has no name any more goes. */
function gather<T>(kept: Kept<T>, nameOf: (key: string) => string | undefined, join: (a: T, b: T) => T) {
  const gathered: Kept<T> = {};
  for (const [key, value] of Object.entries(kept)) {
    const name = nameOf(key);
    if (name) gathered[name] = name in gathered ? join(gathered[name], value) : value;
  }
  return gathered;
}

const joinModes = <Mode>(a: Mode[], b: Mode[]) => [...new Set([...a, ...b])];

type Played = Player['records'][string];

/** A time of 0 is none. */
const joinRecords = (a: Played, b: Played): Played => ({
  times: a.times + b.times,
  best: Math.min(a.best || b.best, b.best || a.best),
});

/** All that is kept by the names of units on the islands, and of trainings, under other names. */
export const renamed = (
  player: Player,
  unitNamed: (key: string) => string | undefined,
  drillNamed: (key: string) => string,
): Player => ({
  ...player,
  passes: gather(player.passes, unitNamed, joinModes),
  records: gather(player.records, unitNamed, joinRecords),
  drills: gather(player.drills, drillNamed, joinDrills),
  drillSets: player.drillSets.map((set) => ({ ...set, key: drillNamed(set.key) })),
});

const isMet = (passes: Passes, [island, level]: Place) =>
  levelUnits(island, level).some((_, i) => unitKey(island, level, i + 1) in passes);

/** The last lesson on the way to a level. The deep sea asks what all islands have taught. */
function lessonBefore(island: number, level: number): Place {
  if (island >= DEEP_SEA) return lessonBefore(DEEP_SEA - 1, levelCount(DEEP_SEA - 1));
  return [island, ordinaryLevels(island).findLast((each) => each <= level) ?? 1];
}

/**
 * Nobody comes to a review past its lessons. A player who knows none of them has passed a review that asked other
 * words.
 */
const withoutOthers = <T>(kept: Kept<T>, passes: Passes): Kept<T> =>
  Object.fromEntries(
    Object.entries(kept).filter(([key]) => {
      const [, island, level] = PLACE.exec(key) ?? [];
      return !island || isMet(passes, lessonBefore(Number(island), Number(level)));
    }),
  );

/** The last level up to here in which something is passed. */
function reached(passes: Passes, [island, level]: Place): Place {
  if (level) return isMet(passes, [island, level]) ? [island, level] : reached(passes, [island, level - 1]);
  return island > 1 ? reached(passes, [island - 1, levelCount(island - 1)]) : [1, 0];
}

/** Books are bound anew when lessons grow: a pass goes with the word that it is kept under. */
function bookPasses(kept: Shelf['passes']): Shelf['passes'] {
  const passes: Shelf['passes'] = {};
  for (const [oldBook, units] of Object.entries(kept))
    for (const [oldUnit, modes] of Object.entries(units)) {
      const [book, unit] = unitNow(oldBook, oldUnit);
      passes[book] ??= {};
      passes[book][unit] = joinModes(passes[book][unit] ?? [], modes);
    }
  return passes;
}

/** Beside the books of a player stand those that have their units now. The chosen one is that of the school year. */
function shelfNow({ own, current, passes }: Shelf, sets: BookSet[]): Shelf {
  const begun = sets.filter(({ answers }) => answers.length);
  const unitsOf = (book: string) => [
    ...Object.keys(passes[book] ?? {}),
    ...begun.filter((set) => set.book === book).map(({ words }) => words[0]),
  ];
  const homesOf = (book: string) => unitsOf(book).map((unit) => unitNow(book, unit)[0]);
  return {
    own: [...new Set(own.flatMap((book) => [book, ...homesOf(book)]))],
    current,
    passes: bookPasses(passes),
  };
}

/** A unit that is half answered. */
function setNow(set: BookSet): BookSet {
  const place = placeNow(set.book, set.words[0]);
  return place ? { ...set, book: keyOf(place.book), unit: place.unit } : set;
}

/** Books are known by their words, and seem to be others after a slip: their open chests pay no second time. */
export function withChests(player: Player): Player {
  const { bookChests, shelf } = player;
  return { ...player, bookChests: { ...bookChests, ...chestsNow(bookChests, shelf.passes) } };
}

/**
 * A player as lessons are now: only units that still ask the same words are passed. A player who had come further goes
 * on where the new words begin, as if they had just arrived there.
 */
export function withLessons(kept: Player): Player {
  const player = renamed(kept, nameNow, drillNow);
  const passes = withoutOthers(player.passes, player.passes);
  const furthest = reached(passes, player.furthest);
  const [island, level] = furthest;
  const isBack = `${furthest}` !== `${player.furthest}`;
  const open = isBack ? travelOn({ island, level }).island : player.island;
  const now: Player = {
    ...player,
    passes,
    records: withoutOthers(player.records, player.passes),
    furthest,
    island: Math.min(player.island, open),
    shelf: shelfNow(player.shelf, player.bookSets),
    bookSets: player.bookSets.map(setNow),
    bookChests: chestsNow(player.bookChests, player.shelf.passes),
  };
  return withSpelling({ ...now, won: wonBefore(now) });
}
