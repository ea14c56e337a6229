import { islands, lessonPath, lessonsOf } from './lessonFiles';
import type { Entry } from './read';
import { entriesIn, readLessons } from './readLessons';
import type { Group, Word } from './Word';

export type { Group, Word } from './Word';

/** Words that belong together. */
export interface Unit {
  group: Group;
  /** As they are written, also those that can't be played just now: a slip takes nothing that players have passed. */
  entries: Entry[];
  words: Word[];
}

/** Those of which some words can be played. */
export const withWords = (units: Omit<Unit, 'words'>[]): Unit[] =>
  units
    .map((unit) => ({ ...unit, words: unit.entries.flatMap(({ word }) => word ?? []) }))
    .filter(({ words }) => words.length);

const files = islands.map(lessonsOf);
const { lessons } = readLessons(files.flat());

/** What each island teaches. */
export const islandUnits: Unit[][] = files.map((own) =>
  withWords(lessons.flatMap(({ file, units }) => (own.includes(file) ? units : []))),
);

export const lessonUnits: Unit[] = islandUnits.flat();

/** Told of lessons that have lost all their words. */
export const lostLessons = lessons.flatMap((lesson) => (entriesIn([lesson]).length ? [] : lesson.slips));

/** Each word once, in teaching order. */
export const wordsIn = (units: Unit[]): Word[] => [...new Set(units.flatMap((unit) => unit.words))];

/** Every word of the game. */
export const words: Word[] = wordsIn(lessonUnits);

/** Those that come back when their slips are mended: whoever names them is right. */
export const wordsWithSlip = new Set(entriesIn(lessons).flatMap(({ name, word }) => (word ? [] : name)));

// The list grows harder as it goes: a third of it is a stage.
for (const [i, word] of words.entries())
  word.stage = (Math.floor((i * 3) / words.length) + 1) as Word['stage'];

const tryOut = readLessons([lessonPath('try-out.txt')]);
export const tryOutSlips = tryOut.slips;

/** The long words of the try-out level, which belong to no island. */
export const tryOutEntries = entriesIn(tryOut.lessons);
export const tryOutWords: Word[] = tryOutEntries.flatMap(({ word }) => word ?? []);
