import { LevelType } from '../../src/core/rules/levelType';
import { themeNames } from '../../src/core/tables/wordThemes';
import { islandUnits, type Unit, wordsIn } from '.';
import { groups, type Word } from './Word';

/** Islands 1 to 6: how many levels they have, and how often a level is a quiz over those before it. */
const islands = [
  { levels: 25, quizEvery: 4 },
  { levels: 31, quizEvery: 5 },
  ...Array.from({ length: 4 }, () => ({ levels: 37, quizEvery: 6 })),
];

/** Word books 7 to 10 of the deep sea. */
const books = [39, 69, 40, 48];

const bookLevelSize = 8;
const quizSize = 24;
const reviewSize = 20;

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
        ? [themeWords(island, level)]
        : askedAt(island, level).map(({ words }) => words);
  }
}

/** What each island teaches. One without lessons takes those of the nearest island before it, or else behind it. */
const taught = islandUnits.map(
  (_, i) =>
    [...islandUnits.slice(0, i + 1).reverse(), ...islandUnits.slice(i)].find((units) => units.length) ?? [],
);

/** Every word taught on an island, level by level. */
export const islandWords = (island: number): Word[] => wordsIn(taught[island - 1] ?? []);

export const levelsOf = (island: number): number[] =>
  Array.from({ length: levelCount(island) }, (_, index) => index + 1);

export const ordinaryLevels = (island: number): number[] =>
  levelsOf(island).filter((level) => levelType(island, level) === LevelType.Ordinary);

/** The units of an island are dealt evenly to its ordinary levels. Where they are fewer, neighbours share one. */
const lessons = taught.map((units, i) => {
  const levels = ordinaryLevels(i + 1);
  const first = (index: number) => Math.floor((index * units.length) / levels.length);
  const end = (index: number) => Math.max(first(index + 1), first(index) + 1);
  return new Map(levels.map((level, index) => [level, units.slice(first(index), end(index))]));
});

const askedAt = (island: number, level: number): Unit[] => lessons[island - 1]?.get(level) ?? [];

/** What a level teaches. Reviews, the deep sea, and islands without lessons of their own only ask what others teach. */
export const lessonsAt = (island: number, level: number): Unit[] =>
  islandUnits[island - 1]?.length ? askedAt(island, level) : [];

/** Words of the books: children get there past all islands, so they begin with the words of island 4. */
const bookWords = wordsIn(taught.slice(3).flat());
const bookLevels = books.reduce((sum, levels) => sum + levels);
/**
 * Each book has as large a part of these words as of all levels, the first book the easiest part, and goes through it
 * theme by theme.
 */
const themes = new Map(books.map((levels, i) => [i + 7, planThemes(i, levels)]));

function planThemes(book: number, levels: number): Word[][] {
  const before = books.slice(0, book).reduce((sum, each) => sum + each, 0);
  const part = bookWords.slice(
    ...[before, before + levels].map((at) => (at * bookWords.length) / bookLevels),
  );
  const large = groups
    .map((group) => part.filter((word) => word.group === group))
    .filter((set) => set.length >= bookLevelSize / 2);
  const sets = large.length ? large : [bookWords];
  const size = sets.flat().length;
  let planned = 0;
  return sets.flatMap((set) => {
    const first = Math.round((planned * levels) / size);
    planned += set.length;
    const count = Math.round((planned * levels) / size) - first;
    // Levels of a small theme share words, levels of a large one leave some out.
    const room = Math.max(set.length - bookLevelSize, 0);
    return Array.from({ length: count }, (_, i) => {
      const from = Math.floor((i * room) / Math.max(count - 1, 1));
      return set.slice(from, from + bookLevelSize);
    });
  });
}

const themeWords = (island: number, level: number): Word[] => themes.get(island)?.[level - 1] ?? [];

/** What the words of a level in the deep sea are about, as its screen says it. */
export function levelTheme(island: number, level: number): string | undefined {
  const [word] = themeWords(island, level);
  return word && themeNames[word.group];
}

/** Longer words are too small to be read on the cell of a level. */
const SHORT = 8;

/** By which a level in the deep sea is known: its first short word with a picture, or else its shortest word. */
export function levelWord(island: number, level: number): Word | undefined {
  const words = themeWords(island, level);
  const isClear = ({ word, picture }: Word) => picture.length && word.length <= SHORT;
  return words.find(isClear) ?? words.toSorted((a, b) => a.word.length - b.word.length)[0];
}

/** A quiz asks the levels since the last one. */
function quizWords(island: number, level: number): Word[] {
  const since = level - islands[island - 1].quizEvery;
  const asked = ordinaryLevels(island).filter((each) => each > since && each < level);
  return spread([...new Set(asked.flatMap((each) => levelUnits(island, each).flat()))], quizSize);
}

/** So many items of a list, evenly from beginning to end. */
const spread = <T>(list: T[], count: number): T[] =>
  list.length <= count
    ? list
    : Array.from({ length: count }, (_, index) => list[Math.floor((index * list.length) / count)]);

const halve = <T>(list: T[], first: number): T[][] =>
  [list.slice(0, first), list.slice(first)].filter((half) => half.length);
