import { afterEach, expect, it, vi } from 'vitest';
import { SetOutcome } from '../../src/service/SetOutcome';
import { openLine } from './line';

afterEach(() => vi.restoreAllMocks());

it("a try doesn't end by what the answers of the one before bring", () => {
  const line = openLine();
  const unit = { kind: 'unit', bigId: 1, smallId: 1, unit: 1 } as const;
  const [before, now] = ['before', 'now'].map((name) => new SetOutcome(unit, { name }));
  const answer = {
    word: { word: 'cat', meaning: '', symbol: '' },
    right: true,
    costTime: 1,
    mode: 7,
  } as const;
  before.submit(answer);
  now.submit(answer);
  line.answer({ PassFlag: 1 });
  expect([before.isKnown, now.isKnown]).toEqual([true, false]);
  line.answer({ PassFlag: 2 });
  expect(now.isKnown).toBe(true);
});
