/*
 * Hands tables of several shapes to `tableText` and compares the result with what `JSON.stringify`
 * makes of them.
 */
import { expect, test } from 'vitest';
import { words } from '../../content/words';
import { listedWord, practisedWord } from '../../content/words/records';
import { tableText } from '../../server/socket/tableText';

const some = words.slice(0, 3);

test.each<[string, object]>([
  ['words', some.map(listedWord)],
  ['words under titles', { 'A "b"': some.map(practisedWord), 更早: some.map(listedWord) }],
  [
    'words of which each is told with more',
    some.map((word) => ({ ...listedWord(word), NextTime: '2027-01-01' })),
  ],
  ['a mixture', [...some.map(listedWord), null]],
  ['lists of words', [some.map(listedWord), some.map(listedWord)]],
  ['nothing', []],
  ['no titles', {}],
  ['an empty title', { A: [] }],
  ['a record', { A: undefined, B: 1 }],
])('the text of a table is its JSON, also the second time: %s', (_, table) => {
  // Both texts are made from the same object before either is compared, so whatever the first call
  // keeps for later shows in the second. The template turns the result into a string.
  for (const text of [tableText(table), tableText(table)]) expect(`${text}`).toBe(JSON.stringify(table));
});
