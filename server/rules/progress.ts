import {
  islandWords,
  levelCount,
  levelTheme,
  levelType,
  levelUnits,
  levelWord,
} from '../../content/words/levels';
import { isDeepSea } from '../../src/core/rules/islandProgress';
import { LevelType } from '../../src/core/rules/levelType';
import { isUnitClosed, WordMode } from '../../src/core/rules/wordMode';
import type { IslandProgress, LevelPart, LevelStatus } from '../../src/net/protocol/adventure';
import { unitKey, wordsOf } from './unitNames';

/** Passed word modes by the name of the unit. */
export type Passes = Record<string, number[]>;

/** Island and level. */
export type Place = [island: number, level: number];

export const unitsOf = (passes: Passes, island: number, level: number): Required<LevelPart>[] =>
  levelUnits(island, level).map((_, i) => ({
    MicroId: i + 1,
    GameModes: (passes[unitKey(island, level, i + 1)] ?? []).join(','),
  }));

export function levelStatus(passes: Passes, island: number, level: number): LevelStatus {
  const known = levelWord(island, level);
  return {
    SmallId: level,
    SmallType: levelType(island, level),
    Merge: 0,
    Micros: unitsOf(passes, island, level),
    Theme: levelTheme(island, level),
    Word: known?.word,
    IsDrawn: !!known?.picture.length,
  };
}

export const levelsOf = (island: number) => Array.from({ length: levelCount(island) }, (_, i) => i + 1);

export function isLevelPassed(passes: Passes, island: number, level: number) {
  const type = levelType(island, level);
  return levelUnits(island, level).every((_, i) =>
    isUnitClosed(passes[unitKey(island, level, i + 1)] ?? [], type),
  );
}

export const further = (a: Place, b: Place): Place => ((b[0] - a[0] || b[1] - a[1]) > 0 ? b : a);

/** What the panel of an island sums up: all units, the reviews, and those read aloud and written. */
export function islandProgress(passes: Passes, island: number): IslandProgress {
  const units = levelsOf(island).flatMap((level) =>
    levelUnits(island, level).map((_, i) => ({
      place: [level, i + 1] as Place,
      type: levelType(island, level),
      modes: passes[unitKey(island, level, i + 1)] ?? [],
    })),
  );
  const count = (list: typeof units, isDone: (unit: (typeof units)[number]) => boolean) => {
    const open = list.filter((unit) => !isDone(unit));
    const next = open[0] ?? list[list.length - 1];
    return { PassedNum: list.length - open.length, TotalNum: list.length, Process: next?.place ?? [1, 1] };
  };
  const isPassed = ({ type, modes }: (typeof units)[number]) => isUnitClosed(modes, type);
  const ordinary = units.filter(({ type }) => type === LevelType.Ordinary);
  return {
    100: count(units, isPassed),
    99: count(
      units.filter(({ type }) => type !== LevelType.Ordinary),
      isPassed,
    ),
    [WordMode.Reading]: count(ordinary, ({ modes }) => modes.includes(WordMode.Reading)),
    [WordMode.Dictation]: count(ordinary, ({ modes }) => modes.includes(WordMode.Dictation)),
  };
}

/**
 * What the player did in a mode that is asked for and kept under this number: in the deep sea words are spelled only
 * from hearing them, which closes a level like composing.
 */
export const playedAs = (island: number, mode: WordMode) =>
  mode === WordMode.Compose && isDeepSea(island) ? WordMode.Dictation : mode;

/** Whether the player can do with a unit what this mode asks. Who writes words from hearing them can also compose them. */
export const isAble = (island: number, modes: readonly WordMode[], mode: WordMode) =>
  modes.some((kept) => kept === mode || playedAs(island, kept) === mode);

/** The names of the units that are passed in this mode; they begin with the island. */
const unitsPassed = (passes: Passes, mode: WordMode) =>
  Object.keys(passes).filter((key) => isAble(Number.parseInt(key, 10), passes[key], mode));

/** Every word of the units that are passed in this mode. */
export const knownWords = (passes: Passes, mode: WordMode) =>
  new Set(unitsPassed(passes, mode).flatMap((key) => wordsOf(key).map(({ word }) => word)));

const counts = new WeakMap<Passes, Record<number, { units: number; words: number }>>();

/**
 * How many words the player knows. Rankings ask it of everybody; passes are only ever added, so as many passes are the
 * same.
 */
export function countKnown(passes: Passes, mode: WordMode) {
  const units = unitsPassed(passes, mode).length;
  const counted = counts.get(passes) ?? {};
  if (counted[mode]?.units !== units) counted[mode] = { units, words: knownWords(passes, mode).size };
  counts.set(passes, counted);
  return counted[mode].words;
}

/**
 * How many words of an island were met there in this mode, and how many it teaches. Some are taught on other islands as
 * well.
 */
export function islandVocabulary(passes: Passes, island: number, mode: WordMode) {
  const taught = new Set(islandWords(island).map(({ word }) => word));
  const here = Object.entries(passes).filter(([key]) => key.startsWith(`${island}-`));
  const known = [...knownWords(Object.fromEntries(here), mode)].filter((word) => taught.has(word));
  return { known: known.length, all: taught.size };
}
