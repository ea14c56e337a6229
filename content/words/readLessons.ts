import { type LevelOf, leaveOut } from './check';
import { type Entry, type Lesson, readLesson } from './read';

export const entriesIn = (lessons: Lesson[]) =>
  lessons.flatMap(({ units }) => units.flatMap(({ entries }) => entries));

/** A unit as large as two has lost the heading between them. */
export const isJoined = ({ entries }: { entries: Entry[] }) => entries.length >= 8;

/** Lessons without the words that can't be played, and what is wrong with these. */
export function readLessons(files: string[], levelOf?: LevelOf) {
  const lessons = files.map((file) => readLesson(file));
  return {
    lessons,
    slips: [...lessons.flatMap(({ slips }) => slips), ...leaveOut(entriesIn(lessons), levelOf)],
  };
}
