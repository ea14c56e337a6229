/*
 * Checks how far a player has come on the islands, which word modes are open, and how one word
 * list is packed into the sets for dictation, meaning and composing. The rules take plain values
 * and return new ones, so each case stands on its own.
 */
import { expect, it } from 'vitest';
import { reachOn, travelOn } from '../../../src/core/rules/islandProgress';
import { isModeOpen, passedModes, type WordMode } from '../../../src/core/rules/wordMode';
import { wordSets } from '../../../src/core/rules/wordSets';

// Done with the last level of an island, the player goes to the next one at level 0: 1-22 stays,
// 1-23 becomes 2-0.
it.each([
  [1, 22, 1, 22],
  [1, 23, 2, 0],
  [6, 35, 7, 0],
  [7, 37, 7, 37],
  [7, 38, 8, 0],
  [10, 48, 10, 48],
  [0, 0, 0, 0],
])('who has done island %i up to level %i is on island %i', (island, level, next, start) => {
  expect(travelOn({ island, level })).toEqual({ island: next, level: start });
});

it.each([
  ['a new player', 1, [1, 0], 1],
  ['a quiz holds nobody up', 2, [2, 4], 6],
  ['the last two reviews', 1, [1, 23], 25],
  ['an island behind', 1, [3, 2], 25],
  ['an island ahead', 3, [1, 20], 1],
])('%s: levels are open up to the right one', (_, at, [island, level], reach) => {
  // Levels 4, 8 to 24 and 25 hold nobody up on island 1, elsewhere 5, 10 to 30 and 31. After 1-23,
  // both 24 and 25 are such levels, so the reach is 25.
  const every = at === 1 ? 4 : 5;
  const last = at === 1 ? 25 : 31;
  expect(reachOn(at, { island, level }, (nr) => nr === last || nr % every === 0)).toBe(reach);
});

// Mode 2 does not wait for 4: both open once 0, 7, 3 and 1 are passed.
it('opens each mode by the one before it', () => {
  const open = (kept?: string) =>
    [0, 7, 3, 1, 4, 2].filter((mode) => isModeOpen(mode, passedModes(kept))) as WordMode[];
  expect(open()).toEqual([0]);
  expect(open('')).toEqual([0]);
  expect(open('0,7')).toEqual([0, 7, 3]);
  expect(open('0,7,3,1')).toEqual([0, 7, 3, 1, 4, 2]);
});

it('keeps words and meanings together in every set', () => {
  const words = ['cat', 'duck', 'cow'].map((word, i) => ({
    word,
    Cn: `猫鸭牛`[i],
    Symbol: `[${i}]`,
    SymbolUs: `[${'abc'[i]}]`,
    Phonic: word,
    Syllable: word,
    options: i ? [{ En: 'pig', Cn: '猪' }] : undefined,
    Also: i === 1 ? ['躲避'] : undefined,
  }));
  // The undefined entries hold the place of words without other meanings, so that index 1 is the
  // duck in every list.
  const lists = {
    Words: ['cat', 'duck', 'cow'],
    WordsCn: ['猫', '鸭', '牛'],
    WordsAlso: [undefined, ['躲避'], undefined],
    Symbols: ['[0]', '[1]', '[2]'],
    SymbolsUs: ['[a]', '[b]', '[c]'],
  };
  expect(wordSets.dictation(words, { index: 2, wrong: 1 })).toEqual({
    word: 'cat|duck|cow',
    wordCn: '猫|鸭|牛',
    lastIndex: 2,
    errorCount: 1,
  });
  expect(wordSets.meaning(words, 2)).toMatchObject({ ...lists, score: 2 });
  // The first word has no options but still gets an empty list, which keeps the lists in step.
  expect(wordSets.meaning(words, 2).options.map((options) => options.length)).toEqual([0, 1, 1]);
  expect(wordSets.compose(words, 1)).toEqual({ score: 1, wordData: lists });
});
