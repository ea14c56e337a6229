/*
 * Checks how the next grammar question is chosen: the lowest lamp wins, the first of equals, while
 * places without a lamp and those at 4 are passed over.
 */
import { expect, it } from 'vitest';
import { type Lamp, leastKnown } from '../../../src/features/grammar/catalogue';

it.each<[string, (Lamp | undefined)[], number | undefined]>([
  ['what is new comes before harder questions', [undefined, 3, 2, 1, 1], 3],
  ['of equal ones the first comes next', [2, 2, 4], 0],
  ['nothing comes next when all is known', [undefined, 4, 4], undefined],
])('%s', (_, lamps, next) => {
  expect(leastKnown([...lamps.keys()], (i) => lamps[i])).toBe(next);
});
