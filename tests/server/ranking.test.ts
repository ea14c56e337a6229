import { afterEach, expect, test } from 'vitest';
import { WordMode } from '../../src/core/rules/wordMode';
import { Client, closeAll, type Frame, knows, serveWith } from './client';

afterEach(closeAll);

const unit = { BigId: 1, SmallId: 1, MicroId: 1 };
const DICTATION = 2;

test('the fastest and the keenest players of a unit are ranked by what they really did', async () => {
  let now = Date.now();
  const server = await serveWith({ player: knows([1]) }, { now: () => now });
  const write = async (name: string, seconds: number[]) => {
    const { client, login } = await Client.play(server, name);
    for (const time of seconds) {
      const { Data } = await client.ask('WordGame.MicroStatus', { ...unit, GameMode: DICTATION });
      now += time * 1000;
      for (const { word } of Data.Words)
        await client.ask('WordGame.Submit', { Word: word, WordFlag: 0, CostTime: 9 });
    }
    return { client, id: login.Data.User.AccountId };
  };
  const slow = await write('player', [50, 40, 60]);
  const fast = await write('demo', [30]);

  const ranked = async (RankType: string, place: object = unit) => {
    const { RankList, MyRank } = (await slow.client.ask('WordGame.RecordRank', { RankType, ...place })).Data;
    return [...RankList, MyRank].map(({ stuid, rankno, sumtime, paynum }) => [
      stuid,
      rankno,
      sumtime,
      paynum,
    ]);
  };
  const [mine, other] = [
    [slow.id, 40_000, 3],
    [fast.id, 30_000, 1],
  ];
  const row = ([id, time, times]: number[], place: number) => [id, place, time, times];
  expect(await ranked('1')).toEqual([row(other, 1), row(mine, 2), row(mine, 2)]);
  expect(await ranked('2')).toEqual([row(mine, 1), row(other, 2), row(mine, 1)]);
  // Nobody has played it yet.
  expect(await ranked('1', { BigId: 1, SmallId: 2 })).toEqual([[slow.id, 0, 100_000_000, 0]]);
});

test('a new player stands last among those who know more words, and the first ones count at once', async () => {
  const { client } = await Client.play(await serveWith({ player: knows([3]) }), 'player');
  const ranked = async () => {
    const { RankList, MyRank } = (await client.ask('Report.WordNumRank')).Data;
    const counts: number[] = RankList.map(({ Num }: Frame) => Num);
    expect(counts).toEqual(counts.toSorted((a, b) => b - a));
    return [MyRank.Num, counts.length - MyRank.Rid];
  };
  expect(await ranked()).toEqual([0, 0]);
  const { Data } = await client.ask('WordGame.MicroStatus', { ...unit, GameMode: WordMode.Compose });
  for (const { word } of Data.Words)
    await client.ask('WordGame.Submit', { Word: word, WordFlag: 0, CostTime: 9 });
  expect(await ranked()).toEqual([Data.Words.length, 0]);
});
