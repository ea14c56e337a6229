import { readdirSync, readFileSync } from 'node:fs';
import type { SectionId } from '../../src/core/tables/grammarSections';
import { type Chapter, type Lesson, readChapter } from './read';

/** The three sections, by the folder of their chapters. Files are in teaching order. */
const SECTIONS = { words: 1000, sentences: 1001, tenses: 1002 } satisfies Record<string, SectionId>;
const lessons = new URL('./lessons/', import.meta.url);

/** Ids are made of the numbers in the files: chapter 3 of section 1002 is 100203, its lesson 2 is 1002032. */
interface Placed {
  id: number;
  section: SectionId;
}
interface PlacedChapter extends Omit<Chapter, 'lessons'>, Placed {
  lessons: (Lesson & { id: number })[];
}

export const chapters: PlacedChapter[] = Object.entries(SECTIONS).flatMap(([folder, section]) =>
  readdirSync(new URL(`${folder}/`, lessons))
    .filter((name) => name.endsWith('.txt'))
    .sort((a, b) => Number.parseInt(a, 10) - Number.parseInt(b, 10))
    .map((name) => {
      const { lessons: all, ...chapter } = readChapter(
        readFileSync(new URL(`${folder}/${name}`, lessons), 'utf8'),
      );
      const id = section * 100 + chapter.number;
      return {
        ...chapter,
        id,
        section,
        lessons: all.map((lesson) => ({ ...lesson, id: id * 10 + lesson.number })),
      };
    }),
);

/** All that the lessons' pages show in English. */
export const grammarExamples = chapters
  .flatMap(({ page, lessons }) => [page, ...lessons.map((lesson) => lesson.page)])
  .flat()
  .filter((passage) => passage.kind === 'example');
