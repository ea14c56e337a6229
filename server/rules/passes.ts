import { lessonsAt } from '../../content/words/levels';
import type { WordMode } from '../../src/core/rules/wordMode';

/**
 * What was passed, as it was passed: the words that were asked together, with the modes, as in "cat|hat|dog": "073". Lessons
 * may change, this stays. Reviews and the deep sea ask what others teach, so they go by their place: "2-5-1".
 */
export type Passes = Readonly<Record<string, string>>;

export const namesIn = ({ entries }: { entries: readonly { name: string }[] }) =>
  entries.map(({ name }) => name);

/** Words have no digits. */
export const isPlace = (name: string) => /^\d/.test(name);

/** What a unit of an island is passed by. */
export function namesAt(island: number, level: number, unit: number) {
  const lesson = lessonsAt(island, level)[unit - 1];
  return lesson ? namesIn(lesson) : [`${island}-${level}-${unit}`];
}

/** What is known of a word. */
interface Known {
  /** In which it was passed, in whatever unit. */
  modes: string;
  /** The name of its first unit: the first word of that which was new then, so that no two have the same. */
  unit: string;
}

type Words = Map<string, Known>;

/** What follows from passes: the words, and how many are known in each mode as long as nothing more is passed. */
interface Reckoned {
  words: Words;
  counts: Partial<Record<WordMode, number>>;
}

const reckoned = new WeakMap<Passes, Reckoned>();

const firstNew = (names: readonly string[], words: Words) =>
  names.find((name) => !words.has(name)) ?? names[0];

function note(words: Words, names: readonly string[], modes: string) {
  const unit = firstNew(names, words);
  for (const name of names) {
    const word = words.get(name) ?? { modes: '', unit };
    words.set(name, word);
    for (const mode of modes) if (!word.modes.includes(mode)) word.modes += mode;
  }
}

export function knownIn(passes: Passes) {
  const before = reckoned.get(passes);
  if (before) return before;
  const words: Words = new Map();
  for (const [names, modes] of Object.entries(passes)) note(words, names.split('|'), modes);
  const known: Reckoned = { words, counts: {} };
  reckoned.set(passes, known);
  return known;
}

export function pass(passes: Record<string, string>, names: readonly string[], mode: WordMode) {
  const unit = names.join('|');
  const modes = Object.hasOwn(passes, unit) ? passes[unit] : '';
  if (modes.includes(`${mode}`)) return;
  const known = knownIn(passes);
  note(known.words, names, `${mode}`);
  known.counts = {};
  passes[unit] = `${modes}${mode}`;
}

/** The modes that half of these words have: a unit stays passed when some of its words are new, and others gone. */
export function passedOf(passes: Passes, names: readonly string[]): WordMode[] {
  const { words } = knownIn(passes);
  const passed = names.map((name) => words.get(name)?.modes ?? '').join('');
  const count = (mode: string) => passed.split(mode).length - 1;
  return [...new Set(passed)].filter((mode) => 2 * count(mode) >= names.length).map(Number);
}

/** The name by which all else is kept of a unit. It goes with most of its words, wherever lessons put them. */
export function nameOf(passes: Passes, names: readonly string[]) {
  const { words } = knownIn(passes);
  const own = firstNew(names, words);
  const units = names.map((name) => words.get(name)?.unit ?? own);
  const isMost = (unit: string) => 2 * units.filter((each) => each === unit).length > units.length;
  return units.find(isMost) ?? units[0];
}
