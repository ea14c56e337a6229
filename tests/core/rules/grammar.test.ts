/*
 * Checks how answers to grammar questions are judged and how a question is read out. In an answer
 * "|" stands between solutions that are equally right and ";" between the gaps of one sentence.
 * `isRight` judges the whole, `judge` gap by gap, and `isRightInSmallLetters` tells a slip in
 * capitals from a real mistake. How strict they are depends on `Type`.
 */
import { expect, it } from 'vitest';
import { isRight, isRightInSmallLetters, judge, readOut } from '../../../src/core/rules/grammar';

// Capitals count in type 1 and type 2, while type 2 forgives blanks around the word and a curly
// apostrophe. Type 3 also forgives extra blanks, full-width signs and a missing full stop, but not
// a wrong order or an empty answer.
it.each([
  [1, 'cats', 'cats', true],
  [1, 'cats', 'Cats', false],
  [2, "is not|isn't", 'isn’t', true],
  [2, 'boxes', ' boxes ', true],
  [2, 'boxes', 'Boxes', false],
  [2, 'watches;clock', 'watches', false],
  [2, 'watches;clock', 'watches;clock', true],
  [3, "I have two cats.|I've got two cats.", 'I have  two cats', true],
  [3, 'Yesterday I had a cold.', 'Yesterday， I had a cold。', true],
  [3, 'Is it a cat?', '', false],
  [3, 'Is it a cat?', 'it is a cat?', false],
] as const)('judges an answer of type %i: %s, given "%s"', (Type, Answer, given, right) => {
  expect(isRight({ Type, Answer }, given)).toBe(right);
});

it.each([
  ['i have a red ball.', true],
  ['I have a ball red.', false],
])('tells whether only capitals are wrong in "%s"', (given, only) => {
  // With capitals set aside the first sentence is right; the second has its words in the wrong
  // order.
  expect(isRightInSmallLetters({ Type: 3, Answer: 'I have a red ball.' }, given)).toBe(only);
});

it('tells which of the gaps is wrong', () => {
  // One result for each gap, in order: the first is right, and "clocks" fails alone.
  expect(judge({ Type: 2, Answer: 'watches;clock' }, 'watches;clocks')).toEqual([true, false]);
});

// Before the answer a gap is read as "..." and the hint in brackets is left out. Afterwards the
// first solution fills it: "watches", not "two watches". In type 1 "…" parts the gaps, and without
// a gap the answer is read alone. Type 3 reads nothing beforehand.
it.each([
  [1, 'I ____ nine.', 'am', 'I ... nine.', 'I am nine.'],
  [
    1,
    'I ____ like it, but I ____ afraid.',
    "don't … am not",
    'I ... like it, but I ... afraid.',
    "I don't like it, but I am not afraid.",
  ],
  [1, 'Which one is right?', 'on a cold day', 'Which one is right?', 'on a cold day'],
  [
    2,
    'I have ________ (watch) and a ________ .',
    'watches|two watches;clock',
    'I have ... and a ... .',
    'I have watches and a clock .',
  ],
  [3, '两只猫', 'Two cats.|Two cats!', '', 'Two cats.'],
] as const)('reads out a question of type %i: %s', (Type, Name, Answer, before, after) => {
  const question = { Type, Name, Answer };
  expect([readOut(question, false), readOut(question, true)]).toEqual([before, after]);
});
