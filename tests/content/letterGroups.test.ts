/*
 * Checks how a line of letter groups is split into groups and which slips it leaves behind. The
 * groups come back from `groupsIn`, but slips go to the shared list `writtenSlips`, so `read`
 * joins both into one result for the tests to compare.
 */
import { expect, test } from 'vitest';
import { plainSigns } from '../../content/readText';
import { groupsIn } from '../../content/texts/letterGroups';
import { writtenSlips } from '../../content/written';
import { inEnglish } from '../support/slips';

/** The groups of a line, each with how many words it has, and what is told of them. */
function read(text: string) {
  // The list is shared and keeps what earlier calls put in it, so the length beforehand marks
  // where the slips of this call begin.
  const before = writtenSlips.length;
  const groups = groupsIn({ file: 'a.txt', line: 3, text });
  return {
    groups: groups.map(({ letters, words }) => `${letters} ${words.length}`).join(),
    told: writtenSlips.slice(before).map(inEnglish),
  };
}

test('letter groups may be written with the signs of a Chinese keyboard', () => {
  const text = 'oat＝əʊt boat　goat coat float；eam=i:m team dream cream scream;';
  expect(read(plainSigns(text))).toEqual({ groups: 'oat 4,eam 4', told: [] });
});

test.each([
  ['ent tent went sent bent', '', 'write letters, sounds and words'],
  ['at=æt kat cat hat bat', 'at 3', 'kat: no lesson teaches it'],
  ['eat=iːt great meat seat heat', 'eat 3', "great: eat isn't iːt in it"],
  ['ust=ʌst must dust adjust just', 'ust 3', 'must: has no picture for the card'],
  ['ast=ɑːst fast last fast past', 'ast 4', 'needs 4 to 8 different words'],
  ['-at=æt cat hat bat rat', '', 'have a group already'],
  ['-ine=aɪn nine line mine shine', '', "isn't aɪn in any of its words"],
  ['ilk=ɪlk milk silk, int=ɪnt mint print hint', '', 'write ";" between two groups'],
])('a slip in "%s" is named, and the rest plays', (text, groups, told) => {
  // Exactly one slip may be told. With `kat cat hat bat` the slip costs one word and the group
  // stays with 3.
  expect(read(text)).toEqual({ groups, told: [expect.stringContaining(told)] });
});
