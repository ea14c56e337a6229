/*
 * Checks a lesson that has already been read and returns its faults as English sentences, an empty
 * list if there are none. `lessonFaults` gathers what `faultsOf` yields for each task, then looks
 * at the lesson as a whole: the size of its sets, repeated tasks, drawings and the rule on its
 * page. The vocabulary is filled once, when the module loads, and shared by all checks.
 */
import { grammarSets } from '../../src/core/rules/grammar';
import { isDrawn } from '../art/things';
import { words } from '../words';
import { Vocabulary } from '../words/understood';
import type { Lesson, Passage, Task } from './read';

const learnt = new Vocabulary();
for (const { word } of words) learnt.learn(word);

const gapsOf = (text: string) => text.match(/_{4,}/g)?.length ?? 0;
const LONGEST = { text: 75, option: 28, answer: 46 };

/** What is wrong with a task, as far as a program can tell. */
function* faultsOf({ kind, text, options, answers, reason }: Task) {
  // The text of a translation is Chinese, so its answers alone are read. Gaps become blanks, so
  // that their signs are not read as part of a word.
  const english =
    kind === 'translate' ? answers.flat() : [text.replace(/_{4,}/g, ' '), ...options, ...answers.flat()];
  const unknown = english.flatMap((line) => learnt.read(line).unknown);
  if (unknown.length) yield `nobody has taught ${[...new Set(unknown)].join(', ')}`;
  if (!/[一-鿿]/.test(reason)) yield 'has no reason in Chinese';
  if (text.length > LONGEST.text) yield 'is too long';
  // An empty list of ways needs its own test, as `some` finds nothing in it.
  if (answers.some((ways) => !ways.length || ways.some((way) => !way || way.length > LONGEST.answer)))
    yield 'has an answer that is empty or too long';
  if (kind === 'choice') {
    // A choice keeps all its right options in the first list, so two stars make two entries here.
    if (answers[0].length !== 1) yield 'needs one right option';
    if (options.length < 2 || options.length > 4 || new Set(options).size < options.length)
      yield 'needs two to four different options';
    if (options.some(({ length }) => length > LONGEST.option)) yield 'has too long an option';
  }
  if (kind === 'gaps' && gapsOf(text) !== answers.length)
    yield `has ${gapsOf(text)} gaps for ${answers.length} answers`;
}

const picturesOf = (page: Passage[]) =>
  page.flatMap((passage) => (passage.kind === 'example' ? passage.pictures : []));

/** All faults of a lesson, each with its place. */
export function lessonFaults({ name, page, tasks }: Lesson) {
  const faults = tasks.flatMap((task) =>
    [...faultsOf(task)].map((fault) => `${name}: "${task.text}" ${fault}`),
  );
  for (const [step, { count }] of Object.entries(grammarSets)) {
    // Keys of an object are strings, while a task's step is a number; without `Number` no task
    // would match.
    const found = tasks.filter((task) => task.step === Number(step)).length;
    if (found !== count) faults.push(`${name}: set ${step} has ${found} tasks in place of ${count}`);
  }
  const texts = tasks.map(({ text }) => text);
  // Keeps every text that stood earlier in the list: one asked three times is named twice.
  for (const text of texts.filter((each, i) => texts.indexOf(each) < i))
    faults.push(`${name}: "${text}" is asked twice`);
  for (const picture of picturesOf(page))
    if (!isDrawn(picture)) faults.push(`${name}: there is no drawing "${picture}"`);
  if (!page.some(({ kind }) => kind === 'rule')) faults.push(`${name}: its page has no rule`);
  return faults;
}
