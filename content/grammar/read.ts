import type { GrammarStep } from '../../src/core/grammarRecords';
import { assign } from '../../src/engine/assign';

/** An example of a lesson's page: English, Chinese, and drawings that show it. */
export interface Example {
  en: string;
  cn: string;
  pictures: string[];
}

/** What a lesson's page tells, from top to bottom. */
export type Passage = { kind: 'text' | 'rule' | 'beware'; text: string } | ({ kind: 'example' } & Example);

export interface Task {
  /** The hardest set that was passed says how well a lesson is known; each has tasks of its own. */
  step: GrammarStep;
  kind: 'choice' | 'gaps' | 'translate';
  text: string;
  /** The options of a choice, in the order in which they are shown. */
  options: string[];
  /** All right answers, for each gap or for the one answer. */
  answers: string[][];
  /** Why the answer is right, in Chinese. */
  reason: string;
}

export interface Lesson {
  number: number;
  name: string;
  page: Passage[];
  tasks: Task[];
}

export interface Chapter {
  number: number;
  name: string;
  /** What the chapter is about, before its lessons. */
  page: Passage[];
  lessons: Lesson[];
}

const MARKS = { '!': 'rule', '*': 'beware' } as const;

/**
 * Reads a chapter written for people:
 *
 *     chapter 1 名词                            then its page, as below; its first example is also its sign
 *     lesson 1 名词的复数                       then its page:
 *       一个苹果是 an apple，两个苹果呢？         a text
 *       ! 两个或更多，名词后面加 s。             the rule, which stands out
 *       * fish 不变：one fish, two fish。        what is easily done wrong
 *       = two cats / 两只猫 | cat cat            an example with drawings (`npx tsx content/art/find.ts WORD`)
 *     set 25                                    5 tasks; then `set 50` with 8, and `set 100` with 10
 *     ? I have two ____. | *apples | apple      a choice of two to four; the right one has a star
 *     _ She has three ____ (box). = boxes       gaps, each of at least four signs, with what fills them: a; b
 *     > 我有两只猫。 = I have two cats. / I've got two cats.     to say in English, in every right way
 *       two 表示两个，所以 cat 要加 s。           below each task its reason
 *
 * Players keep what they have won under the numbers of chapters and lessons: each takes its own along wherever it
 * moves, and a new one gets a number that none ever had.
 */
export function readChapter(text: string): Chapter {
  const chapter: Chapter = { number: 0, name: '', page: [], lessons: [] };
  let page = chapter.page;
  let step: GrammarStep = 0;
  for (const line of text.split('\n')) {
    const lesson = chapter.lessons.at(-1);
    const task = lesson?.tasks.at(-1);
    const [word, rest] = halves(line, ' ');
    if (!line.trim() || line.startsWith('#')) continue;
    if (line.startsWith('  ') && task) task.reason = [task.reason, line.trim()].filter(Boolean).join(' ');
    else if (line.startsWith('  ')) page.push(readPassage(line.trim()));
    else if (word === 'chapter') assign(chapter, readHead(rest));
    else if (word === 'lesson') {
      page = [];
      chapter.lessons.push({ ...readHead(rest), page, tasks: [] });
    } else if (word === 'set') step = Number(rest) as GrammarStep;
    else if (lesson) lesson.tasks.push(readTask(word, rest, step));
    else throw new Error(`"${line}" stands in no lesson`);
  }
  return chapter;
}

function readHead(head: string) {
  const [number, name] = halves(head, ' ');
  if (!Number(number)) throw new Error(`"${head}" has no number`);
  return { number: Number(number), name };
}

function readPassage(line: string): Passage {
  const [mark, text] = halves(line, ' ');
  if (mark === '=') {
    const [words, pictures] = halves(text, ' | ');
    const [en, cn] = halves(words, ' / ');
    return { kind: 'example', en, cn, pictures: pictures ? pictures.split(' ') : [] };
  }
  const kind = MARKS[mark as keyof typeof MARKS];
  return kind ? { kind, text } : { kind: 'text', text: line };
}

function readTask(mark: string, line: string, step: GrammarStep): Task {
  const task = { step, reason: '', options: [] };
  if (mark === '?') {
    const [text, ...choices] = line.split(' | ').map((part) => part.trim());
    const right = choices.filter((choice) => choice.startsWith('*')).map((choice) => choice.slice(1));
    const options = choices.map((choice) => choice.replace(/^\*/, ''));
    return { ...task, kind: 'choice', text, options, answers: [right] };
  }
  const [text, answer] = halves(line, ' = ');
  if (mark === '_')
    return { ...task, kind: 'gaps', text, answers: answer.split(';').map((gap) => ways(gap)) };
  if (mark === '>') return { ...task, kind: 'translate', text, answers: [ways(answer)] };
  throw new Error(`"${mark} ${line}" is no task`);
}

const ways = (text: string) => text.split(' / ').map((way) => way.trim());

function halves(text: string, between: string): [string, string] {
  const at = text.indexOf(between);
  return at < 0 ? [text.trim(), ''] : [text.slice(0, at).trim(), text.slice(at + between.length).trim()];
}
