/*
 * Types words letter by letter into `CopiedWord` and checks how blanks, hyphens and other signs
 * fill in by themselves. `copy` asks for the expected letter, types it and notes how far the text
 * has got, until the word is done.
 */
import { expect, it } from 'vitest';
import { CopiedWord } from '../../../src/core/rules/wordPlay/CopiedWord';

/** What stands there after each right letter. */
function copy(text: string) {
  const word = new CopiedWord(text);
  const steps: string[] = [];
  // The loop relies on `expected` being accepted each time; otherwise it would not end.
  while (!word.isDone) {
    word.type(word.expected);
    steps.push(text.slice(0, word.length));
  }
  return steps;
}

// Signs come along with the letter before them, and at the start with the first letter. "?!" has
// no letters, yet takes one step.
it.each([
  ['cat', ['c', 'ca', 'cat']],
  ['go in', ['g', 'go ', 'go i', 'go in']],
  ["it's", ['i', "it'", "it's"]],
  ["'em!", ["'e", "'em!"]],
  ['T-shirt', ['T-', 'T-s', 'T-sh', 'T-shi', 'T-shir', 'T-shirt']],
  ['?!', ['?!']],
])('fills in all that is no letter: %s', (text, steps) => {
  expect(copy(text)).toEqual(steps);
});

it('takes only the next letter, in either case', () => {
  const word = new CopiedWord('Mum');
  // "u" is refused because "M" is due, and an empty text counts as wrong. After "m" the "U" is
  // taken, so two letters stand.
  expect([word.type('u'), word.type('m'), word.type(''), word.type('U'), word.length]).toEqual([
    ...[false, true, false, true, 2],
  ]);
});

it('tells which part of a phrase is typed, and its letters that are left', () => {
  const word = new CopiedWord("ice cream's");
  expect(word.part).toEqual({ number: 1, count: 2, letters: ['i', 'c', 'e'] });
  // The blank needs no typing: "c" and "r" already belong to the second part. The apostrophe is
  // not among the letters left.
  for (const letter of 'icecr') word.type(letter);
  expect(word.part).toEqual({ number: 2, count: 2, letters: ['e', 'a', 'm', 's'] });
});
