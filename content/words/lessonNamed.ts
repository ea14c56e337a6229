import { lessonPath } from './lessonFiles';
import { readLesson } from './read';
import { entriesIn } from './readLessons';
import type { Word } from './Word';

/** The words of one lesson, finished or not: "island1/1-every-day". */
export const lessonNamed = (name: string): Word[] =>
  entriesIn([readLesson(lessonPath(`${name}.txt`))]).flatMap(({ word }) => word ?? []);
