/*
 * Checks which cards may be chosen in a phase and paid for with the energy left, where the cards
 * of a hand lie, and which meanings a word question offers. The rules take plain ids and numbers,
 * so no screen is opened. What they look up is put into GameData beforehand.
 */
import { expect, it } from 'vitest';
import { cards } from '../../../content/tables/levelTables';
import { GameData } from '../../../src/core/GameData';
import {
  playable,
  refusalToPlay,
  refusalToSelect,
  rowOf,
} from '../../../src/features/cardWar/game/handRules';
import { meaningsFor, wordsToMean } from '../../../src/features/cardWar/game/questions';

GameData.CardsData = cards() as typeof GameData.CardsData;

const [MONSTER, DEAR, HEAL, DOUBLE, SHIELD] = [101_001, 101_004, 101, 104, 105];

// An undefined refusal means the card may be chosen. Being first matters for magic only: HEAL
// passes as the first card and is refused as the second, while MONSTER passes both times.
it.each([
  [MONSTER, 'monsters', true, undefined],
  [MONSTER, 'monsters', false, undefined],
  [HEAL, 'monsters', true, '当前阶段只能出怪物卡'],
  [MONSTER, 'magic', true, '当前阶段只能出魔法卡'],
  [HEAL, 'magic', true, undefined],
  [HEAL, 'magic', false, '魔法卡一次只能出一张'],
  [SHIELD, 'magic', true, '此卡只能被动打出'],
] as const)('card %i in a turn of %s, as the first one: %s', (card, kind, isFirst, refusal) => {
  expect(refusalToSelect(card, kind, isFirst)).toBe(refusal);
});

it('cards are played as far as the energy goes', () => {
  const hand = [DEAR, MONSTER, HEAL, DOUBLE, SHIELD, 999_999];
  expect(playable(hand, 'monsters', 1)).toEqual([MONSTER]);
  expect(playable(hand, 'magic', 2)).toEqual([HEAL]);
  expect(refusalToPlay([], 4)).toBe('请选择要出的牌');
  expect(refusalToPlay([DEAR, MONSTER], 3)).toBe('剩余能量不足');
  expect(refusalToPlay([DEAR, MONSTER], 4)).toBeUndefined();
});

// The bounds follow from a middle of 626 and a width of 900: 626 - 450 = 176 and 626 + 450 = 1076.
it.each([1, 5, 8, 12])('a hand of %i cards fits, and a finger finds each of them', (count) => {
  const row = rowOf(count, 626, 900);
  expect([row[0] >= 176 + 69, row[count - 1] <= 1076]).toEqual([true, true]);
  // Since slice(1) shifts the entries by one, row[i] is the left neighbour of x. A single card has
  // no neighbour and skips the loop.
  for (const [i, x] of row.slice(1).entries()) expect(x - row[i]).toBeGreaterThan(60);
});

const word = (Word: string, Cn = Word) => ({ Word, Cn });

// A word asked twice stays twice in the list but is offered once: cat, cat, dog, pig make 4 words
// and 3 choices. Words with the same Cn never stand side by side as choices, so big, large, cat
// leave 2.
it.each([
  ['two cards ask the same word', [word('cat'), word('cat')], [word('dog'), word('pig')], 4, 3],
  ['no other words are there', [word('cat'), word('cat')], [word('cat')], 2, 1],
  ['enough is asked', [word('a'), word('b'), word('c'), word('d')], [word('dog')], 4, 3],
  ['two words mean the same', [word('big', '大'), word('large', '大'), word('cat')], [], 3, 2],
])('meanings to choose from when %s', (_, asked, others, words, choices) => {
  GameData.randomWord = others;
  const all = wordsToMean(asked);
  expect(all.length).toBe(words);
  const { options, index } = meaningsFor(all[0], all);
  expect(new Set(options.map(({ En }) => En)).size).toBe(choices);
  expect(options[index].En).toBe(all[0].Word);
});
