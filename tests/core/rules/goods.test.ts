/*
 * Checks prices: what a discount leaves, what several pieces cost, and which money is used. Soul
 * stones go before the other prices and are the only ones reduced; they are paid for as `Diamond`.
 */
import { expect, test } from 'vitest';
import { MoneyEnum } from '../../../src/core/PbConst';
import { costOf, discounted, moneyFor } from '../../../src/core/rules/goods';

const { Gold, Diamond } = MoneyEnum;

// Parts of a coin are dropped: 75 less 15 per cent is 63.75 and gives 63.
test.each([
  [100, 25, 75],
  [75, 15, 63],
  [100, 80, 20],
  [100, 90, 10],
  [1, 50, 0],
  [30, 0, 30],
])('%i reduced by %i per cent is %i', (price, discount, left) => {
  expect(discounted(price, discount)).toBe(left);
});

test.each([
  ['soul stones, whatever else stands there', [50, 20, 75], 2, 15, [0, 0, 126], Diamond],
  ['coins or diamonds, never cheaper', [50, 20, 0], 3, 50, [150, 60, 0], Gold],
  ['diamonds', [0, 20, 0], 2, 0, [0, 40, 0], Diamond],
])('a thing costs %s', (_what, [goldPrice, diamondPrice, stone], count, discount, cost, money) => {
  const prices = { goldPrice, diamondPrice, stone };
  // Each piece is rounded before counting: 2 × 63 = 126, not 127. The row relies on the field
  // order gold, diamond, stone.
  expect(Object.values(costOf(prices, count, discount))).toEqual(cost);
  expect(moneyFor(prices)).toBe(money);
});
