/*
 * Plays units through clients and reads back the times, counts and places that the server worked
 * out from them. firstIn is also tried alone, on an endless stream of made-up accounts. The last
 * test closes its server and opens another on the same folder, so that the places have to come out
 * the same from what was stored.
 */
import { afterEach, expect, test } from 'vitest';
import type { Accounts } from '../../server/Accounts';
import { firstIn } from '../../server/ranking/firstIn';
import { WordMode } from '../../src/core/rules/wordMode';
import { Client, closeAll, type Frame, knows, serve, serveWith } from './client';

afterEach(closeAll);

const unit = { BigId: 1, SmallId: 1, MicroId: 1 };
const DICTATION = 2;

test('the fastest and the keenest players of a unit are ranked by what they really did', async () => {
  let now = Date.now();
  const server = await serveWith({ player: knows([1]) }, { now: () => now });
  // Plays the unit once for each entry of seconds. The clock jumps between handing out the words
  // and the first answer, so the server has to measure the time itself; the CostTime sent along is
  // 9 for every word and must not decide anything.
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

  // Type '1' ranks by the shortest time, '2' by how often the unit was played. The asker's own row
  // is added at the end, so it shows up twice when it is in the list too.
  const ranked = async (RankType: string, place: object = unit) => {
    const { RankList, MyRank } = (await slow.client.ask('WordGame.RecordRank', { RankType, ...place })).Data;
    return [...RankList, MyRank].map(({ stuid, rankno, sumtime, paynum }) => [
      stuid,
      rankno,
      sumtime,
      paynum,
    ]);
  };
  // Of 50, 40 and 60 seconds the best counts, 40,000 ms, beside all three rounds.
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

test('the first hundred are found among very many of whom few count, and nobody is looked for without end', () => {
  // This never ends, so firstIn has to stop by itself. told runs from 0 to 39 over and over, which
  // makes one account in 40 count.
  const inOrder = function* () {
    for (let number = 0; ; number++) yield { account: { id: number }, number, told: [number % 40] };
  };
  const found = (counts: (told: number[]) => boolean) =>
    firstIn({ inOrder } as unknown as Accounts, [''], counts).map(({ number }) => number);
  // The hundredth that counts is number 3960, so almost 4000 accounts are gone through.
  expect(found(([told]) => !told)).toEqual(Array.from({ length: 100 }, (_, i) => 40 * i));
  // Here a hundred are never reached, so the search must give up after some number of accounts.
  expect(found(() => false)).toEqual([]);
});

test('a new player stands last among those who know more words, and the first ones count at once', async () => {
  const { client } = await Client.play(await serveWith({ player: knows([3]) }), 'player');
  const ranked = async () => {
    const { RankList, MyRank } = (await client.ask('Report.WordNumRank')).Data;
    const counts: number[] = RankList.map(({ Num }: Frame) => Num);
    expect(counts).toEqual(counts.toSorted((a, b) => b - a));
    // The second value is the distance from the last place, so 0 means last.
    return [MyRank.Num, counts.length - MyRank.Rid];
  };
  expect(await ranked()).toEqual([0, 0]);
  const { Data } = await client.ask('WordGame.MicroStatus', { ...unit, GameMode: WordMode.Compose });
  for (const { word } of Data.Words)
    await client.ask('WordGame.Submit', { Word: word, WordFlag: 0, CostTime: 9 });
  // The new words count at once, but everybody else still knows at least as many.
  expect(await ranked()).toEqual([Data.Words.length, 0]);
});

test('places are right after a win, after a restart, and once somebody ahead is deleted', async () => {
  const best = (seconds: number) => ({ 'cat-2': { times: 1, best: 1000 * seconds } });
  const players = { player: { ...knows([3]), roleId: 101, records: best(50) }, demo: { records: best(40) } };
  const server = await serveWith(players);
  /** The words that are known, and the places in their ranking and in that of the unit. */
  const standingOf = async (client: Client) => {
    const { RankList, MyRank } = (await client.ask('Report.WordNumRank')).Data;
    const { Rid, AccountId, Num } = MyRank;
    // Rid counts from 1, so the own row lies at Rid - 1.
    expect(RankList[Rid - 1]).toEqual(MyRank);
    const ahead = RankList.filter((row: Frame) => row.Num > Num);
    expect(ahead).toEqual(RankList.slice(0, ahead.length));
    // Players who know equally many words share a RankNum, one more than the number of those
    // strictly ahead, while Rid is the row's own place in the list.
    expect((await client.ask('Account.Info', { AccountId })).RankNum).toBe(1 + ahead.length);
    const record = (await client.ask('WordGame.RecordRank', { RankType: '1', ...unit })).Data;
    expect(record.RankList[record.MyRank.rankno - 1]).toEqual(record.MyRank);
    return [Num, Rid, record.MyRank.rankno];
  };
  const { client } = await Client.play(server, 'player');
  const [, place] = await standingOf(client);
  const { Data } = await client.ask('WordGame.MicroStatus', { ...unit, GameMode: WordMode.Compose });
  for (const { word } of Data.Words)
    await client.ask('WordGame.Submit', { Word: word, WordFlag: 0, CostTime: 9 });
  const known = Data.Words.length;
  // In the unit the 50 seconds of player stand behind the 40 of demo, hence 2.
  expect(await standingOf(client)).toEqual([known, place, 2]);
  await closeAll();

  const next = await serve({ folder: server.folder });
  const { client: back } = await Client.play(next, 'player');
  expect(await standingOf(back)).toEqual([known, place, 2]);
  const { client: ahead } = await Client.play(next, 'demo');
  const account = { AccountName: 'demo', LoginPwd: 'secret', Mobile: '', Remark: '' };
  expect((await ahead.ask('Account.Del', account)).Code).toBe(200);
  // demo was ahead in both rankings, so player moves up by one in each.
  expect(await standingOf(back)).toEqual([known, place - 1, 1]);
});
