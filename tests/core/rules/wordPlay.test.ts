/*
 * Checks the rules for playing through a list of words: the order in which they are asked, where
 * the list comes from and where it is resumed, how a word or its meaning is found in a sentence,
 * and which symbols are shown. The order is the core of it. The queue hands out indexes, is told
 * of misses, and puts the missed words in again between the new ones.
 */
import { expect, it } from 'vitest';
import { findInSentence } from '../../../src/core/rules/wordPlay/findInSentence';
import { findMeaning } from '../../../src/core/rules/wordPlay/findMeaning';
import { sourceOf, startOf } from '../../../src/core/rules/wordPlay/sources';
import { WordQueue } from '../../../src/core/rules/wordPlay/WordQueue';
import { spokenSymbol, studyWords } from '../../../src/core/rules/wordPlay/wordSet';

/** Letters name the words in their order; each miss is used up. */
function order(words: string, misses: string, queue = new WordQueue(words.length)) {
  const left = [...misses];
  let asked = '';
  for (let next = queue.next(); next; next = queue.next()) {
    const word = words[next.index];
    asked += word;
    // A miss has to be reported before the next word is fetched: after the last word the queue
    // would otherwise end with undefined.
    if (!left.includes(word)) continue;
    left.splice(left.indexOf(word), 1);
    queue.miss(next.index);
  }
  return asked;
}

// Missed words come back after every three new ones and are asked until they are right. For "AAC"
// that is ABC, then A and C, then A once more, and only then D. What is missed in a shorter last
// group comes back at the end.
it.each([
  ['ABCDEF', '', 'ABCDEF'],
  ['ABCDEF', 'B', 'ABCBDEF'],
  ['ABCDEFG', 'D', 'ABCDEFDG'],
  ['ABCDEF', 'AC', 'ABCACDEF'],
  ['ABCD', 'AAC', 'ABCACAD'],
  ['ABCDE', 'EE', 'ABCDEEE'],
  ['AB', 'AB', 'ABAB'],
  ['', '', ''],
])('asks %s, of which %s are missed, as %s', (words, misses, asked) => {
  expect(order(words, misses)).toBe(asked);
});

it('asks a word once more, however often it was missed before', () => {
  const queue = new WordQueue(1);
  queue.next();
  queue.miss(0);
  queue.miss(0);
  expect([queue.next()?.isRepeated, queue.next()]).toEqual([true, undefined]);
});

it('goes on where the player was, and can drop what is missed at the end', () => {
  expect(order('ABCDE', 'D', new WordQueue(5, { from: 2 }))).toBe('CDED');
  // A still comes back after the first three, but E, missed in the unfinished last group, is
  // dropped.
  expect(order('ABCDE', 'AE', new WordQueue(5, { untilAllRight: false }))).toBe('ABCADE');
});

// A word right after a miss does not count towards the three. With A and B missed, B and C are
// left out, so A, D and E make three, and then A and B come back.
it.each([
  ['ABCDEF', 'B', 'ABCDBEF'],
  ['ABCDEF', 'C', 'ABCCDEF'],
  ['ABCDEF', 'BB', 'ABCDBBEF'],
  ['ABCD', 'D', 'ABCDD'],
  ['ABCDEFGH', 'AB', 'ABCDEABFGH'],
])('can leave out of the three what follows a miss: %s with %s missed as %s', (words, misses, asked) => {
  expect(order(words, misses, new WordQueue(words.length, { countsAfterMiss: false }))).toBe(asked);
});

const unit = { TypeName: 't', BookName: 'b', Grade: 'g', Unit: 'u', GameMode: 7 };

// What was asked but is not among the right words was wrong: 5 less 3 is 2. An empty text must
// count as no words, though splitting it gives one empty piece. A unit done to the end starts
// over.
it.each([
  [
    { Idx: 5, RightWords: 'a,b,c' },
    { index: 5, wrong: 2 },
  ],
  [
    { Idx: 3, RightWords: '' },
    { index: 3, wrong: 3 },
  ],
  [
    { Idx: 12, RightWords: 'a,b' },
    { index: 0, wrong: 0 },
  ],
  [{}, { index: 0, wrong: 0 }],
])('resumes a unit of 12 words at %o', (progress, start) => {
  expect(startOf({ ...unit, ...progress }, 12)).toEqual(start);
});

// The id alone does not decide: 3 is a unit if words and a part come with it, else a level, and 99
// needs words to be classified.
it.each([
  [3, [], 2, 'unit'],
  [3, undefined, undefined, 'level'],
  [99, {}, undefined, 'classified'],
  [99, undefined, undefined, 'level'],
  [999, { unitData: unit }, -1, 'textbook'],
  [0, [], undefined, 'errorBook'],
  [-1, [], undefined, 'review'],
  [-2, [], undefined, 'collection'],
])('takes source %s with the words %o and unit %s for a %s', (bigId, words, part, kind) => {
  expect(sourceOf(bigId, 1, words, part).kind).toBe(kind);
});

// For 666 the second argument names the list, and both -1 and 1 stand for the review.
it.each([
  [-1, 'review'],
  [1, 'review'],
  [2, 'errorBook'],
  [3, 'collection'],
])('takes a review set of list %s for a %s', (list, kind) => {
  expect(sourceOf(666, list, []).kind).toBe(kind);
});

// Case is ignored and an ending belongs to the word, so "apple" finds "Apples" as it is written in
// the sentence.
it.each([
  ['Apples, please.', 'apple', ['', 'Apples', ', please.']],
  ['I eat an apple', 'apple', ['I eat an ', 'apple', '']],
  ['Pick it up!', 'up', ['Pick it ', 'up', '!']],
  ['Nothing here.', 'apple', undefined],
])('finds the word in "%s"', (sentence, word, parts) => {
  const found = findInSentence(sentence, word);
  expect(found && [found.before, found.word, found.after]).toEqual(parts);
});

// A meaning is tried in simpler forms: without 的, without the remark in brackets, halved when
// doubled, and each part around a "；" by itself. A single character out of a longer word is not
// enough, so 图书馆 does not match 书.
it.each([
  ['这匹马跑得很快。', '马', '马'],
  ['我今天很快乐。', '快乐的', '快乐'],
  ['我喜欢画动物。', '画画', '画'],
  ['他在打篮球。', '运动；篮球', '篮球'],
  ['我有一本书。', '图书馆', undefined],
  ['这是我的。', '红的', undefined],
  ['把牛奶倒进碗里。', '倒（牛奶、水）', '倒'],
])('finds in "%s" what means %s', (sentence, meaning, word) => {
  const found = findMeaning(sentence, meaning);
  expect(found?.word).toBe(word);
  // The three parts must add up to the sentence, so that nothing is lost around the word.
  if (found) expect(found.before + found.word + found.after).toBe(sentence);
});

it('writes a word in the accent in which it is spoken', () => {
  const set = { Words: ['dog'], WordsCn: ['狗'], Symbols: ['[dɒɡ]'], SymbolsUs: ['[dɔːɡ]'] };
  const list = [{ Word: 'dog', Cn: '狗', Symbol: '[dɒɡ]', SymbolUs: '[dɔːɡ]' }];
  // Both shapes, lists side by side and one record for each word, must give the same symbols, with
  // slashes in place of the brackets.
  for (const [word] of [studyWords(set), studyWords(list)])
    expect([true, false].map((useUS) => spokenSymbol(word, useUS))).toEqual(['/dɔːɡ/', '/dɒɡ/']);
  // Without an American symbol the British one stands in.
  const [onlyBritish] = studyWords({ ...set, SymbolsUs: undefined });
  expect(spokenSymbol(onlyBritish, true)).toBe('/dɒɡ/');
});
