/*
 * Checks the rules by which the games read a question: lists and groups, pools of wrong answers,
 * gaps in titles, and the sounds of letters and words. They are called directly, without a game on
 * the stage. Just the place of the right answer hangs on chance, which that test sets itself.
 */
import { afterEach, expect, it } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import {
  commaList,
  groupsOf,
  letterRun,
  partnersOf,
  soundsAlike,
  without,
} from '../../../src/core/rules/courseQuestions/lists';
import { wrongAnswers, wrongAnswersInCave, wrongParts } from '../../../src/core/rules/courseQuestions/pools';
import { fillGap, gapOf, shownAndSaid } from '../../../src/core/rules/courseQuestions/titles';
import { setRandom } from '../../../src/engine/random';
import { itemSound } from '../../../src/features/miniGames/record/media';
import { threeChoices } from '../../../src/features/miniGames/record/threeChoices';

afterEach(() => setRandom());

it('reads lists, runs and groups', () => {
  // An empty text is an empty list, not a list with one empty item, and a space after a comma
  // stays.
  expect([commaList(''), commaList('a, b'), letterRun('ABC')]).toEqual([[], ['a', ' b'], ['A', 'B', 'C']]);
  expect(groupsOf('ce,se|ve|')).toEqual([['ce', 'se'], ['ve'], []]);
  expect(partnersOf('apple|ant,bed')).toEqual([['apple', 'ant'], ['bed']]);
  // One item is taken out for each that is named: a goes once, so the second a stays, and c, which
  // isn't there, changes nothing.
  expect(without(['a', 'b', 'a'], ['a', 'c'])).toEqual(['b', 'a']);
});

it.each([
  ['', 'ce', 'ce', true],
  ['', 'ce', 'se', false],
  ['ce,se|ve|', 'ce', 'se', true],
  ['ce,se|ve|', 'ce', 've', false],
])('by "%s", %s and %s sound alike: %s', (option, one, other, alike) => {
  expect(soundsAlike(option, one, other)).toBe(alike);
});

// After the star comes a range, and after the comma what is left out of it. The cave turns the
// case round, so A-Z gives small letters, and without an option it takes both cases.
it.each([
  [wrongAnswers, 'cat,dog', 'catdog', 2],
  [wrongAnswers, '*[a-z]', 'abcdefghijklmnopqrstuvwxyz', 26],
  [wrongAnswers, '*[a-z,b]', 'acdefghijklmnopqrstuvwxyz', 25],
  [wrongAnswers, '*[A-Z]', 'ABCDEFGHIJKLMNOPQRSTUVWXYZ', 26],
  [wrongAnswers, '*[Aa-Zz,Aa]', 'BbCcDdEeFfGgHhIiJjKkLlMmNnOoPpQqRrSsTtUuVvWwXxYyZz', 25],
  [wrongAnswersInCave, '*[A-Z]', 'abcdefghijklmnopqrstuvwxyz', 26],
  [wrongAnswersInCave, '*[a-z]', 'ABCDEFGHIJKLMNOPQRSTUVWXYZ', 26],
  [wrongAnswersInCave, '', 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz', 52],
])('%o takes from "%s": %s', (read, option, letters, count) => {
  // The count tells pairs from single letters: Bb to Zz are 25 items, though 50 letters.
  expect([read(option).join(''), read(option).length]).toEqual([letters, count]);
});

it('has wrong parts for each part of a word, but never k beside c', () => {
  const option = '辅音|at,an,ap';
  expect(wrongParts(option, 0, 'm').join('')).toBe('bcdfghjklmnpqrstvwxyz');
  expect(wrongParts(option, 0, 'c')).not.toContain('k');
  expect(wrongParts(option, 0, 'k')).not.toContain('c');
  // Place 2 has no group of its own and gets the last one. The part that was asked for stays in
  // the list.
  expect([1, 2].map((place) => wrongParts(option, place, 'at'))).toEqual([
    ['at', 'an', 'ap'],
    ['at', 'an', 'ap'],
  ]);
});

// The last place begins above 0.65 and no later than 0.66, so a little before two thirds.
it.each([
  [0.32, 0],
  [0.65, 1],
  [0.66, 2],
])('by a chance of %d the right answer stands at place %d', (chance, place) => {
  setRandom(() => chance);
  // The pool holds the right answer too; three different choices show that it isn't offered twice.
  const choices = threeChoices('at', ['at', 'an', 'ap', 'ag']);
  expect([choices.length, new Set(choices).size]).toEqual([3, 3]);
  expect(choices.indexOf('at')).toBe(place);
});

it('shows one thing and says another', () => {
  expect(gapOf('听音填空:r__n')).toBe('r__n');
  expect(gapOf('听音选组合')).toBeUndefined();
  expect(fillGap('r__n', 'ai')).toBe('rain');
  expect(shownAndSaid('听单词，选组合|pet')).toEqual({ shown: '听单词，选组合', said: 'pet' });
});

// A letter, alone or as the pair Bb, has a letter sound. Two equal small letters like ee count as
// a word, and a word keeps its capital.
it.each([
  ['b', 'sound/smallgame/lettergame/bSound.wav'],
  ['Bb', 'sound/smallgame/lettergame/bSound.wav'],
  ['ee', '/assets/sounds/words/ee.wav'],
  ['May', '/assets/sounds/words/May.wav'],
])('%s sounds as %s', (item, path) => {
  expect(itemSound(item, 'Sound').replace(GameData.ASSETS_URL, '')).toBe(path);
});
