/*
 * Plays dictation through `DictatedWord`, where a word is written part by part and each part is
 * judged as soon as it is full or given up. `write` turns a short text into key presses and
 * returns the judgements, so a row can tell a whole course of play. A wrong part can be shown and
 * copied, and then has to be written once more without help before the word goes on.
 */
import { expect, it } from 'vitest';
import { DictatedWord } from '../../../src/core/rules/wordPlay/DictatedWord';

/** Types these signs: "<" takes one back, "!" is Enter. What each led to comes back, without those that left it open. */
function write(word: DictatedWord, signs: string) {
  // The signs run in order on the same word, so a second call of `write` goes on where the first
  // has stopped.
  const led = [...signs].map((sign) => {
    if (sign === '!') return word.enter();
    if (sign !== '<') return word.type(sign);
    word.erase();
    return 'open';
  });
  return led.filter((judged) => judged !== 'open');
}

// Each row gives the text, the signs typed, the judgements, what then stands written and whether
// the word is done. A finished part brings the blank after it along; a wrong one stays as it was
// typed.
it.each([
  ['a plain word', 'cat', 'cat', ['right'], 'cat', true],
  ['a phrase, part by part', 'ice cream', 'ice', ['right'], 'ice ', false],
  ['signs that fill in by themselves', "o'clock", 'oc', [], "o'c", false],
  ['a word that is a sign before its letters', '(be) good', 'be', ['right'], '(be) ', false],
  ['a part without letters', 'A & B', 'A', ['right'], 'A & ', false],
  ['the case, which counts', 'Monday', 'monday', ['wrong'], 'monday', false],
  ['a word given up half written', 'cat', 'ca!', ['wrong'], 'ca', false],
  ['a word given up at once', 'cat', '!', ['wrong'], '', false],
  ['a letter taken back with the sign after it', "don't", 'don<', [], 'do', false],
  ['a letter taken back, but not the sign before it', "o'clock", 'oc<', [], "o'", false],
])('judges %s', (_, text, signs, judged, written, isDone) => {
  const word = new DictatedWord(text);
  expect([write(word, signs), word.written, word.isDone]).toEqual([judged, written, isDone]);
});

it('shows a wrong part to be copied, then asks for it once more, blind', () => {
  const word = new DictatedWord('ice cream');
  write(word, 'ice');
  // After a wrong part `shown` still ends before it: the solution appears only with `show`.
  expect([write(word, 'craem'), word.shown]).toEqual([['wrong'], 'ice ']);
  word.show();
  expect([word.shown, word.written]).toEqual(['ice cream', 'ice ']);
  // Enter is ignored while copying. "c" and "r" are taken, the second "r" and the "a" are refused,
  // "e" is taken, and "E" is refused because "a" is due.
  expect([write(word, '!crraeE'), word.written]).toEqual([['refused', 'refused', 'refused'], 'ice cre']);
  // A copied part does not count as done: it is hidden again and asked for blind.
  expect([write(word, 'am'), word.shown, word.isDone]).toEqual([['copied'], 'ice ', false]);
  expect([write(word, 'cream'), word.isDone]).toEqual([['right'], true]);
});

it('tells when only capitals were missing', () => {
  const typed = (signs: string) => {
    const word = new DictatedWord('Monday');
    write(word, signs);
    return word.lacksCapitals;
  };
  // "Sunday" is wrong in its letters, so capitals are not the reason, and a right answer lacks
  // nothing.
  expect([typed('monday'), typed('Sunday'), typed('Monday')]).toEqual([true, false, false]);
});

it('offers the letters that are left of the part', () => {
  const word = new DictatedWord("it's me");
  write(word, 'i');
  expect(word.left).toEqual({ number: 1, count: 2, letters: ['t', 's'] });
  // These letters complete the first part, so the count moves on to the second.
  write(word, 'ts');
  expect(word.left).toEqual({ number: 2, count: 2, letters: ['m', 'e'] });
});
