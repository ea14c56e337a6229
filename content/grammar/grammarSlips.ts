import type { Slip } from '../slips';
import { words, wordsWithSlip } from '../words';
import { Vocabulary } from '../words/understood';
import { isPlayed, MOST, sections, tasksIn, withOwnNumber } from '.';
import type { Chapter, Lesson, Part, Task } from './read';

const learnt = new Vocabulary();
for (const word of [...words.map(({ word }) => word), ...wordsWithSlip]) learnt.learn(word);

const LONGEST = { text: 75, option: 28, answer: 46 };

/** What children would stumble over in a task, as far as a program can tell. */
function* taskFaults({ text, options, answers, reason }: Task) {
  if (!/[一-鿿]/.test(reason)) yield 'has no reason in Chinese: write it below, behind two blanks';
  if (text.length > LONGEST.text) yield `is longer than ${LONGEST.text} signs`;
  if (options.some(({ length }) => length > LONGEST.option))
    yield `has an option of more than ${LONGEST.option} signs`;
  if (answers.flat().some(({ length }) => length > LONGEST.answer))
    yield `has an answer of more than ${LONGEST.answer} signs`;
}

/** Each word that no lesson has taught, and the first task that has it. */
function unknownWords(tasks: Task[]) {
  const found = new Map<string, Task>();
  for (const task of tasks) {
    const { kind, text, options, answers } = task;
    const english = [kind === 'translate' ? '' : text.replace(/_{4,}/g, ' '), ...options, ...answers.flat()];
    for (const word of english.flatMap((line) => learnt.read(line).unknown))
      if (!found.has(word)) found.set(word, task);
  }
  return [...found];
}

function* lessonFaults(lesson: Lesson): Generator<Pick<Slip, 'line' | 'what'>> {
  const { line, name, page, tasks } = lesson;
  const sets = tasksIn(lesson);
  if (sets.some(({ found, count }) => found !== count)) {
    const [found, wanted] = (['found', 'count'] as const).map((key) =>
      sets.map((set) => set[key]).join(', '),
    );
    const outcome = isPlayed(lesson) ? '' : ', and is not played before';
    yield { line, what: `${name}: its sets 25, 50, 100 need ${wanted} tasks, and have ${found}${outcome}` };
  }
  if (!page.some(({ kind }) => kind === 'rule'))
    yield { line, what: `${name}: its page has no rule: write one behind "!"` };
  for (const task of tasks)
    for (const what of taskFaults(task)) yield { line: task.line, what: `"${task.text}" ${what}` };
}

const numberFaults = (parts: Part[], most: number): Slip[] =>
  parts
    .filter((part) => !withOwnNumber(parts, most).includes(part))
    .map(({ file, line, name }) => ({
      file,
      line,
      what: `${name}: needs a number from 1 to ${most} that no other has, and is not played before`,
    }));

/** All that is wrong with chapters of one section. */
export function chapterSlips({ chapters, slips }: { chapters: Chapter[]; slips: Slip[] }): Slip[] {
  return [
    ...slips,
    ...numberFaults(chapters, MOST.chapter),
    ...chapters.flatMap(({ file, lessons }) => [
      ...numberFaults(lessons, MOST.lesson),
      ...lessons.flatMap((lesson) => [...lessonFaults(lesson)]).map((fault) => ({ file, ...fault })),
      ...unknownWords(lessons.flatMap(({ tasks }) => tasks)).map(([word, { line, text }]) => ({
        file,
        line,
        what: `"${text}" has a word that nobody has taught: ${word}`,
      })),
    ]),
  ];
}

export const grammarSlips = () => sections.flatMap(chapterSlips);
