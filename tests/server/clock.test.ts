/*
 * Plays against a real test server and moves its clock, to see what survives a new day, a new week
 * or a leap. Most tests hand the server a function that reads a local variable, so assigning to
 * that variable changes the server's time at its next look, with no waiting. Requests over the
 * open connection then have to fit the new time, while gifts, letters and used-up limits from
 * before stay settled. Days and weeks turn at midnight in UTC+8, which is 16:00 UTC.
 */
import { afterEach, expect, test } from 'vitest';
import { Client, closeAll, type Frame, serve, serveFriends, serveWith } from './client';

afterEach(closeAll);

const MINUTE = 60_000;
const DAY = 86_400_000;

test('a clock that is set back takes nothing from the time that a child has played', async () => {
  // Date.UTC counts months from 0, so this is 5 March 2025, and 04:00 UTC is noon in UTC+8.
  let now = Date.UTC(2025, 2, 5, 4);
  const { client } = await Client.play(await serve({ now: () => now }), 'player');
  const play = async (minutes: number) => {
    // The end is fixed before the first beat. Four minutes make 24 beats, at 0, 10 and so on up to
    // 230 seconds, and leave the clock at 240.
    for (const end = now + minutes * MINUTE; now < end; now += 10_000) await client.ask('Client.HeartBeat');
  };
  await play(4);
  now -= DAY;
  await play(4);
  expect((await client.ask('OnlineAward.Rec')).Code).toBe(200);
  // The beats of one stretch span 3 minutes 50 seconds, those of both 7 minutes 40, which gives 7
  // whole minutes. The step back between them must neither subtract from the first stretch nor
  // wipe it.
  expect(client.pushed('Account.TaskUpdate').at(-1)?.Data).toMatchObject({ Id: 2, Curr: 7 });
});

test('who plays on into Monday is told of the new week, and keeps what the old one has earned', async () => {
  // Five seconds before midnight on a Sunday in UTC+8, so the ten seconds added below lead to
  // 00:00:05 on Monday.
  let now = Date.parse('2025-03-09T15:59:55Z');
  const week = { start: '2025-03-03', done: { 2: 40, 3: 3 }, claimed: [], opened: [] };
  const { client } = await Client.play(await serveWith({ player: { week } }, { now: () => now }), 'player');
  const claim = async (TaskId: number) => (await client.ask('Account.TaskReward', { TaskId })).ResultCode;
  expect(await claim(2)).toBe(1);
  now += 10_000;
  expect(await claim(3)).toBeUndefined();
  const [{ WeekTask }] = client.pushed('Account.WeekTask');
  expect([WeekTask.LiveNum, WeekTask.Tasks[1].Curr, WeekTask.Tasks[3].Finish]).toEqual([0, 1, 0]);
  expect((await client.ask('Account.NewbieReward', { TaskId: 8 })).Code).toBe(200);
});

test('what a week has earned and nobody has claimed comes in a letter, once, however the clock leaps', async () => {
  const sunday = Date.parse('2025-03-09T12:00+08:00');
  let now = sunday;
  const week = { start: '2025-03-03', done: { 1: 2, 2: 40, 3: 3, 4: 2 }, claimed: [1], opened: [] };
  const server = await serveWith({ player: { week, level: 10 } }, { now: () => now });
  const { client, MemberToken } = await Client.play(server, 'player');
  const come = async (days: number) => {
    now = sunday + days * DAY;
    await client.ask('Account.Init', { MemberToken });
    expect((await client.ask('Account.TaskReward', { TaskId: 3 })).ResultCode).toBeUndefined();
    return (await client.ask('SysMsg.List')).Data;
  };
  const letters = [];
  // Each number counts from the Sunday, not from the visit before. Day 0 is back in the week that
  // earned the awards, and still no second letter may come, nor may task 3 be claimed beside the
  // first one.
  for (const days of [21, 0, 7, 0, -7, 0, 1]) letters.push(await come(days));
  expect(letters.map(({ length }) => length)).toEqual([1, 1, 1, 1, 1, 1, 1]);
  // Two tasks, and the first chest, which they open.
  expect(JSON.parse(letters[0][0].Awards)).toMatchObject({ Coin: 4000, Diamond: 10, Exp: 20 });
  expect((await client.ask('SysMsg.RecAwards', { Id: letters[0][0].Id })).Code).toBe(200);
  expect(client.pushed('Money.Change').map(({ Data }) => Data.ChangeCoin)).toEqual([4000]);
});

test('the first day counts for the week, also that of the player who has been everywhere', async () => {
  const server = await serve();
  const days = async (name: string) => (await Client.play(server, name)).login.Data.WeekTask.Tasks[1].Curr;
  expect([await days('player'), await days('demo')]).toEqual([1, 1]);
});

test('days in a row are counted by login, and end with a day without one', async () => {
  let now = Date.UTC(2025, 2, 3, 4);
  const server = await serve({ now: () => now });
  // Here the steps add up: 0, 1, 0, 1, -1 put the logins on days 0, 1, 1, 2 and 1. A second login
  // on one day adds nothing, and the step back leaves the count at 3.
  const come = async (days: number) => {
    now += days * DAY;
    const { client, login } = await Client.play(server, 'player');
    return [(await client.ask('Account.Info')).ContinuousLogin, login.Data.User.AccountId];
  };
  const counts = [];
  for (const days of [0, 1, 0, 1, -1]) counts.push((await come(days))[0]);
  expect(counts).toEqual([1, 2, 2, 3, 3]);
  const [afterPause, player] = await come(3);
  expect(afterPause).toBe(1);

  const { client: friend, login } = await Client.play(server, 'demo');
  const { client } = await Client.play(server, 'player');
  await client.ask('MyFriend.ApplyTo', { FriendId: login.Data.User.AccountId });
  await friend.ask('MyFriend.ApplyTo', { FriendId: player });
  now += 2 * DAY;
  // The player last logged in on day 4, and it is day 6 now. A friend's look is no login of the
  // player, hence 0 and not 1.
  expect((await friend.ask('Account.Info', { AccountId: player })).ContinuousLogin).toBe(0);
});

test('a clock that leaps ahead or back for a while takes no count away, and opens no limit anew', async () => {
  const noon = Date.UTC(2025, 2, 5, 4);
  let now = noon;
  const server = await serveFriends({ now: () => now });
  const { client, MemberToken } = await Client.play(server, 'demo');
  const spend = async () => [
    (await client.ask('Prop.BuyStamina')).Code,
    (await client.ask('Account.EditRealName', { RealName: '小明' })).Code,
    (await client.ask('MySpace.Water', { FriendId: 10_001 })).Code,
  ];
  const counts = async () => {
    const { User, BuyStaminaNum, WeekTask, MySpace } = (await client.ask('Account.Init', { MemberToken }))
      .Data;
    return [BuyStaminaNum, User.Extend.EditRealNameNum, WeekTask.Tasks[9].Curr, MySpace.Mine.RecNum];
  };
  await client.ask('MySpace.Mining');
  for (let i = 0; i < 3; i++) await spend();
  const before = await counts();
  expect(before).toEqual([2, 2, 2, 1]);
  for (const leap of [40, -40, 400, -1]) {
    now = noon + leap * DAY;
    // Ahead, the counts read 0 as on a new day. Behind, each request is refused, or past days
    // would offer their limits again. Back at noon the old counts must return, although reading
    // them ahead sent Account.Init under the wrong date.
    if (leap > 0) expect(await counts()).toEqual([0, 0, 0, 0]);
    else expect(await spend()).toEqual([500, 500, 500]);
    now = noon;
    expect(await counts()).toEqual(before);
  }
});

test('a clock that leaps to and fro pays no gift twice', async () => {
  const noon = Date.UTC(2025, 2, 5, 4);
  let now = noon;
  const { client } = await Client.play(await serve({ now: () => now }), 'player');
  const gift = async (DetailId: number) => (await client.ask('Act.RecAwards', { ActId: 1, DetailId })).Code;
  const rest = async () => 'Coin' in (await client.ask('Account.LockedAwards')).Data;
  const paid = [];
  // Pairs of a day, counted from noon, and a gift. Days 0 and 1 have paid by the time gift 3 is
  // asked for, so it comes only on day 2. Day -1 refuses the gift too, but its locked awards have
  // not been paid yet and do come.
  for (const [day, DetailId] of [
    [0, 1],
    [1, 2],
    [0, 3],
    [1, 3],
    [-1, 3],
    [2, 3],
  ]) {
    now = noon + day * DAY;
    paid.push([await gift(DetailId), await rest()]);
  }
  const [yes, no] = [
    [200, true],
    [500, false],
  ];
  expect(paid).toEqual([yes, yes, no, no, [500, true], yes]);
});

test('what begins by a clock that is ahead ends as if it had been right', async () => {
  const noon = Date.UTC(2025, 2, 5, 4);
  let now = noon;
  // With an empty review, the one word submitted below is all that the memo can count.
  const server = await serveWith({ demo: { review: {} } }, { now: () => now });
  const { client, login } = await Client.play(server, 'demo');
  const { AccountId } = login.Data.User;
  const bubbles = async () =>
    (await client.ask('MySpace.Info', { AccountId })).Data.StealInfo.map(({ Day }: Frame) => Day);
  const before = await bubbles();
  const daysInARow = async () => (await client.ask('Account.Info')).ContinuousLogin;
  expect(await daysInARow()).toBe(10);

  now = noon + 400 * DAY;
  expect(await daysInARow()).toBe(1);
  expect(await bubbles()).not.toContain(before[0]);
  await client.ask('MySpace.Mining');
  const unit = { BigId: 1, SmallId: 1, MicroId: 1, GameMode: 1 };
  const [{ word: Word }] = (await client.ask('WordGame.MicroStatus', unit)).Data.Words;
  await client.ask('WordGame.Submit', { Word, WordFlag: 0, CostTime: 900 });

  now = noon;
  expect([await daysInARow(), await bubbles()]).toEqual([10, before]);
  // The mining began 400 days ahead. At the right noon it is not ready, and one day later it pays,
  // so its end doesn't stay in the far future.
  expect((await client.ask('MySpace.RecMineAwards')).Code).toBe(500);
  expect((await client.ask('Memo.Nums')).Data).toMatchObject([{ NextTime: '2025-03-06', Num: 1 }]);
  now += DAY;
  expect((await client.ask('MySpace.RecMineAwards')).Code).toBe(200);
  expect((await client.ask('Memo.TodayProgress')).Data.GameNeed).toBe(1);
  expect([await daysInARow(), (await bubbles()).length]).toEqual([11, before.length + 1]);
});
