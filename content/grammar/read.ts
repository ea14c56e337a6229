import type { GrammarStep } from '../../src/core/grammarRecords';
import { grammarSets } from '../../src/core/rules/grammar';
import { isDrawn } from '../art/things';
import { plainSigns, readText } from '../readText';
import type { Slip } from '../slips';

/** An example of a lesson's page: English, Chinese, and drawings that show it. */
export interface Example {
  en: string;
  cn: string;
  pictures: string[];
}

/** What a lesson's page tells, from top to bottom. */
export type Passage = { kind: 'text' | 'rule' | 'beware'; text: string } | ({ kind: 'example' } & Example);

export interface Task {
  line: number;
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

export interface Part {
  file: string;
  line: number;
  /** 0 where none is written. */
  number: number;
  name: string;
  page: Passage[];
}

export interface Lesson extends Part {
  tasks: Task[];
}

/** Its own page tells what it is about, before its lessons. */
export interface Chapter extends Part {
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
 * The signs may also be those of a Chinese keyboard. What can't be read or asked is left out and named.
 *
 * Players keep what they have won under the numbers of chapters and lessons: each takes its own along wherever it
 * moves, and a new one gets a number that none ever had.
 */
export function readChapters(file: string, text = readText(file)) {
  const chapters: Chapter[] = [];
  const slips: Slip[] = [];
  let lesson: Lesson | undefined;
  let step: GrammarStep = 0;
  /** Takes the indented lines. */
  let below = (_line: string) => {};

  function open<Opened extends Part>(part: Opened) {
    below = (line) => part.page.push(readPassage(line));
    return part;
  }

  function take(content: string, line: number) {
    below = () => {};
    const [, sign, rest] = /^(chapter|lesson|set|[?>]|_(?=\s))\s*(.*)$/.exec(content) ?? [];
    const [, number, name] = /^(\d*)\s*(.*)$/.exec(rest ?? '') ?? [];
    const part = { file, line, number: Number(number), name, page: [] };
    if (!sign)
      throw new Error(`"${content}": begin it with chapter, lesson, set, ?, _ or >, or with two blanks`);
    if (sign === 'chapter') {
      chapters.push(open({ ...part, lessons: [] }));
      lesson = undefined;
    } else if (sign === 'lesson') {
      lesson = open({ ...part, tasks: [] });
      chapters.at(-1)?.lessons.push(lesson);
      step = 0;
    } else if (sign === 'set') {
      const next = Number(rest);
      if (next in grammarSets && next > step) step = next as GrammarStep;
      else if (lesson) {
        // What follows may be tasks of another lesson, whose first line can't be read.
        lesson = undefined;
        throw new Error(`"${content}": a lesson has "set 25", then "set 50", then "set 100"`);
      }
    } else if (lesson && step) {
      const task: Task = { ...readTask(sign, rest), line, step, reason: '' };
      if (lesson.tasks.some(({ text }) => text === task.text))
        throw new Error(`"${task.text}" is asked twice`);
      lesson.tasks.push(task);
      below = (line) => {
        task.reason = `${task.reason} ${line}`.trim();
      };
    }
  }

  for (const [i, written] of plainSigns(text).split('\n').entries()) {
    const line = written.trim();
    if (!line || line.startsWith('#')) continue;
    try {
      if (/^\s/.test(written)) below(line);
      else take(line, i + 1);
    } catch (error) {
      slips.push({ file, line: i + 1, what: (error as Error).message });
    }
  }
  if (!chapters.some(({ lessons }) => lessons.length))
    slips.push({ file, what: 'has no lesson: begin with "chapter 1 NAME", then "lesson 1 NAME"' });
  return { chapters, slips };
}

function readPassage(line: string): Passage {
  const [, mark, text] = /^([=!*]?)\s*(.*)$/.exec(line) as RegExpExecArray;
  if (mark === '=') {
    const [words, drawings] = halves(text, '|');
    const [en, cn] = halves(words, ' / ');
    const pictures = drawings.split(/\s+/).filter(Boolean);
    const unknown = pictures.find((name) => !isDrawn(name));
    if (unknown)
      throw new Error(
        `"${en}": there is no drawing "${unknown}"; npx tsx content/art/find.ts WORD names some`,
      );
    return { kind: 'example', en, cn, pictures };
  }
  return { kind: mark ? MARKS[mark as keyof typeof MARKS] : 'text', text };
}

type Asked = Pick<Task, 'kind' | 'text' | 'options' | 'answers'>;

/** A task that can be asked and answered. */
function readTask(sign: string, line: string): Asked {
  const task = sign === '?' ? readChoice(line) : readWritten(sign === '_' ? 'gaps' : 'translate', line);
  const fault = faultOf(task);
  if (fault) throw new Error(`"${task.text}" ${fault}`);
  return task;
}

function readChoice(line: string): Asked {
  const [text, ...choices] = line.split('|').map((part) => part.trim());
  const options = choices.map((choice) => choice.replace(/^\*\s*/, ''));
  return { kind: 'choice', text, options, answers: [options.filter((_, i) => choices[i].startsWith('*'))] };
}

function readWritten(kind: 'gaps' | 'translate', line: string): Asked {
  const [text, answer] = halves(line, '=');
  const parts = kind === 'gaps' ? answer.split(/[;；]/) : [answer];
  return {
    kind,
    text,
    options: [],
    answers: parts.map((part) => part.split(' / ').map((way) => way.trim())),
  };
}

function faultOf({ kind, text, options, answers }: Asked) {
  if (kind === 'choice') {
    if (options.length < 2 || options.length > 4 || new Set(options).size < options.length)
      return 'needs two to four different options: "| *apples | apple"';
    if (answers[0].length !== 1) return 'needs one right option, with a star: "*apples"';
  }
  if (answers.flat().includes('')) return 'has no answer: write it behind "="';
  const gaps = text.match(/_{4,}/g)?.length ?? 0;
  if (kind === 'gaps' && gaps !== answers.length)
    return `has ${gaps} gaps of four "_" for ${answers.length} answers`;
}

function halves(text: string, between: string): [string, string] {
  const at = text.indexOf(between);
  return at < 0 ? [text.trim(), ''] : [text.slice(0, at).trim(), text.slice(at + between.length).trim()];
}
