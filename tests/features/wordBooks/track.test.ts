/*
 * Checks the progress track of a book: which chests are shown and which can be claimed, the learnt
 * part, and how a unit name is split into two lines.
 */
import { expect, it } from 'vitest';
import { chestsOf, learntPart } from '../../../src/features/wordBooks/detail/chests';
import { linesOf } from '../../../src/features/wordBooks/detail/linesOf';

const SHARES = Array.from({ length: 10 }, (_, i) => 10 * (i + 1));

it.each([
  ['none reached', [], [10, 100], []],
  ['one claimed, one reached', [2, 1], [10, 20, 30, 100], [20]],
  ['the crown waits in another book', [2, 0, 0, 0, 0, 0, 0, 0, 0, 1], [10, 20, 100], [100]],
  ['all reached, some never claimed', [2, 1, 2, 2, 1, 2, 2, 2, 2, 1], SHARES, [20, 50, 100]],
])('shows the chests behind and the next one ahead: %s', (_, flags: number[], seen, claimable) => {
  // Reversed on purpose, since chestsOf has to sort by share itself. Flags left out count as 0.
  // With [2, 1], 10 is claimed, 20 can be claimed, 30 is the next ahead, and 100 is shown in every
  // case.
  const awards = SHARES.map((Num, i) => ({ Num, RecFlag: (flags[i] ?? 0) as 0 | 1 | 2 })).reverse();
  const chests = chestsOf(awards);
  expect(chests.filter(({ isSeen }) => isSeen).map(({ share }) => share)).toEqual(seen);
  expect(chests.filter(({ canClaim }) => canClaim).map(({ share }) => share)).toEqual(claimable);
});

it('takes a book without words for one that is not begun', () => {
  // Dividing 0 by 0 would give NaN.
  expect(learntPart({ StudyNum: 0, TotalNum: 0 })).toBe(0);
});

it.each([
  ['Unit 1', 'Unit', '1'],
  ['Hobbies', 'Hobbies', ''],
  ['Starter Unit 1', 'StarterUnit', '1'],
])('writes "%s" in two lines', (unit, ...lines) => {
  // Only a closing number gets the second line; the words before it are joined without a space.
  expect(linesOf(unit)).toEqual(lines);
});
