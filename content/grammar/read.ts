import type { GrammarStep } from '../../src/core/grammarRecords';
import { grammarSets } from '../../src/core/rules/grammar';
import { isDrawn } from '../art/things';
import { undrawn } from '../art/undrawn';
import { plainSigns, readText } from '../readText';
import { type Fault, faultIn, type Slip, slipAt, Unfit } from '../slips';
import { readSentence } from '../words/read';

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
    step = 0;
    below = (line) => part.page.push(readPassage(line));
    return part;
  }

  function take(content: string, line: number) {
    below = () => {};
    const [, begin, rest] = /^(chapter|lesson|set|[?>]|_(?=\s))\s*(.*)$/i.exec(content) ?? [];
    const sign = begin?.toLowerCase();
    const [, number, name] = /^(\d*)\s*(.*)$/.exec(rest ?? '') ?? [];
    const part = { file, line, number: Number(number), name, page: [] };
    if (!sign)
      throw new Unfit(
        '这一行要用 chapter、lesson、set、?、_ 或 > 开头，说明前面要空两格',
        'begin it with chapter, lesson, set, ?, _ or >, or with two blanks',
      );
    if (sign === 'chapter') {
      chapters.push(open({ ...part, lessons: [] }));
      lesson = undefined;
    } else if (sign === 'lesson') {
      lesson = open({ ...part, tasks: [] });
      chapters.at(-1)?.lessons.push(lesson);
    } else if (sign === 'set') {
      const next = Number(rest);
      if (next in grammarSets && next > step) step = next as GrammarStep;
      else if (lesson) {
        // What follows may be tasks of another lesson, whose first line can't be read.
        lesson = undefined;
        throw new Unfit(
          '一课里依次要有“set 25”“set 50”“set 100”',
          'a lesson has "set 25", then "set 50", then "set 100"',
        );
      }
    } else if (lesson && step) {
      const task: Task = { ...readTask(sign, rest), line, step, reason: '' };
      if (lesson.tasks.some(({ text }) => text === task.text))
        throw new Unfit('这道题出了两次', 'is asked twice');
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
      // Chats take the blanks before the lines of a page away.
      if (/^\s/.test(written) || (!step && /^([!*]|=(?!=))/.test(line))) below(line);
      else take(line, i + 1);
    } catch (error) {
      slips.push(slipAt({ file, line: i + 1, text: line }, faultIn(error)));
    }
  }
  if (!chapters.some(({ lessons }) => lessons.length))
    slips.push({
      file,
      fault: [
        '没有课。请先写“chapter 编号 名称”，下一行写“lesson 1 名称”',
        'has no lesson: begin with "chapter 1 NAME", then "lesson 1 NAME"',
      ],
    });
  return { chapters, slips };
}

function readPassage(line: string): Passage {
  const [, mark, text] = /^([=!*]?)\s*(.*)$/.exec(line) as RegExpExecArray;
  if (mark === '=') {
    const [words, drawings] = halves(text, '|');
    const pictures = drawings.split(/\s+/).filter(Boolean);
    const unknown = pictures.find((name) => !isDrawn(name));
    if (unknown)
      throw new Unfit(
        ...undrawn(unknown, [
          '运行 npx tsx content/art/find.ts 单词，可以找图',
          'npx tsx content/art/find.ts WORD names some',
        ]),
      );
    return { kind: 'example', ...readSentence(words), pictures };
  }
  return { kind: mark ? MARKS[mark as keyof typeof MARKS] : 'text', text };
}

type Asked = Pick<Task, 'kind' | 'text' | 'options' | 'answers'>;

/** A task that can be asked and answered. */
function readTask(sign: string, line: string): Asked {
  const task = sign === '?' ? readChoice(line) : readWritten(sign === '_' ? 'gaps' : 'translate', line);
  const fault = faultOf(task);
  if (fault) throw new Unfit(...fault);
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

const CHINESE = /[一-鿿]/;

function faultOf({ kind, text, options, answers }: Asked): Fault | undefined {
  if (kind === 'choice') {
    if (options.length < 2 || options.length > 4 || new Set(options).size < options.length)
      return [
        '要有两到四个不同的选项：“| *apples | apple”',
        'needs two to four different options: "| *apples | apple"',
      ];
    if (answers[0].length !== 1)
      return ['要有一个正确选项，前面加星号：“*apples”', 'needs one right option, with a star: "*apples"'];
  }
  if (answers.flat().includes('')) return ['没有答案，请写在“=”后面', 'has no answer: write it behind "="'];
  if (kind === 'translate' && answers.flat().some((answer) => CHINESE.test(answer)))
    return ['中文要写在“=”前面，英文写在后面', 'write the Chinese before "=", and the English behind it'];
  const gaps = text.match(/_{4,}/g)?.length ?? 0;
  if (kind === 'gaps' && gaps !== answers.length)
    return [
      `有 ${gaps} 个空（四个“_”才是一个空），却有 ${answers.length} 个答案；答案之间用“;”隔开`,
      `has ${gaps} gaps of four "_" for ${answers.length} answers`,
    ];
}

function halves(text: string, between: string): [string, string] {
  const at = text.indexOf(between);
  return at < 0 ? [text.trim(), ''] : [text.slice(0, at).trim(), text.slice(at + between.length).trim()];
}
