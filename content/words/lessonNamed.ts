import { readFileSync } from 'node:fs';
import { lessonPath } from './lessonFiles';
import { readLessons } from './read';
import type { Word } from './Word';

/** The words of one lesson, finished or not: "island1/1-every-day". */
export const lessonNamed = (name: string): Word[] =>
  readLessons(readFileSync(lessonPath(`${name}.txt`), 'utf8'));
