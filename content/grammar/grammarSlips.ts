/*
 * Finds what is wrong with the chapters of the grammar course and names it in Chinese and English,
 * with its place. `chapterSlips` puts the slips found while reading first, then adds those of
 * numbers, lessons, tasks and words. `grammarSlips` does this for all sections, and single files
 * can be checked through `chapterSlips` as well. Options, stars and gaps are not checked again,
 * since `readChapters` leaves out tasks that fail there.
 */
import { type Fault, type Slip, slipAt } from '../slips';
import { words, wordsWithSlip } from '../words';
import { Vocabulary } from '../words/understood';
import { isPlayed, MOST, sections, tasksIn, withOwnNumber } from '.';
import type { Chapter, Lesson, Part, Task } from './read';

const learnt = new Vocabulary();
// Words that have a slip themselves count as taught too, so a fault in a word's own entry doesn't
// show up again in each lesson that uses it.
for (const word of [...words.map(({ word }) => word), ...wordsWithSlip]) learnt.learn(word);

const LONGEST = { text: 75, option: 28, answer: 46 };

/** What children would stumble over in a task, as far as a program can tell. */
function* taskFaults({ text, options, answers, reason }: Task): Generator<Fault> {
  // A task without a reason has an empty one, which fails this test as well.
  if (!/[一-鿿]/.test(reason))
    yield [
      '没有用中文说明理由，请写在下一行，前面空两格',
      'has no reason in Chinese: write it below, behind two blanks',
    ];
  if (text.length > LONGEST.text)
    yield [`超过了 ${LONGEST.text} 个字符`, `is longer than ${LONGEST.text} signs`];
  if (options.some(({ length }) => length > LONGEST.option))
    yield [`有的选项超过了 ${LONGEST.option} 个字符`, `has an option of more than ${LONGEST.option} signs`];
  if (answers.flat().some(({ length }) => length > LONGEST.answer))
    yield [`有的答案超过了 ${LONGEST.answer} 个字符`, `has an answer of more than ${LONGEST.answer} signs`];
}

/** Each word that no lesson has taught, and the first task that has it. */
function unknownWords(tasks: Task[]) {
  // A Map keeps the order in which words were found, and the test below keeps the first task for
  // each.
  const found = new Map<string, Task>();
  for (const task of tasks) {
    const { kind, text, options, answers } = task;
    const english = [kind === 'translate' ? '' : text.replace(/_{4,}/g, ' '), ...options, ...answers.flat()];
    for (const word of english.flatMap((line) => learnt.read(line).unknown))
      if (!found.has(word)) found.set(word, task);
  }
  return [...found];
}

function* lessonSlips(lesson: Lesson): Generator<Slip> {
  const { file, line, name, page, tasks } = lesson;
  if (!isPlayed(lesson)) {
    // Makes two lists in the order of the sets. For sets of 5, 8 and 10 tasks, `least` reads "3,
    // 5, 6", as more than half must be there.
    const [found, least] = (['found', 'least'] as const).map((key) =>
      tasksIn(lesson)
        .map((set) => set[key])
        .join(', '),
    );
    yield {
      file,
      line,
      name,
      fault: [
        `set 25、50、100 里至少要有 ${least} 道题，现在有 ${found} 道。改好之前不会出现`,
        `its sets 25, 50, 100 need at least ${least} tasks, and have ${found}; it is not played before`,
      ],
    };
  }
  if (!page.some(({ kind }) => kind === 'rule'))
    yield {
      file,
      line,
      name,
      fault: ['讲解里没有规则，请写一行，用“!”开头', 'its page has no rule: write one behind "!"'],
    };
  for (const task of tasks)
    for (const fault of taskFaults(task)) yield slipAt({ file, line: task.line, text: task.text }, fault);
}

function numberSlips(parts: Part[], most: number, first = 1): Slip[] {
  // `withOwnNumber` hands back the same objects, so `includes` below can compare by identity: of
  // two parts with one number, the later is named.
  const played = withOwnNumber(parts, most);
  // One above the highest number played, but not below `first`: with chapters 1 to 12 played and
  // `first` at 50 it is 50, and once 50 and 51 are played it is 52.
  const free = Math.max(first - 1, ...played.map(({ number }) => number)) + 1;
  return parts
    .filter((part) => !played.includes(part))
    .map(({ file, line, name, number }) => ({
      file,
      line,
      name,
      fault:
        number > most
          ? [`编号最大是 ${most}。改好之前不会出现`, `has a number above ${most}, and is not played before`]
          : [
              `要有自己的编号，例如 ${free}。改好之前不会出现`,
              `needs a number of its own, as ${free}, and is not played before`,
            ],
    }));
}

/** All that is wrong with chapters of one section. */
export function chapterSlips({ chapters, slips }: { chapters: Chapter[]; slips: Slip[] }): Slip[] {
  // Lesson numbers are compared within their chapter, so each chapter may have its own lesson 1.
  // Unknown words are gathered over a whole chapter, which names each of them once, at the first
  // task that has it.
  return [
    ...slips,
    ...numberSlips(chapters, MOST.chapter, 50),
    ...chapters.flatMap(({ file, lessons }) => [
      ...numberSlips(lessons, MOST.lesson),
      ...lessons.flatMap((lesson) => [...lessonSlips(lesson)]),
      ...unknownWords(lessons.flatMap(({ tasks }) => tasks)).map(([word, { line, text }]) =>
        slipAt({ file, line, text }, [
          `有一个没教过的单词：${word}`,
          `has a word that nobody has taught: ${word}`,
        ]),
      ),
    ]),
  ];
}

export const grammarSlips = () => sections.flatMap(chapterSlips);
