import { islandWords, levelsOf, levelTheme, levelType, levelWord } from '../../content/words/levels';
import { isDeepSea } from '../../src/core/rules/islandProgress';
import { LevelType } from '../../src/core/rules/levelType';
import { isUnitClosed, WordMode } from '../../src/core/rules/wordMode';
import type { IslandProgress, LevelPart, LevelStatus } from '../../src/net/protocol/adventure';
import { isPlace, knownIn, type Passes, passedOf, unitNames, wordsIn } from './passes';

export type Place = [island: number, level: number];

/** The passed modes of each unit. */
export const passedAt = (passes: Passes, island: number, level: number) =>
  unitNames(island, level).map((names) => passedOf(passes, names, island));

export const unitsOf = (passes: Passes, island: number, level: number): Required<LevelPart>[] =>
  passedAt(passes, island, level).map((modes, i) => ({ MicroId: i + 1, GameModes: modes.join(',') }));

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

/** The number of the card that is won in a level. */
export const cardAt = (island: number, level: number) => 100_000 + 1000 * island + level;

export function isLevelPassed(passes: Passes, island: number, level: number) {
  const type = levelType(island, level);
  return passedAt(passes, island, level).every((modes) => isUnitClosed(modes, type));
}

export const further = (a: Place, b: Place): Place => ((b[0] - a[0] || b[1] - a[1]) > 0 ? b : a);

/** What the panel of an island sums up: all units, the reviews, and those read aloud and written. */
export function islandProgress(passes: Passes, island: number): IslandProgress {
  const units = levelsOf(island).flatMap((level) =>
    passedAt(passes, island, level).map((modes, i) => ({
      place: [level, i + 1] as Place,
      type: levelType(island, level),
      modes,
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

/** Every word that was passed in this mode. */
export const knownWords = (passes: Passes, mode: WordMode) =>
  new Set(
    Object.entries(passes).flatMap(([unit, modes]) => {
      const isKnown = isPlace(unit)
        ? isAble(Number.parseInt(unit, 10), Array.from(modes, Number), mode)
        : modes.includes(`${mode}`);
      return isKnown ? wordsIn(unit) : [];
    }),
  );

/** How many words the player knows. It is asked with each answer, and changes only with a new pass. */
export function countKnown(passes: Passes, mode: WordMode) {
  const { counts } = knownIn(passes);
  counts[mode] ??= knownWords(passes, mode).size;
  return counts[mode];
}

/** How many words of an island are known in this mode, and how many it teaches. */
export function islandVocabulary(passes: Passes, island: number, mode: WordMode) {
  const taught = islandWords(island);
  const known = knownWords(passes, mode);
  return { known: taught.filter(({ word }) => known.has(word)).length, all: taught.length };
}
