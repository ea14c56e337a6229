import { readFileSync } from 'node:fs';
import { islands, lessonPath, lessonsOf } from './lessonFiles';
import { readLessons, readUnits } from './read';
import type { Word } from './Word';

export type { Group, Word } from './Word';

/** What each island teaches, in units of words that belong together. */
export const islandUnits: Word[][][] = islands.map((island) =>
  lessonsOf(island).flatMap((file) => readUnits(readFileSync(file, 'utf8'))),
);

/** The units as they are written, each with a few words that belong together. */
export const lessonUnits: Word[][] = islandUnits.flat();

/** Every word of the game, in teaching order. */
export const words: Word[] = lessonUnits.flat();

// The list grows harder as it goes: a third of it is a stage.
for (const [i, word] of words.entries())
  word.stage = (Math.floor((i * 3) / words.length) + 1) as Word['stage'];

/** The long words of the try-out level, which belong to no island. */
export const tryOutWords: Word[] = readLessons(readFileSync(lessonPath('try-out.txt'), 'utf8'));
