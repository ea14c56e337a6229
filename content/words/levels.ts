import { words } from '.';
import type { Word } from './Word';

export enum LevelType {
  Ordinary = 0,
  UnitQuiz = 1,
  FinalReview = 2,
}

/** Islands 1 to 6: how many levels they have, and that every so many is a quiz over those before it. */
const islands = [
  { levels: 25, quizEvery: 4 },
  { levels: 31, quizEvery: 5 },
  ...Array.from({ length: 4 }, () => ({ levels: 37, quizEvery: 6 })),
];

/** Word books 7 to 10 of the deep sea. */
const books = [39, 69, 40, 48];

const levelSize = 8;
const unitSize = 4;
const quizSize = 24;
const reviewSize = 20;
/** The words promised by the title of the first island. Its last ordinary level takes what is left over. */
const firstIslandSize = 145;

export const levelCount = (island: number): number => islands[island - 1]?.levels ?? books[island - 7] ?? 0;

export function levelType(island: number, level: number): LevelType {
  const plan = islands[island - 1];
  if (!plan) return LevelType.Ordinary;
  if (level === plan.levels) return LevelType.FinalReview;
  return level % plan.quizEvery === 0 ? LevelType.UnitQuiz : LevelType.Ordinary;
}

const units = new Map<string, Word[][]>();

/** The units of a level, each with its words. Counting what a player knows asks for all levels, so they are kept. */
export function levelUnits(island: number, level: number): Word[][] {
  const key = `${island}-${level}`;
  const made = units.get(key) ?? makeUnits(island, level);
  units.set(key, made);
  return made;
}

function makeUnits(island: number, level: number): Word[][] {
  switch (levelType(island, level)) {
    case LevelType.UnitQuiz:
      return halve(quizWords(island, level), quizSize / 2);
    case LevelType.FinalReview:
      return [spread(islandWords(island), reviewSize)];
    default:
      return island > islands.length
        ? [ordinaryWords(island, level)]
        : halve(ordinaryWords(island, level), unitSize);
  }
}

/** Every word taught on an island, level by level. */
export const islandWords = (island: number): Word[] =>
  ordinaryLevels(island).flatMap((level) => ordinaryWords(island, level));

export const ordinaryLevels = (island: number): number[] =>
  Array.from({ length: levelCount(island) }, (_, index) => index + 1).filter(
    (level) => levelType(island, level) === LevelType.Ordinary,
  );

function ordinaryWords(island: number, level: number): Word[] {
  const levels = ordinaryLevels(island);
  const at = levels.indexOf(level) * levelSize;
  if (island === 1) {
    return words.slice(at, level === levels[levels.length - 1] ? firstIslandSize : at + levelSize);
  }
  // Later islands go on where the first one ended, and begin the list anew at its end.
  let start = firstIslandSize + at;
  for (let before = 2; before < island; before++) start += ordinaryLevels(before).length * levelSize;
  return Array.from({ length: levelSize }, (_, index) => words[(start + index) % words.length]);
}

/** A quiz asks the levels since the last one. */
function quizWords(island: number, level: number): Word[] {
  const since = level - islands[island - 1].quizEvery;
  const asked = ordinaryLevels(island).filter((each) => each > since && each < level);
  return spread(
    asked.flatMap((each) => ordinaryWords(island, each)),
    quizSize,
  );
}

/** So many of a list, evenly from beginning to end. */
const spread = <T>(list: T[], count: number): T[] =>
  list.length <= count
    ? list
    : Array.from({ length: count }, (_, index) => list[Math.floor((index * list.length) / count)]);

const halve = <T>(list: T[], first: number): T[][] => [list.slice(0, first), list.slice(first)];
