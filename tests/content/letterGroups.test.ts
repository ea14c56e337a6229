import { expect, test } from 'vitest';
import { letterGroups } from '../../content/texts/letterGroups';
import type { LetterGroup } from '../../content/texts/phonics';
import type { Word } from '../../content/words';
import { findWord } from '../../content/words/records';
import { voiceAt } from '../../server/content/voices';
import { mutipleWord, symbolData } from '../../src/phonics/spelling/boardTables';

/** Where letters begin a word, end it or stand inside, as "sk-", "-ng" and "-ar-" say. */
const isPlaced = (group: string, from: number, to: number, last: number) =>
  (!group.endsWith('-') || (group.startsWith('-') ? to < last : from === 0)) &&
  (!group.startsWith('-') || (group.endsWith('-') ? from > 0 : to === last));

/** The sounds that the letters of a group make in a word. */
function soundsIn({ sounds }: Word, group: string) {
  const runs = sounds.flatMap((_, from) => sounds.slice(from).map((_, i) => [from, from + i + 1]));
  return runs.flatMap(([from, to]) => {
    const run = sounds.slice(from, to);
    const isGroup =
      run
        .map(({ letters }) => letters)
        .join('')
        .toLowerCase() === group.replaceAll('-', '');
    return isGroup && isPlaced(group, from, to, sounds.length) ? run.map(({ uk }) => uk).join('') : [];
  });
}

/** All that a child would stumble over. */
function faultsOf({ letters, symbols, words }: LetterGroup) {
  const meant = symbols.split(',');
  const cards = mutipleWord[letters] ?? 1;
  const shown = new Set<string>();
  const faults = words.flatMap((text, i) => {
    const word = findWord(text);
    if (!word) return `${text} is not taught`;
    const sound = soundsIn(word, letters).find((each) => meant.includes(each));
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
