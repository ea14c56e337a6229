import { islandUnits } from '../../content/words';
import { wordBooks } from '../../content/words/books';
import { levelCount, levelUnits, ordinaryLevels } from '../../content/words/levels';
import type { Word } from '../../content/words/Word';
import { DEEP_SEA, travelOn } from '../../src/core/rules/islandProgress';
import { wonBefore } from '../rules/achievements';
import { chestsNow } from '../rules/chestsNow';
import { drillNow, joinDrills } from '../rules/drillsNow';
import { markOf } from '../rules/markOf';
import type { Passes, Place } from '../rules/progress';
import { type BookSet, keyOf, placeNow, type Shelf, unitNow } from '../rules/shelf';
import { nameNow, unitKey } from '../rules/unitNames';
import { withWorn } from './newcomers';
import type { Player } from './Player';
import { withSpelling } from './withSpelling';

/** Grows when players are kept in another way. */
const FORM = 5;

const named = (units: Word[][]) => units.map((words) => words.map(({ word }) => word));
const books = wordBooks.map((book) => [keyOf(book), named(book.units.map(({ words }) => words))]);

/** What islands and books teach, as a mark. Players with another one are to be brought up to date. */
export const LESSONS = markOf([FORM, islandUnits.map(named), books]);

type Kept<T> = Record<string, T>;

/** The key of things that are kept under their place: island, level and unit, and for records also the mode. */
const PLACE = /^(\d+)-(\d+)-(\d+)(.*)$/;

/** Units that have become one keep what was reached in either. */
function gather<T>(entries: [key: string, value: T][], join: (a: T, b: T) => T): Kept<T> {
  const kept: Kept<T> = {};
  for (const [key, value] of entries) kept[key] = key in kept ? join(kept[key], value) : value;
  return kept;
}

const joinModes = <Mode>(a: Mode[], b: Mode[]) => [...new Set([...a, ...b])];

type Played = Player['records'][string];

/** A time of 0 is none. */
const joinRecords = (a: Played, b: Played): Played => ({
  times: a.times + b.times,
  best: Math.min(a.best || b.best, b.best || a.best),
});

/**
 * Accounts used to keep lessons by place. On the first island the same words stand there, but for one unit; on the
 * others there are new words, which nobody has learnt yet.
 */
const namedAnew = <T>(kept: Kept<T>, join: (a: T, b: T) => T): Kept<T> =>
  gather(
    Object.entries(kept).flatMap(([key, value]): [string, T][] => {
      const [, island, level, unit, rest] = PLACE.exec(key) ?? [];
      if (!island) return [[nameNow(key), value]];
      const name = unitKey(Number(island), Number(level), Number(unit)) + rest;
      if (name === key) return [[key, value]];
      return island === '1' ? [[name, value]] : [];
    }),
    join,
  );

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

/**
 * A player as lessons are now: only units that still ask the same words are passed. A player who had come further goes
 * on where the new words begin, as if they had just arrived there. `fields` are those
 * that were kept.
 */
export function upToDate(
  { collected = [], ...player }: Player & { collected?: string[] },
  fields = Object.keys(player),
): Player {
  const lessons = namedAnew(player.passes, joinModes);
  const passes = withoutOthers(lessons, lessons);
  const records = withoutOthers(namedAnew(player.records, joinRecords), lessons);
  const furthest = reached(passes, player.furthest);
  const [island, level] = furthest;
  const isBack = `${furthest}` !== `${player.furthest}`;
  const open = isBack ? travelOn({ island, level }).island : player.island;
  // Collected words used to have no time.
  const collection = { ...Object.fromEntries(collected.map((word) => [word, 0])), ...player.collection };
  // This field came when classes of training had just grown.
  const isOld = !fields.includes('won');
  const drills = gather(
    Object.entries(player.drills).map(([key, drill]) => [drillNow(key, isOld), drill]),
    joinDrills,
  );
  const kept = {
    // The own face used to be kept as a picture, which stayed when role and hair changed.
    headPortrait: player.headPortrait.includes('-') ? player.headPortrait : '',
    passes,
    records,
    furthest,
    island: Math.min(player.island, open),
    collection,
    shelf: shelfNow(player.shelf, player.bookSets),
    bookSets: player.bookSets.map(setNow),
    bookChests: chestsNow(player.bookChests, player.shelf.passes),
    drills,
    drillSets: player.drillSets.map((set) => ({ ...set, key: drillNow(set.key, isOld) })),
  };
  // Worn things used to lie in no bag.
  const won = wonBefore({ ...player, ...kept });
  return withSpelling({ ...player, ...kept, won, props: withWorn(player) });
}
