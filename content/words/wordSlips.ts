import type { Slip } from '../slips';
import { lessonPath } from './lessonFiles';
import { lookThrough } from './lookThrough';
import { readLessons } from './readLessons';

/** All that is wrong with the lessons. */
export const wordSlips = (): Slip[] => [
  ...readLessons([lessonPath('try-out.txt')]).slips,
  ...lookThrough().slips,
];
