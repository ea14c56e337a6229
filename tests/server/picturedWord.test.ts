/*
 * Looks up fill-in sentences of the grammar lessons by their own text and checks which picture
 * each one carries.
 */
import { expect, it } from 'vitest';
import { grammarLessons } from '../../server/rules/grammar';

/**
 * Where two questions share a sentence, the later one's picture wins.
 */
const pictures = Object.fromEntries(
  grammarLessons.flatMap(({ questions }) => questions.map(({ Name, Picture }) => [Name, Picture])),
);

it.each([
  ['I can see ____ elephant.', 'elephant'],
  ['I have two ____.', 'two'],
  ['The farmer has ten ____.', 'ten'],
  ['There are many ____ in the lake.', undefined],
])('"%s" shows no single thing where it speaks of several', (sentence, picture) => {
  expect(pictures[sentence]).toBe(picture);
});
