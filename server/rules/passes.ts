import { lessonsAt, levelType, levelUnits } from '../../content/words/levels';
import { LevelType } from '../../src/core/rules/levelType';
import type { WordMode } from '../../src/core/rules/wordMode';

/**
 * What was passed, as it was passed: the words that were asked together, with the modes, as in "cat|hat|dog": "073". Lessons
 * may change, this stays. Levels that only ask what others teach go by their place: "2-5-1". Where these are no reviews,
 * as in the deep sea, words are learnt as well, and stand behind it: "7-1-1|whale|shark".
 */
export type Passes = Readonly<Record<string, string>>;

export const namesIn = ({ entries }: { entries: readonly { name: string }[] }) =>
  entries.map(({ name }) => name);

/** What belongs to a unit is kept under one of its words: whichever comes first by now, it is the one that did then. */
export const nameIn = (kept: object, names: readonly string[]) =>
  names.find((name) => Object.hasOwn(kept, name)) ?? names[0];

/** "2-5-1". No word looks so, not even one with a slip, as "3D". */
export const isPlace = (name: string) => /^\d+-\d+-\d/.test(name);

/** What was learnt with a pass, by what it is kept under. */
export const wordsIn = (unit: string) => unit.split('|').slice(isPlace(unit) ? 1 : 0);

/** What a unit of an island is passed by. */
export function namesAt(island: number, level: number, unit: number) {
  const lesson = lessonsAt(island, level)[unit - 1];
  return lesson ? namesIn(lesson) : [`${island}-${level}-${unit}`];
}

/** The same for all units of a level. */
export const unitNames = (island: number, level: number) =>
  levelUnits(island, level).map((_, i) => namesAt(island, level, i + 1));

/** What a pass of it is kept under. */
export function keptAs(island: number, level: number, unit: number) {
  const names = namesAt(island, level, unit);
  if (!isPlace(names[0]) || levelType(island, level) !== LevelType.Ordinary) return names;
  return [...names, ...(levelUnits(island, level)[unit - 1] ?? []).map(({ word }) => word)];
}

/** What follows from passes, and how many words are known in each mode as long as nothing more is passed. */
interface Known {
  /** The modes in which each word was passed, in whatever unit of the islands, and each place: "2-5-1". */
  words: Map<string, string>;
  /** The same by island, for words that were asked there while others taught them. */
  asked: Map<number, Map<string, string>>;
  counts: Partial<Record<WordMode, number>>;
}

const reckoned = new WeakMap<Passes, Known>();

/** The modes that were passed here or there. */
export const either = (some = '', others = '') =>
  some && others && some !== others ? [...new Set(some + others)].join('') : some || others;

function note({ words, asked }: Known, unit: string, modes: string) {
  const [first, ...rest] = unit.split('|');
  words.set(first, either(words.get(first), modes));
  const island = isPlace(unit) ? Number.parseInt(unit, 10) : 0;
  const there = island ? (asked.get(island) ?? new Map<string, string>()) : words;
  if (island) asked.set(island, there);
  for (const word of rest) there.set(word, either(there.get(word), modes));
}

export function knownIn(passes: Passes) {
  const before = reckoned.get(passes);
  if (before) return before;
  const known: Known = { words: new Map(), asked: new Map(), counts: {} };
  for (const [unit, modes] of Object.entries(passes)) note(known, unit, modes);
  reckoned.set(passes, known);
  return known;
}

export function pass(passes: Record<string, string>, names: readonly string[], ...modes: WordMode[]) {
  const unit = names.join('|');
  const before = Object.hasOwn(passes, unit) ? passes[unit] : '';
  const passed = either(before, modes.join(''));
  if (passed === before) return;
  const known = knownIn(passes);
  note(known, unit, passed);
  known.counts = {};
  passes[unit] = passed;
}

/** The modes that half of these words have: a unit stays passed when some of its words are new, and others gone. */
export function passedOf(passes: Passes, names: readonly string[], island = 0): WordMode[] {
  const { words, asked } = knownIn(passes);
  // What an island asked while others taught it stays won there once it teaches the same itself.
  const there = asked.get(island);
  const passed = names.map((name) => either(words.get(name), there?.get(name)));
  const count = (mode: string) => passed.filter((modes) => modes.includes(mode)).length;
  return [...new Set(passed.join(''))].filter((mode) => 2 * count(mode) >= names.length).map(Number);
}

/** The modes in which a unit of an island was passed. */
export const modesAt = (passes: Passes, island: number, level: number, unit: number) =>
  passedOf(passes, namesAt(island, level, unit), island);
