import { createHash } from 'node:crypto';
import { chapters } from '../../content/grammar';
import type { Task } from '../../content/grammar/read';
import type { GrammarStep } from '../../src/core/grammarRecords';
import type { GrammarQuestion } from '../../src/net/protocol/grammar';
import { picturedWord } from './picturedWord';

/** How a player stands with grammar. */
export interface Grammar {
  /** The hardest set that was passed, by lesson. */
  steps: Record<number, GrammarStep>;
  /** Chapters whose practice was passed. */
  practised: number[];
  /** Questions that were answered wrong and not right since, and those that were mended once. */
  errors: number[];
  mended: number[];
}

const TYPES = { choice: 1, gaps: 2, translate: 3 } as const;
const TITLES = { choice: '选择正确的答案', gaps: '用正确的形式填空', translate: '把句子翻译成英语' };
/** A gap has room for its longest answer, and doesn't tell by its length how long that is. */
const ROOM = 3;

function question(task: Task, Id: number): GrammarQuestion {
  const [Opt1, Opt2, Opt3, Opt4] = task.options;
  const room = Math.max(...task.answers.flat().map(({ length }) => length)) + ROOM;
  return {
    Id,
    Type: TYPES[task.kind],
    Title: TITLES[task.kind],
    Name: task.kind === 'gaps' ? task.text.replace(/_{4,}/g, '_'.repeat(room)) : task.text,
    Opt1,
    Opt2,
    Opt3,
    Opt4,
    Answer: task.answers.map((ways) => ways.join('|')).join(';'),
    Difficulty: task.step,
    Reason: task.reason,
    Picture: picturedWord(task),
  };
}

/** The error book keeps a question by its number, which comes from its words: other questions may be put before it. */
const numberOf = (lesson: number, { text }: Task) =>
  createHash('sha256').update(`${lesson} ${text}`).digest().readUInt32BE() >>> 1;

/** Lessons with their questions. */
export const grammarLessons = chapters.flatMap((chapter) =>
  chapter.lessons.map(({ id, name, tasks }) => ({
    id,
    name,
    chapter: chapter.id,
    section: chapter.section,
    questions: tasks.map((task) => question(task, numberOf(id, task))),
  })),
);

export const lessonsOf = (chapter: number) => grammarLessons.filter((lesson) => lesson.chapter === chapter);

/** The practice over a chapter takes so many of each lesson, from easy to hard. */
const PRACTISED = 8;

export const practiceOf = (chapter: number) =>
  lessonsOf(chapter).flatMap(({ questions }) =>
    questions.filter((_, i) => (i * PRACTISED) % questions.length < PRACTISED),
  );

/** The achievements ask for 5 green, 10 blue and 15 purple lamps. A better lamp counts as the lesser ones, too. */
const COLOURS: Record<number, GrammarStep> = { 5: 25, 10: 50, 15: 100 };

export const lampsFor = ({ steps }: Grammar, wanted: number) =>
  Object.values(steps).filter((step) => step >= (COLOURS[wanted] ?? 25)).length;
