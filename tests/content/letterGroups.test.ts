import { expect, test } from 'vitest';
import { type LetterGroup, letterGroups } from '../../content/texts/letterGroups';
import { findWord } from '../../content/words/findWord';
import { groupIn } from '../../content/words/sounds';
import { voiceAt } from '../../server/content/voices';
import { mutipleWord, symbolData } from '../../src/features/phonics/spelling/boardTables';

/** All that a child would stumble over. */
function faultsOf({ letters, symbols, words }: LetterGroup) {
  const meant = symbols.split(',');
  const cards = mutipleWord[letters] ?? 1;
  const shown = new Set<string>();
  const faults = words.flatMap((text, i) => {
    const word = findWord(text);
    if (!word) return `${text} is not taught`;
    const sound = groupIn(word, letters).find(({ symbols }) => meant.includes(symbols))?.symbols;
    if (sound && i < cards) shown.add(sound);
    return [
      !sound && `${text} has another sound`,
      !(word.cn && word.uk) && `${text} has no meaning or symbol`,
      !voiceAt(`glossary/words/uk/${text}`) && `${text} has no voice`,
      i < cards && !word.picture.length && `${text} has no picture for the card`,
    ].filter(Boolean);
  });
  if (new Set(words).size !== words.length || words.length < 4 || words.length > 8)
    faults.push('needs 4 to 8 different words');
  if (cards > 1 && shown.size < meant.length) faults.push('has a sound that no card shows');
  return faults.map((fault) => `${letters}: ${fault}`);
}

test('every letter group has words in which it sounds as it should, and cards that show them', () => {
  const groups = letterGroups.flat(2);
  expect(groups.flatMap(faultsOf)).toEqual([]);
  // Cards, films and passes are known by the letters.
  expect(new Set(groups.map(({ letters }) => letters)).size).toBe(groups.length);
});

test('the rows of a board are as many as their labels, and fit it', () => {
  const [, ...labelled] = letterGroups;
  expect(labelled.map((rows) => rows.length)).toEqual(Object.values(symbolData).map(({ length }) => length));
  expect(Math.max(...letterGroups.flat().map((row) => row.length))).toBeLessThanOrEqual(6);
});
