import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { submitAnswer } from '../../src/service/wordAnswers';
import { step } from '../support/engine';
import { openLine } from './line';

const source = { kind: 'unit', bigId: 1, smallId: 1, unit: 1 } as const;
let line: ReturnType<typeof openLine>;

const submit = (word: string) =>
  submitAnswer(source, { word: { word, meaning: '', symbol: '' }, right: true, costTime: 1, mode: 7 });
const sent = () => line.sent().map(({ Word }) => Word);

beforeEach(() => {
  line = openLine();
});
afterEach(() => vi.restoreAllMocks());

it('brings answers one after the other, and again what the connection has lost', () => {
  submit('cat');
  submit('dog');
  expect(sent()).toEqual(['cat']);
  line.lose('gone');
  expect(sent()).toEqual(['cat', 'cat']);
  line.answer();
  expect(sent()).toEqual(['cat', 'cat', 'dog']);
  line.answer({ PassFlag: 1 });
});

it('goes on when an answer is passed over, or the connection stays away', async () => {
  submit('cat');
  submit('dog');
  await step(10_100);
  expect(sent()).toEqual(['cat', 'dog']);
  submit('pig');
  for (let tries = 0; tries < 5; tries++) line.lose('gone');
  expect(sent().at(-1)).toBe('pig');
  line.answer();
});
