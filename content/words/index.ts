import { checkWords } from './check';
import { part1 } from './lessons/part1';
import { part2 } from './lessons/part2';
import { part3 } from './lessons/part3';
import { part4 } from './lessons/part4';
import { part5 } from './lessons/part5';
import { tryOut } from './lessons/tryOut';
import { readLessons } from './read';
import type { Word } from './Word';

export type { Group, Word } from './Word';

/** Every word of the game, in teaching order. */
export const words: Word[] = checkWords(readLessons(part1 + part2 + part3 + part4 + part5)).map(
  // The list grows harder as it goes: a third of it is a stage.
  (word, index, { length }) => ({ ...word, stage: (Math.floor((index * 3) / length) + 1) as Word['stage'] }),
);

/** The long words of the try-out level, which belong to no island. */
export const tryOutWords: Word[] = checkWords(readLessons(tryOut));
