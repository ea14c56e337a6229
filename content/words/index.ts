import { first } from './lessons/first';
import { readLessons } from './read';

export type { Group, Word } from './Word';

/** Every word of the game, in teaching order. */
export const words = readLessons(first);
