import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { grammarSets } from '../../src/core/rules/grammar';
import type { SectionId } from '../../src/core/tables/grammarSections';
import { textFiles } from '../textFiles';
import { type Lesson, type Part, readChapters } from './read';

/** The three sections, by the folder of their chapters. Files are in teaching order. */
const SECTIONS = { words: 1000, sentences: 1001, tenses: 1002 } satisfies Record<string, SectionId>;
const lessons = fileURLToPath(new URL('./lessons/', import.meta.url));

function readSection([folder, section]: [string, SectionId]) {
  const files = textFiles(join(lessons, folder)).map((file) => readChapters(file));
  return {
    section,
    chapters: files.flatMap(({ chapters }) => chapters),
    slips: files.flatMap(({ slips }) => slips),
  };
}

/** All that is written, finished or not. */
export const sections = Object.entries(SECTIONS).map(readSection);

/** So high numbers may go. Chapters that people add for themselves are counted from 50. */
export const MOST = { chapter: 99, lesson: 9 };

/**
 * Players keep what they have won under numbers. Of two that are the same, the first one is played: the other one was
 * copied to be written anew, and has yet to get its own.
 */
export const withOwnNumber = <Each extends Part>(parts: Each[], most: number) =>
  parts.filter(
    (part) =>
      part.number > 0 && part.number <= most && parts.find(({ number }) => number === part.number) === part,
  );

/** A set is also played when it has fewer tasks than it should, or some are left out: with `least` of them. */
export const tasksIn = ({ tasks }: Lesson) =>
  Object.entries(grammarSets).map(([step, { count }]) => ({
    least: Math.floor(count / 2) + 1,
    found: tasks.filter((task) => task.step === Number(step)).length,
  }));

/** No lesson is played before it has all its sets. */
export const isPlayed = (lesson: Lesson) => tasksIn(lesson).every(({ found, least }) => found >= least);

/** What is played. Ids are made of the numbers: chapter 3 of section 1002 is 100203, its lesson 2 is 1002032. */
export const chapters = sections
  .flatMap(({ section, chapters }) =>
    withOwnNumber(chapters, MOST.chapter).map((chapter) => {
      const id = section * 100 + chapter.number;
      const lessons = withOwnNumber(chapter.lessons, MOST.lesson)
        .filter(isPlayed)
        .map((lesson) => ({ ...lesson, id: id * 10 + lesson.number }));
      return { ...chapter, id, section, lessons };
    }),
  )
  .filter(({ lessons }) => lessons.length);

/** All that the lessons' pages show in English. */
export const grammarExamples = chapters
  .flatMap(({ page, lessons }) => [page, ...lessons.map((lesson) => lesson.page)])
  .flat()
  .filter((passage) => passage.kind === 'example');
