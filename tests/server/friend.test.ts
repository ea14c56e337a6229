/*
 * Tests friendships, requests and stickers between two players, mostly through real connections to
 * a running server. A test logs both in, lets one act, and then reads lists, pushed messages and
 * login answers on either side. What must outlast a connection or a server is checked by logging
 * in again, by starting a server on the same folder, or by reading the kept accounts directly.
 * Only the rules for a full list of requests are tested without a server.
 */
import { cpSync } from 'node:fs';
import { afterEach, expect, test, vi } from 'vitest';
import type { Account, Accounts } from '../../server/Accounts';
import { askFor } from '../../server/player/friends';
import { newPlayer } from '../../server/player/Player';
import { folderOfBefore, keptAccounts } from '../support/accounts';
import { waitFor } from '../support/waitFor';
import { Client, closeAll, type Frame, freshFolder, listIn, serve, serveFriends, serveWith } from './client';

// Real timers come back even after a failed test, and before the servers close, so that closing
// doesn't depend on a clock that stands still.
afterEach(() => {
  vi.useRealTimers();
  return closeAll();
});

const idOf = ({ Data }: Frame): number => Data.User.AccountId;
const friendsOf = async (client: Client) => listIn(await client.ask('MyFriend.ListCompress'));
const requestsOf = async (client: Client) => listIn(await client.ask('MyFriend.ApplyListCompress'));
/**
 * The newest message comes first. Asking for the talk also marks it as seen, so unread counts must
 * be read before this is called.
 */
const talk = async (client: Client, FriendId: number): Promise<Frame[]> =>
  (await client.ask('MyFriend.MsgList', { FriendId })).Data;

async function twoPlayers(server: Awaited<ReturnType<typeof serve>>) {
  const [one, other] = [await Client.play(server, 'demo'), await Client.play(server, 'player')];
  return {
    demo: one.client,
    player: other.client,
    ids: { demo: idOf(one.login), player: idOf(other.login) },
  };
}

test('a friendship is asked for once, accepted by the other, and ended for both', async () => {
  // Starts demo without friends, so that the lists below hold nothing but what this test brings
  // about.
  const { demo, player, ids } = await twoPlayers(await serveWith({ demo: { friends: [] } }));
  const ask = () => demo.ask('MyFriend.ApplyTo', { FriendId: ids.player });
  expect(await ask()).toMatchObject({ Code: 200, Msg: '申请已发送，等对方同意吧' });
  expect((await ask()).Code).toBe(500);
  expect((await demo.ask('MyFriend.ApplyTo', { FriendId: ids.demo })).Msg).toBe('不能添加自己');
  const [request] = await requestsOf(player);
  expect(request).toMatchObject({ accountid: ids.demo, RealName: '小岛主' });
  expect(player.pushed('MyFriend.Apply')).toHaveLength(1);

  // Status 2 ignores the request: it leaves the list without making a friendship. It isn't
  // forgotten, though: asking again is refused, and so is a late yes with status 1.
  await player.ask('MyFriend.ApplyStatus', { Id: request.Id, Status: 2 });
  expect([await requestsOf(player), await friendsOf(player)]).toEqual([[], []]);
  expect((await ask()).Code).toBe(500);
  expect((await player.ask('MyFriend.ApplyStatus', { Id: request.Id, Status: 1 })).Code).toBe(500);

  // Who asks back means yes.
  await player.ask('MyFriend.ApplyTo', { FriendId: ids.demo });
  expect(await friendsOf(demo)).toMatchObject([{ FriendId: ids.player, Ltmsg: '在线' }]);
  expect(await friendsOf(player)).toMatchObject([
    { FriendId: ids.demo, WingId: 4002, Pets: [{ PetLevel: 3 }] },
  ]);
  // One side is enough to end it; the other is not asked.
  await player.ask('MyFriend.Del', { FriendId: ids.demo });
  expect([await friendsOf(demo), await friendsOf(player)]).toEqual([[], []]);
});

// Calls askFor directly with bare objects that have just the fields needed here. Players count as
// having learnt 2 minutes unless learnt says otherwise, and ids in gone have no account.
test('a crowd of strangers pushes nobody off a list of requests; who was ignored, is gone or has learnt least makes room', () => {
  const child = { player: newPlayer('', 0) } as Account;
  const { requests } = child.player;
  const gone = new Set<number>();
  const learnt: Record<number, number> = {};
  const accountOf = (id: number) => ({ id, standing: { minutes: learnt[id] ?? 2 } }) as Account;
  const accounts = { byId: (id) => (gone.has(id) ? undefined : accountOf(id)) } as Accounts;
  const ask = (id: number) => askFor(child, accountOf(id), accounts);
  const asking = (...ids: number[]) => ids.filter((id) => requests.some(({ from }) => from === id));
  for (let id = 1; id <= 50; id++) ask(id);
  // The list is full at 50, and 51 has learnt no more than those on it, so nobody gives way.
  expect(() => ask(51)).toThrow('很多申请');
  expect([requests.length, asking(1, 49, 50, 51)]).toEqual([50, [1, 49, 50]]);
  // New requests go to the front, so the last entry is that of player 1. With 1 ignored and 2
  // gone, there is room for 52 and 53, and 3 stays.
  requests[requests.length - 1].isIgnored = true;
  gone.add(2);
  for (const id of [52, 53]) ask(id);
  expect([requests.length, asking(1, 2, 3, 50, 52, 53)]).toEqual([50, [3, 50, 52, 53]]);
  // Players 10 and 20 now have less than the usual 2 minutes, so 54 and 55 take their places. Then
  // all are equal again and 56 is turned away.
  Object.assign(learnt, { 10: 0, 20: 1, 57: 60 });
  for (const id of [54, 55]) ask(id);
  expect(() => ask(56)).toThrow('很多申请');
  expect(asking(3, 10, 20, 54, 55)).toEqual([3, 54, 55]);
  // With 60 minutes, 57 outdoes everyone on the list. Among those with equally little, the oldest
  // request goes, which is that of 3 and not of 4.
  ask(57);
  expect(asking(3, 4, 55, 57)).toEqual([4, 55, 57]);
});

test('who has asked for a friendship and left is called to the letter that tells of the yes', async () => {
  let now = Date.UTC(2026, 2, 3, 4);
  const server = await serve({ now: () => now });
  const { demo, player, ids } = await twoPlayers(server);
  await player.ask('MyFriend.ApplyTo', { FriendId: ids.demo });
  player.socket.terminate();
  const hasLeft = () => keptAccounts(server.folder).find(({ id }) => id === ids.player)?.player.seenAt;
  // The server notices the cut connection a little later. Without this wait, demo could say yes
  // while the player still counts as present.
  await waitFor(() => expect(hasLeft()).toBeTruthy());
  now += 60_000;
  // A request goes by the account id of whoever asked, so the player's id serves as its Id.
  expect((await demo.ask('MyFriend.ApplyStatus', { Id: ids.player, Status: 1 })).Msg).toContain('成为好友');
  const { client, login } = await Client.play(server, 'player');
  expect(login.Data.MyFriendRedDot).toBe(1);
  expect((await client.ask('SysMsg.List')).Data[0].Content).toContain('小岛主同意了');
});

test('friends send stickers, which wait until they are seen; nobody else does', async () => {
  const server = await serveFriends();
  const { demo, player, ids } = await twoPlayers(server);
  const send = (Message: number, FriendId = ids.player) =>
    demo.ask('MyFriend.MsgSend', { FriendId, Message });
  for (const number of [5, 100]) expect((await send(number)).Code).toBe(200);
  // Numbers that are no stickers for sending are refused, and the count of pushes below shows that
  // they don't reach the friend either.
  for (const number of [2, 41, 127, -1]) expect((await send(number)).Code).toBe(500);
  expect((await send(5, 9002)).Msg).toBe('你们还不是好友哦~');
  expect(player.pushed('MyFriend.RecMessage')).toHaveLength(2);
  expect(await friendsOf(player)).toMatchObject([{ FriendId: ids.demo, UnReadNum: 2 }]);
  // Logging in counts the unread stickers but doesn't mark them as seen; only opening the talk
  // does, after which the count is 0.
  expect((await Client.play(server, 'player')).login.Data.MyFriendRedDot).toBe(2);
  const { client: back } = await Client.play(server, 'player');
  expect(await talk(back, ids.demo)).toMatchObject([
    { AccountId: ids.demo, Message: 100 },
    { AccountId: ids.demo, Message: 5 },
  ]);
  expect(await friendsOf(back)).toMatchObject([{ UnReadNum: 0 }]);
  // Together with the first two, 72 stickers have been sent by now, of which the talk shows 60.
  for (let i = 0; i < 70; i++) await send(1);
  expect(await talk(back, ids.demo)).toHaveLength(60);
});

test('a new player finds somebody who becomes a friend at once and answers, and lives in a house', async () => {
  const server = await serve();
  const { player, ids } = await twoPlayers(server);
  const recommended: Frame[] = (await player.ask('MyFriend.Recommend')).Data;
  expect(recommended).toHaveLength(6);
  expect(recommended.map(({ FriendId }) => FriendId)).toContain(ids.demo);
  // The last one recommended is a player who accepts without being asked twice, unlike demo, who
  // is on the same list.
  const { FriendId, RealName } = recommended.at(-1) as Frame;
  expect((await player.ask('MyFriend.ApplyTo', { FriendId })).Msg).toContain(`${RealName}成为好友`);
  await player.ask('MyFriend.MsgSend', { FriendId, Message: 100 });
  // The newest comes first, so the friend's answer stands above the sticker that it answers.
  expect((await talk(player, FriendId)).map(({ AccountId }) => AccountId)).toEqual([FriendId, ids.player]);
  const { Data } = await player.ask('MySpace.Info', { AccountId: FriendId });
  expect(Data.StealInfo).toHaveLength(7);
  const again: Frame[] = (await player.ask('MyFriend.Recommend')).Data;
  expect(again.map((each) => each.FriendId)).not.toContain(FriendId);
  // The first server has to be done with the folder before another one opens it.
  await closeAll();
  const { client } = await Client.play(await serve({ folder: server.folder }), 'player');
  expect(await friendsOf(client)).toMatchObject([{ FriendId, RealName }]);
});

test('who has left is told since when', async () => {
  let now = Date.UTC(2026, 2, 3, 4);
  const { demo, player, ids } = await twoPlayers(await serveFriends({ now: () => now }));
  player.socket.terminate();
  const state = async () => (await friendsOf(demo)).find(({ FriendId }) => FriendId === ids.player)?.Ltmsg;
  // The clock hasn't moved since the player left, so even no time at all is told as one minute.
  await waitFor(async () => expect(await state()).toBe('离线1分钟'));
  now += 3 * 3_600_000;
  expect(await state()).toBe('离线3小时');
});

test('who has gone without a word is online no more after half a minute', async () => {
  // Only intervals are faked, so network and timeouts go on as usual. This must come before the
  // server starts, or its intervals would be real ones.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  const { demo, player, ids } = await twoPlayers(await serveFriends());
  const stateAfter = async (seconds: number) => {
    for (let i = 0; i < seconds; i += 15) {
      // Time moves in steps of 15 seconds, with answers awaited between them, so that a client
      // that is there can show it before the next step.
      vi.advanceTimersByTime(15_000);
      // With the second answer, all that was asked before the first one is answered as well.
      for (const client of [demo, player, demo, player])
        if (!client.socket.isPaused) await client.ask('Client.HeartBeat');
    }
    return (await friendsOf(demo)).find(({ FriendId }) => FriendId === ids.player)?.Ltmsg;
  };
  expect(await stateAfter(60)).toBe('在线');
  // The connection stays open but nothing is read from it any more, so the player falls silent
  // without a close. A paused client is also not asked above, since its answer would never be
  // read.
  player.socket.pause();
  expect(await stateAfter(30)).toMatch('离线');
});

test('who hears of a friendship has it also after a crash, as the friend has', async () => {
  const server = await serveWith({ demo: { friends: [] } });
  const { demo, player, ids } = await twoPlayers(server);
  const crashed: string[] = [];
  // Copying is synchronous, so nothing else in this process runs between hearing the message and
  // taking the copy. Each copy is what a crash at that moment would leave behind.
  const copy = () => {
    const folder = freshFolder();
    cpSync(server.folder, folder, { recursive: true });
    crashed.push(folder);
  };
  for (const { socket } of [demo, player])
    socket.on('message', (text) => {
      const { Path } = JSON.parse(String(text));
      if (['MyFriend.Accept', 'MyFriend.ApplyStatus', 'MyFriend.Del'].includes(Path)) copy();
    });
  await demo.ask('MyFriend.ApplyTo', { FriendId: ids.player });
  await player.ask('MyFriend.ApplyStatus', { Id: ids.demo, Status: 1 });
  // Both sides must have heard of the friendship before it is ended, or a copy might show a later
  // state than the one it is meant for.
  await waitFor(() => expect(crashed).toHaveLength(2));
  await player.ask('MyFriend.Del', { FriendId: ids.demo });
  // Keeps the friends of accounts with ids above 10,000, which here are demo and player, in this
  // order.
  const known = crashed.map((folder) =>
    keptAccounts(folder).flatMap(({ id, player: { friends } }) => (id > 10_000 ? [friends] : [])),
  );
  const both = [[ids.demo], [ids.player]];
  expect(known).toEqual([both, both, [[], []]]);
});

test('a friendship that only one of the two knows of is over', async () => {
  const accounts = keptAccounts((await serveFriends()).folder);
  // Only demo's side is emptied, so the player's account still names demo when the next server
  // reads the folder.
  for (const { name, player } of accounts) if (name === 'demo') player.friends = [];
  const { demo, player } = await twoPlayers(await serve({ folder: folderOfBefore(accounts) }));
  expect([await friendsOf(player), await friendsOf(demo)]).toEqual([[], []]);
});

test('who is gone leaves nothing unread', async () => {
  const server = await serveFriends();
  const { demo, ids } = await twoPlayers(server);
  await demo.ask('MyFriend.MsgSend', { FriendId: ids.player, Message: 5 });
  await demo.ask('Account.Del', { AccountName: 'demo', LoginPwd: 'secret', Mobile: '', Remark: '' });
  // The unread sticker would otherwise count as one here, with nobody left whose talk could be
  // opened to clear it.
  expect((await Client.play(server, 'player')).login.Data.MyFriendRedDot).toBe(0);
});
