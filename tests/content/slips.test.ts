import { expect, it } from 'vitest';
import { allSlips } from '../../content/allSlips';
import { told } from '../../content/slips';

it('has no slip in what people write for the game', () => {
  expect(allSlips().map(told)).toEqual([]);
});
