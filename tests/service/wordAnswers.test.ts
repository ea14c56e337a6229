/*
 * Checks when a SetOutcome counts as known: answers are submitted, the test lets the replies come
 * one by one over the line, and ends shows what whenKnown brought. A step after each reply gives
 * the promises their turn before the results are read.
 */
import { beforeEach, expect, test } from 'vitest';
import { WordMode } from '../../src/core/rules/wordMode';
import { SetOutcome } from '../../src/service/SetOutcome';
import { step } from '../support/engine';
import { openLine } from './line';

const unit = { kind: 'unit', code: 1, level: 1, unit: 1 } as const;
const answer = {
  word: { word: 'cat', meaning: '', symbol: '' },
  right: true,
  costTime: 1,
  mode: WordMode.Meaning,
};

const line = openLine();
let ends: unknown[];
const hear = (set: SetOutcome) =>
  set.whenKnown().then((result) => ends.push(result ? result.PassFlag : 'unknown'));

beforeEach(() => {
  line.end();
  ends = [];
});

test("a try doesn't end by what the answers of the one before bring", async () => {
  const [before, now] = [new SetOutcome(unit, {}), new SetOutcome(unit, {})];
  before.submit(answer);
  now.submit(answer);
  hear(now);
  // Replies come in the order of submitting, so this one belongs to the earlier set, though both
  // are of the same unit.
  line.answer({ PassFlag: 1 });
  await step();
  expect([before.isKnown, now.isKnown]).toEqual([true, false]);
  line.answer({ PassFlag: 2 });
  await step();
  expect(ends).toEqual([2]);
});

test('a set that the server does not know ends the waiting, once all its answers are through', async () => {
  const set = new SetOutcome(unit, {});
  set.submit(answer);
  set.submit(answer);
  hear(set);
  line.answer({ Code: 500 });
  await step();
  // The refusal settles one of two answers; the set waits for the other before it gives up.
  expect(ends).toEqual([]);
  line.answer();
  await step();
  expect(ends).toEqual(['unknown']);
});
