import { beforeEach, expect, test, vi } from 'vitest';
import { protocol, type Reply } from '../../src/net/protocol';
import { type Failed, Service } from '../../src/service/Service';
import { openLine } from './line';

const { Account_Info, CardGame_CardWord } = protocol;
const area = { Account_Info, CardGame_CardWord };

class Boats extends Service<typeof area> {
  look = (done?: (reply: Reply<'Account_Info'>) => void, failed?: Failed) =>
    this.call('Account_Info', {}, done, failed);
  read = (done?: (words: unknown) => void, failed?: Failed) =>
    this.fetch('CardGame_CardWord', { CardNo: 1 }, done, failed);
  onLook = (handler: () => void) => this.answer('Account_Info', handler);
}

const line = openLine();
let boats: Boats;
const first = vi.fn();
const second = vi.fn();
const failed = vi.fn();

beforeEach(() => {
  for (const spy of [first, second, failed]) spy.mockReset();
  line.forget();
  boats = new Boats('Boats', area);
});

test('the newest caller gets the answer to its own request, earlier ones hear nothing', () => {
  boats.read(first);
  boats.read(second);
  line.answer({ Data: ['one'] });
  expect(second).not.toHaveBeenCalled();
  line.answer({ Data: ['two'] });
  line.answer({ Data: ['unasked'] });
  expect(second.mock.calls).toEqual([[['two']]]);
  expect(first).not.toHaveBeenCalled();
});

test('a call without caller leaves those who wait in their place', () => {
  boats.look(first);
  boats.look();
  line.answer({ RankNum: 1 });
  line.answer({ RankNum: 2 });
  expect(first).toHaveBeenCalledTimes(1);
  expect(first.mock.calls[0][0]).toMatchObject({ RankNum: 1 });
});

test('a lost request ends once and gives its place to the next', () => {
  boats.read(first, failed);
  line.lose('closed');
  line.lose('closed');
  expect(failed.mock.calls).toEqual([['closed']]);

  boats.read(second);
  line.answer({ Data: ['two'] });
  expect(second).toHaveBeenCalledWith(['two']);
  expect(first).not.toHaveBeenCalled();
});

test('a refusal shows its text, also when its caller was replaced', () => {
  boats.read(first);
  boats.read(second, failed);
  line.answer({ Code: 500, Msg: '卡牌不存在' });
  line.answer({ Code: 500 });
  expect(line.tips).toEqual(['卡牌不存在', '请求失败，请重试']);
  expect(failed).toHaveBeenCalledTimes(1);
  expect(second).not.toHaveBeenCalled();
});

test('a caller hears even when the handler of the answer breaks', () => {
  boats.onLook(() => {
    throw new Error('broken');
  });
  boats.look(first);
  expect(() => line.answer()).toThrow('broken');
  expect(first).toHaveBeenCalledTimes(1);
});
