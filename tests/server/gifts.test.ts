/*
 * Tests what players are given for coming back each day and for inviting others. Most tests run a
 * server with a clock of their own, move it on by days, claim through a client and compare the
 * answers with the coins or props pushed to that client. The rule for too many invited friends is
 * tested directly on countInvited, and the drawn invitation code over plain HTTP.
 */
import { readdirSync } from 'node:fs';
import { afterEach, expect, test } from 'vitest';
import type { Account, Accounts } from '../../server/Accounts';
import { countInvited } from '../../server/player/invitations';
import { DAY_MS } from '../../server/rules/day';
import { Client, closeAll, type Frame, freshFolder, listIn, logIn, post, serve, serveWith } from './client';

afterEach(closeAll);

/**
 * One digit for each of the 38 days: 2 for a gift taken, 1 for the one that can be taken now, 0
 * for those still to come.
 */
const flags = ({ Data }: Frame) => Data.Acts[0].ActDetails.map(({ RecFlag }: Frame) => RecFlag).join('');

test('each day brings the next gift once, in order; who stays away misses none', async () => {
  let now = Date.UTC(2025, 2, 3, 4);
  const server = await serve({ now: () => now });
  const { client, login } = await Client.play(server, 'player');
  await client.ask('Account.Role', { RoleId: 102 });
  expect(flags(login)).toBe(`1${'0'.repeat(37)}`);
  const claim = async (DetailId: number) => (await client.ask('Act.RecAwards', { ActId: 1, DetailId })).Data;
  // Only the third claim pays: gift 2 isn't due, 0 doesn't exist, and once 1 is taken, neither it
  // nor gift 2 can be had on the same day.
  expect([await claim(2), await claim(0), await claim(1), await claim(1), await claim(2)]).toEqual([
    undefined,
    undefined,
    { Coin: 1000 },
    undefined,
    undefined,
  ]);
  expect(client.pushed('Money.Change').map(({ Data }) => Data.ChangeCoin)).toEqual([1000]);
  now += 5 * DAY_MS;
  // Five days later just the second gift is open. The days away neither skip a gift nor open
  // several at once.
  expect(flags((await Client.play(server, 'player')).login)).toBe(`21${'0'.repeat(36)}`);
});

test('a suit comes piece by piece for the role, and after the last day there is no more', async () => {
  let now = Date.UTC(2025, 2, 3, 4);
  const server = await serveWith({ demo: { dayGifts: { count: 0, day: '' } } }, { now: () => now });
  const { client } = await Client.play(server, 'demo');
  const paid: Frame[] = [];
  // The clock moves on after each claim, so every gift is asked for on a day of its own, and the
  // login at the end falls on the day after the last one.
  for (let DetailId = 1; DetailId <= 38; DetailId++, now += DAY_MS)
    paid.push((await client.ask('Act.RecAwards', { ActId: 1, DetailId })).Data);
  const propsOf = (day: number) => paid[day - 1].Props.map(({ PropID }: Frame) => PropID);
  expect([7, 14, 21, 28, 35].map(propsOf)).toEqual([
    [9310, 9311, 9312, 9313, 9314, 9315, 9316],
    [4012],
    [10],
    [803],
    [9220, 9221, 9222, 9223, 9224, 9225, 9226],
  ]);
  expect(flags((await Client.play(server, 'demo')).login)).toBe('2'.repeat(38));
});

test('a friend brings a gift once they have known thirty words on a later day, and is welcomed', async () => {
  let now = Date.UTC(2025, 2, 3, 4);
  const server = await serve({ now: () => now });
  const { client: inviter, login } = await Client.play(server, 'demo');
  const inviter_id = `${login.Data.User.AccountId}`;
  const register = (AccountName: string, by: string) =>
    post(`${server.url}/ope/api/accountregister`, { AccountName, LoginPwd: 'secret1', inviter_id: by });
  const join = async (name: string, by: string) => {
    const { MemberToken } = await register(name, by);
    const client = await Client.open(server.port);
    await client.ask('Account.Init', { MemberToken });
    await client.ask('Account.Role', { RoleId: 101 });
    return client;
  };
  // Reads the list and then claims, so calling it changes what the next call sees: a reward that
  // is due shows as unpaid with code 200 first, and as paid with code 500 after that.
  const status = async () => {
    const { invite_data } = await inviter.ask('InviteStatus.GetInviteStatus');
    const { Code } = await inviter.ask('InviterReward.ClaimReward', { rewardType: 100 });
    return [...invite_data.map((each: Frame) => [each.status, each.inviter_reward_status]), Code];
  };

  // Registered but never logged in and without a role, this account must not show up in the
  // inviter's list. Nor does the stranger, whose inviter id is another one.
  await register('norole1', inviter_id);
  const stranger = await join('alone1', '4711');
  expect(await status()).toEqual([500]);
  const friend = await join('friend1', inviter_id);
  // A set, because a word may come up in several levels, and the count of thirty below needs
  // different words.
  const words = new Set<string>();
  for (const SmallId of [1, 2, 3, 4, 5]) {
    const level = { BigId: 1, SmallId, GameMode: 1, Merge: 1 };
    for (const { word: Word } of listIn(await friend.ask('WordGame.WordsCompress', level))) {
      await friend.ask('WordGame.Submit', { Word, WordFlag: 0, CostTime: 900 });
      words.add(Word);
    }
  }
  now += DAY_MS;
  // The clock moves on by a second before each answer, so that no two fall on the same moment.
  const review = async (some: string[]) => {
    for (const Word of some) {
      now += 1000;
      await friend.ask('Memo.Submit', { Word, Flag: 1, GameMode: 7 });
    }
  };
  // All the words were already played the day before, yet 29 of them known today are not enough;
  // the thirtieth makes the difference.
  await review([...words].slice(0, 29));
  expect(await status()).toEqual([[0, 0], 500]);
  await review([...words].slice(29, 30));
  expect([await status(), await status()]).toEqual([
    [[1, 0], 200],
    [[1, 1], 500],
  ]);
  expect(inviter.pushed('Money.Change').map(({ Data }) => Data.ChangeCoin)).toEqual([30_000]);

  // The answer is 0 while a welcome gift waits, and 1 both after it was claimed and for a player
  // who has none coming.
  const waits = async (client: Client) =>
    (await client.ask('InviteeReward.GetInviteeRewards')).Data.is_claimed;
  const welcome = async (client: Client) => (await client.ask('InviteeReward.ClaimReward')).isSuccess;
  expect([await waits(stranger), await welcome(stranger)]).toEqual([1, undefined]);
  expect([await waits(friend), await welcome(friend), await waits(friend), await welcome(friend)]).toEqual([
    0,
    true,
    1,
    undefined,
  ]);
  expect(friend.pushed('Prop.Change').at(-1)?.ChangeProps).toHaveLength(7);
});

test('ten friends bring a gift, and no more', async () => {
  // Twelve friends have learnt enough and three of them are paid for. Ten count at most, so seven
  // are left, at 30,000 coins each: 210,000.
  const learners = Array.from({ length: 12 }, (_, i) => ({ learns: true, isPaid: i < 3 }));
  const { client } = await Client.play(await serveWith({ demo: { invited: { ...learners } } }), 'demo');
  const claim = async () => (await client.ask('InviterReward.ClaimReward', { rewardType: 100 })).Code;
  expect([await claim(), await claim()]).toEqual([200, 500]);
  expect(client.pushed('Money.Change').map(({ Data }) => Data.ChangeCoin)).toEqual([210_000]);
});

test('of too many friends, who has studied least gives way', () => {
  // Player 1 has invited 200 others, with ids 2 to 201. Id 2 stays because it already learns, 3
  // because it has 5 minutes, so 4, the first with neither, makes room for 999.
  const invited = Object.fromEntries(Array.from({ length: 200 }, (_, i) => [i + 2, { learns: i === 0 }]));
  const byId = (id: number) =>
    id === 1 ? { player: { invited } } : { standing: { minutes: id === 3 ? 5 : 0 } };
  const accounts = { byId, keep() {} } as unknown as Accounts;
  countInvited({ id: 999, player: { invitedBy: 1 } } as Account, accounts);
  expect([2, 3, 4, 999].map((id) => id in invited)).toEqual([true, true, false, true]);
});

test('the code of an invitation is drawn for players of this server and web pages only, and not kept', async () => {
  const cache = freshFolder();
  const server = await serve({ cache });
  const { login } = await Client.play(server, 'demo');
  await logIn(server.url, 'demo');
  const ask = async (url: string, inviter_id: unknown) => {
    const body = JSON.stringify({ url, inviter_id });
    return fetch(`${server.url}/qrcode/invite_register`, { method: 'POST', body });
  };
  const own = login.Data.User.AccountId;
  const drawn = (await (await ask('https://play.example', own)).json()) as { data: string; url: string };
  expect(drawn.url).toBe(`https://play.example/?inviter_id=${own}`);
  // A PNG file carries these three letters right after its first byte.
  expect(Buffer.from(drawn.data, 'base64').subarray(1, 4).toString()).toBe('PNG');
  // Refused are an address that is no web page, an inviter who is no player here, and an address
  // that is too long.
  const refused = [
    await ask('javascript:alert(1)', own),
    await ask('https://play.example', 1),
    await ask(`https://play.example/${'a'.repeat(60)}`, own),
  ];
  expect(refused.map(({ status }) => status)).toEqual([400, 400, 400]);
  expect(readdirSync(cache)).toEqual([]);
});
