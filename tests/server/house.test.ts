import { afterEach, expect, test } from 'vitest';
import { newHome } from '../../server/rules/home';
import { waitFor } from '../support/waitFor';
import { Client, closeAll, type Frame, serve, serveFriends, serveWith } from './client';

afterEach(closeAll);

const DAY = 86_400_000;
let now = Date.UTC(2025, 2, 3, 4);

const space = async (client: Client, AccountId: number): Promise<Frame> =>
  (await client.ask('MySpace.Info', { AccountId })).Data;

/** Plays the first unit of all, and gives its words. */
async function learn(client: Client): Promise<string[]> {
  const unit = { BigId: 1, SmallId: 1, MicroId: 1, GameMode: 7 };
  const { Data } = await client.ask('WordGame.MicroStatus', unit);
  const words: string[] = Data.Words.map(({ word }: Frame) => word);
  for (const Word of words) await client.ask('WordGame.Submit', { Word, WordFlag: 0, CostTime: 900 });
  return words;
}

/** Asks for the words of a bubble and answers them. */
async function open(client: Client, FriendId: number, Day: string) {
  const { Data } = await client.ask('MySpace.GetStealWords', { FriendId });
  const RightWords = Data.map(({ Word }: Frame) => Word);
  return client.ask('MySpace.RecStealAward', { FriendId, Day, ErrorWords: [], RightWords });
}

test('mine and tree: each takes its tool and its time, grows with work, and costs coins', async () => {
  const { client, login } = await Client.play(await serve({ now: () => now }), 'demo');
  const id = login.Data.User.AccountId;
  const stone = (await client.ask('Account.Info')).UserInfo.Extend.Stone;
  expect((await client.ask('MySpace.Mining')).Data).toMatchObject({ RecNum: 1, TotalRecNum: 6 });
  expect((await client.ask('MySpace.Mining')).Code).toBe(500);
  expect((await client.ask('MySpace.RecMineAwards')).Code).toBe(500);
  now += DAY;
  expect((await client.ask('MySpace.RecMineAwards')).Data).toMatchObject({
    AddStoneNum: 250,
    TotalRecNum: 7,
    Props: [{ PropID: 42, Change: 3, Total: 23 }],
  });
  expect((await client.ask('Account.Info')).UserInfo.Extend.Stone).toBe(stone + 250);
  await client.ask('MySpace.Mining');
  now += DAY;
  await client.ask('MySpace.RecMineAwards');
  expect((await client.ask('MySpace.Mining')).Msg).toBe('本周采矿次数已用完');

  expect((await client.ask('MySpace.MineUp')).Code).toBe(200);
  expect((await client.ask('MySpace.MineUp')).Code).toBe(500);
  expect(client.pushed('Money.Change').at(-1)?.Data.ChangeCoin).toBe(-150_000);
  // With the 40 cans that the next level takes, the bar of the tree is full.
  expect((await space(client, id)).MySpace.Tree.Exp).toBe(600);
  expect((await client.ask('MySpace.TreeUp')).Code).toBe(200);
  expect((await client.ask('MySpace.Water', { FriendId: id })).Data).toMatchObject({
    UpExp: 15,
    TotalWaterNum: 1,
  });
  expect((await space(client, id)).MySpace).toMatchObject({ Mine: { Level: 3, TotalRecNum: 0 } });
});

const tree = (level: number, watered: number) => {
  const home = newHome();
  return { ...home, tree: { ...home.tree, level, watered } };
};
const cans = { 30: 5 };

test.each([
  ['that can rise takes no water', { houseLevel: 2, coin: 100_000, home: tree(1, 5) }, 0],
  ['that can’t rise yet takes what the task of the week asks for', { coin: 100_000, home: tree(1, 5) }, 2],
  ['of the highest level is never full', { home: tree(5, 500) }, 3],
])('a full tree %s', async (_, player, most) => {
  const server = await serveWith({ player: { props: cans, ...player } }, { now: () => now });
  const { client, login } = await Client.play(server, 'player');
  const { AccountId: FriendId } = login.Data.User;
  const codes = [];
  for (let i = 0; i < 3; i++) codes.push((await client.ask('MySpace.Water', { FriendId })).Code);
  expect(codes.filter((code) => code === 200)).toHaveLength(most);
  expect(client.pushed('Prop.Change')).toHaveLength(most);
});

test('nobody wastes water on the full tree of a friend', async () => {
  const { folder } = await serveFriends({ now: () => now });
  await closeAll();
  const server = await serveWith({ player: { home: tree(1, 4) } }, { now: () => now, folder });
  const { client } = await Client.play(server, 'demo');
  const water = async () => (await client.ask('MySpace.Water', { FriendId: 10_001 })).Msg;
  expect([await water(), await water()]).toEqual([undefined, '这棵钻石树已经长满啦，不用再浇水了~']);
});

test('the own tree says how often a week the trees of friends may be watered', async () => {
  const { folder } = await serveFriends({ now: () => now });
  await closeAll();
  const server = await serveWith({ demo: { props: cans, home: tree(2, 0) } }, { now: () => now, folder });
  const { client } = await Client.play(server, 'demo');
  const water = async () => (await client.ask('MySpace.Water', { FriendId: 10_001 })).Msg;
  expect([await water(), await water(), await water()]).toEqual([
    ...[undefined, undefined],
    '本周帮好友浇水次数已用完',
  ]);
  now += 7 * DAY;
  expect(await water()).toBeUndefined();
});

test('the magic pet hunts for a card, once at a time, and what it finds is told and paid once', async () => {
  const { client, login } = await Client.play(await serve({ now: () => now }), 'demo');
  const { AccountId, Coin } = login.Data.User;
  const hunting = async () => !!(await space(client, AccountId)).MySpace.MoChong.StartTime;
  expect([(await client.ask('MySpace.Hunt')).Code, (await client.ask('MySpace.Hunt')).Code]).toEqual([
    200, 500,
  ]);
  expect(client.pushed('Prop.Change').map(({ ChangeProps }) => ChangeProps[0])).toMatchObject([
    { PropID: 32, Change: -1 },
  ]);
  expect(await hunting()).toBe(true);
  now += DAY;
  const { MoChongAwards: finds } = await space(client, AccountId);
  expect(finds.Coin).toBeGreaterThan(0);
  expect([(await space(client, AccountId)).MoChongAwards, await hunting()]).toEqual([undefined, false]);
  expect((await client.ask('Account.Info')).UserInfo.Coin).toBe(Coin + finds.Coin);
});

test('a friend who lives on the islands comes once a day and waters the tree', async () => {
  const { client, login } = await Client.play(await serve({ now: () => now }), 'player');
  const watered = async () =>
    (await space(client, login.Data.User.AccountId)).MySpace.Tree.TotalWaterNum as number;
  const alone = await watered();
  await client.ask('MyFriend.ApplyTo', { FriendId: 9001 });
  expect([alone, await watered(), await watered()]).toEqual([0, 1, 1]);
  now += DAY;
  expect(await watered()).toBe(2);
  const visits: Frame[] = (await client.ask('MySpace.EventLogs')).Data;
  expect(visits.map(({ accountid, EventType }) => [accountid, EventType])).toEqual([
    [9001, 2],
    [9001, 2],
  ]);
});

test('who has no tool left is told which one, and where to get it', async () => {
  const { client, login } = await Client.play(await serve({ now: () => now }), 'player');
  const watered = await client.ask('MySpace.Water', { FriendId: login.Data.User.AccountId });
  expect(watered).toMatchObject({ Code: 500, Msg: '浇水桶不够了：每周任务获得' });
});

test('a friend takes a share of a bubble once, and its owner hears of it and keeps the rest', async () => {
  const server = await serveFriends({ now: () => now });
  const { client, login } = await Client.play(server, 'demo');
  const { client: friend, login: other } = await Client.play(server, 'player');
  const [mine, theirs] = [login, other].map(({ Data }) => Data.User.AccountId);
  const [{ Day, LastDiamond }] = (await space(friend, mine)).StealInfo;
  const early = { FriendId: mine, Day, ErrorWords: [], RightWords: [] };
  expect((await friend.ask('MySpace.RecStealAward', early)).Code).toBe(500);
  // Who has learnt nothing yet is asked nothing, and that opens no bubble.
  expect((await open(friend, mine, Day)).Code).toBe(500);
  await learn(friend);
  expect((await open(friend, mine, Day)).Data).toMatchObject({ Steal: { LastDiamond: LastDiamond - 4 } });
  expect((await open(friend, mine, Day)).Code).toBe(500);
  expect((await client.ask('MySpace.EventLogs')).Data).toMatchObject([{ accountid: theirs, EventType: 3 }]);
  const left = { AccountId: mine, Day, LastDiamond: LastDiamond - 4 };
  await waitFor(() => expect(client.pushed('MySpace.Picked')).toMatchObject([{ Data: left }]));
  expect((await open(client, mine, Day)).Data.Awards).toEqual({ Diamond: LastDiamond - 4 });
  expect((await open(client, mine, Day)).Code).toBe(500);
});

test('the quiz of a newcomer asks what was learnt already, and nothing else', async () => {
  const { client, login } = await Client.play(await serve({ now: () => now }), 'player');
  const learnt = await learn(client);
  const { Data } = await client.ask('MySpace.GetStealWords', { FriendId: login.Data.User.AccountId });
  expect(Data.map(({ Word }: Frame) => Word).sort()).toEqual(learnt.sort());
});

test('nobody but its owner and friends touches a tree', async () => {
  const server = await serve({ now: () => now });
  const { login } = await Client.play(server, 'demo');
  const { client: stranger } = await Client.play(server, 'player');
  const FriendId = login.Data.User.AccountId;
  const before = await space(stranger, FriendId);
  const claim = { FriendId, Day: before.StealInfo[0].Day, ErrorWords: [], RightWords: [] };
  for (const path of ['MySpace.GetStealWords', 'MySpace.RecStealAward', 'MySpace.Water'])
    expect((await stranger.ask(path, claim)).Msg).toContain('成为好友');
  expect(await space(stranger, FriendId)).toEqual(before);
});

test('a gift whose answer got lost with the connection is told again, and paid once', async () => {
  const server = await serve({ now: () => now });
  const { client, login, MemberToken } = await Client.play(server, 'demo');
  const { AccountId: FriendId, Diamond } = login.Data.User;
  const [{ Day, LastDiamond }, next] = (await space(client, FriendId)).StealInfo;
  const words: Frame[] = (await client.ask('MySpace.GetStealWords', { FriendId })).Data;
  const claim = { RequestId: 1, FriendId, Day, ErrorWords: [], RightWords: words.map(({ Word }) => Word) };
  // It ends before the server knows that the client has heard.
  client.socket.on('message', () => client.socket.terminate());
  await client.ask('MySpace.RecStealAward', claim);
  const again = await Client.open(server.port);
  expect((await again.ask('Account.Init', { MemberToken })).Data.User.Diamond).toBe(Diamond + LastDiamond);
  expect((await again.ask('MySpace.RecStealAward', claim)).Data.Awards).toEqual({ Diamond: LastDiamond });
  // The words have opened their bubble, and open no other one.
  const other = { ...claim, RequestId: 2, Day: next.Day };
  expect((await again.ask('MySpace.RecStealAward', other)).Code).toBe(500);
  expect((await again.ask('Account.Info')).UserInfo.Diamond).toBe(Diamond + LastDiamond);
});
