/*
 * Checks that players only hear what has been kept, and that a repeated request is answered again
 * without being done again. The usual path is to play over a Client, break the line or go on with
 * the folder in a new server, come back with the same MemberToken and send the same RequestId.
 * What is on the disk is read from the server's folder, past the running server, so it can be
 * compared with what the client was told. Some tests replace a handler or the writing itself to
 * hit a moment that is hard to meet otherwise.
 */
import { cpSync } from 'node:fs';
import { setTimeout } from 'node:timers/promises';
import { afterEach, expect, test, vi } from 'vitest';
import { levelsOf, levelUnits } from '../../content/words/levels';
import { handlers } from '../../server/areas';
import { typing } from '../../server/areas/typing';
import type { Player } from '../../server/player/Player';
import { Refusal, UNKEPT } from '../../server/socket/Refusal';
import { Database } from '../../server/store/Database';
import { Store } from '../../server/store/Store';
import { MOST_AT_ONCE } from '../../src/net/protocol';
import { changeAccounts, folderOfBefore, keptAccounts } from '../support/accounts';
import { waitFor } from '../support/waitFor';
import {
  Client,
  closeAll,
  codeFor,
  type Frame,
  freshFolder,
  knows,
  logIn,
  post,
  serve,
  serveWith,
} from './client';

afterEach(closeAll);

/**
 * The id under which the account that logs in as 'player' is kept.
 */
const PLAYER = 10_001;
/**
 * Reads the folder anew at each call, and throws if the account isn't in it.
 */
const kept = (folder: string) => keptAccounts(folder).filter(({ id }) => id === PLAYER)[0].player;

/** As if the disk were full. */
function fillDisk() {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // Replaced on the prototype, so databases that are already open fail as well. They stay so until
  // makeRoom() is called.
  const write = vi.spyOn(Database.prototype, 'write').mockRejectedValue(new Error('No space is left'));
  return { makeRoom: () => write.mockRestore() };
}

test('what a player hears is on the disk already', async () => {
  const server = await serveWith({ player: knows([0]) });
  const { client } = await Client.play(server, 'player');
  const told: unknown[] = [];
  const onDisk: unknown[] = [];
  // Looks at the disk in the moment the answer arrives. If the server told first and wrote
  // afterwards, the coins or passes read here would still be the old ones.
  client.socket.on('message', (text) => {
    const { Path, PassFlag }: Frame = JSON.parse(String(text));
    if (Path !== 'Prop.BuyStamina' && !PassFlag) return;
    const { coin, passes } = kept(server.folder);
    // Mode 0 was passed before the test began. The answer that carries a PassFlag ends mode 7, so
    // from then on the disk must hold both. The total comes from the last push, which therefore
    // has to arrive before its answer.
    told.push([client.pushed('Money.Change').at(-1)?.Data.TotalCoin, PassFlag ? [0, 7] : [0]]);
    onDisk.push([coin, Array.from(Object.values(passes)[0], Number)]);
  });
  await client.ask('Prop.BuyStamina');
  const { Data } = await client.ask('WordGame.MicroStatus', {
    BigId: 1,
    SmallId: 1,
    MicroId: 1,
    GameMode: 7,
  });
  for (const { word } of Data.Words)
    await client.ask('WordGame.Submit', { Word: word, WordFlag: 0, CostTime: 900 });
  // Makes sure that both answers were seen, as two empty lists would be equal too.
  expect(told).toHaveLength(2);
  expect(onDisk).toEqual(told);
});

test.each([
  ['Prop.BuyStamina', {}],
  ['WordGame.ResultUp', { BigId: 1, SmallId: 1, MicroId: 1, GameMode: 0, CostTime: 20_000 }],
  ['Game.CopyEnd', { BigId: 1, SmallId: 1, CostTime: 20_000 }],
  ['Game.MeaningEnd', { BigId: 1, SmallId: 1, Answer: ['cat'] }],
])('%s is done once, and told again, though its answer was lost in a crash', async (path, fields) => {
  const server = await serveWith({ player: knows([0, 7]) });
  const { client, MemberToken } = await Client.play(server, 'player');
  // The RequestId is what tells a repeated request from a new one with the same fields.
  const ask = (from: Client, RequestId: number) => from.ask(path, { ...fields, RequestId });
  const answer = await ask(client, 1);
  // Copied while the server is still running, so the copy lacks whatever an orderly end would have
  // written, just as after a crash.
  const crashed = freshFolder();
  cpSync(server.folder, crashed, { recursive: true });

  const back = await Client.open((await serve({ folder: crashed })).port);
  await back.ask('Account.Init', { MemberToken });
  // The same id brings the same answer and the same pushes. Id 2 below is a new request, so it is
  // done and pays once more.
  expect(await ask(back, 1)).toEqual(answer);
  const paid = client.pushed('Money.Change');
  expect(back.pushed('Money.Change')).toEqual(paid);
  await ask(back, 2);
  expect(back.pushed('Money.Change').length).toBeGreaterThan(paid.length);
});

test('what an older server has told is told again, not done again', async () => {
  const { port, url, folder } = await serve();
  const { MemberToken } = await logIn(url, 'player');
  const client = await Client.open(port);
  await client.ask('Account.Init', { MemberToken });
  // It ends before the server knows that the client has heard.
  client.socket.on('message', () => client.socket.terminate());
  const bought = { RequestId: 1 };
  const answer = await client.ask('Prop.BuyStamina', bought);
  // The server has to let go of the folder before the test opens the same store and changes it.
  await closeAll();
  // It kept this with the account.
  const store = new Store(folder);
  const player = store.read<Player>('players', PLAYER);
  // Copies the unheard answers to the account before the next line empties the player's own list.
  // From then on the answer can only be found in the older place.
  store.save('accounts', PLAYER, { ...store.read('accounts', PLAYER), unheard: player.unheard });
  store.save('players', PLAYER, Object.assign(player, { unheard: [] }));
  await store.close();

  const back = await Client.open((await serve({ folder })).port);
  await back.ask('Account.Init', { MemberToken });
  expect(await back.ask('Prop.BuyStamina', bought)).toEqual(answer);
  // A purchase done a second time would make this 2.
  expect((await back.ask('Account.Init', { MemberToken })).Data).toMatchObject({ BuyStaminaNum: 1 });
});

test('what was heard is no news any more after a crash', async () => {
  const { port, url, folder } = await serve();
  const { MemberToken } = await logIn(url, 'player');
  const client = await Client.open(port);
  await client.ask('Account.Init', { MemberToken });
  await client.ask('Prop.BuyStamina', { RequestId: 1 });
  const unheard = () => keptAccounts(folder).find(({ id }) => id === PLAYER)?.player.unheard;
  // Directly after the answer it still counts as unheard. The list then empties although the
  // client asks nothing more: its socket answers pings by itself, which the next test turns off.
  expect(unheard()).toHaveLength(1);
  await waitFor(() => expect(unheard()).toEqual([]));
});

test('of a client that never tells what it has heard, the last answers are held, and the short ones before them', async () => {
  const { port, url, folder } = await serve();
  const { MemberToken } = await logIn(url, 'player');
  for (let line = 0; line < 5; line++) {
    const client = await Client.open(port, { autoPong: false });
    const { Data } = await client.ask('Account.Init', { MemberToken });
    if (!line) await client.ask('Prop.BuyStamina', { RequestId: 0 });
    // Five lines with eight requests each make ids 1 to 40: the first line sends 1 to 8, the last
    // 33 to 40.
    for (let i = 1; i <= 8; i++)
      await client.ask('MySpace.Info', { AccountId: Data.User.AccountId, RequestId: 8 * line + i });
  }
  // The last index is MOST_AT_ONCE - 1, which gives id 40, so these are the newest marks in the
  // order they were asked. The purchase from the first line is still held in front of them.
  const last = Array.from({ length: MOST_AT_ONCE }, (_, i) => `MySpace.Info ${i + 41 - MOST_AT_ONCE}`);
  expect(kept(folder).unheard.map(({ mark }) => mark)).toEqual(['Prop.BuyStamina 0', ...last]);
});

test('after an old answer that is told again a night later, stamina is what it is by then', async () => {
  let now = Date.now();
  const server = await serve({ now: () => now });
  const { client, MemberToken } = await Client.play(server, 'player');
  const studied = { BigId: 1, SmallId: 1, MicroId: 1, GameMode: 0, CostTime: 20_000, RequestId: 1 };
  // It ends before the server knows that the client has heard.
  client.socket.on('message', () => client.socket.terminate());
  await client.ask('WordGame.ResultUp', studied);
  // Twelve hours pass on the server's clock only, so the answer told again carries a stamina from
  // long ago.
  now += 12 * 3_600_000;
  const back = await Client.open(server.port);
  await back.ask('Account.Init', { MemberToken });
  await back.ask('WordGame.ResultUp', studied);
  await back.ask('Account.Info');
  const stamina = back.pushed('Account.StaminaChange').map(({ Data }) => Data.CurrentStamina);
  // The first push is the old one told again, the last belongs to Account.Info. Were the old value
  // the last word, the player would go on seeing too little.
  expect(stamina.at(-1)).toBeGreaterThan(stamina[0]);
});

test('what was done is known again after something else was paid that came first', async () => {
  const server = await serve();
  const { client, MemberToken } = await Client.play(server, 'demo');
  const bought = { RequestId: 2 };
  // It ends before the server knows that the client has heard.
  client.socket.on('message', () => client.socket.terminate());
  await client.ask('Prop.BuyStamina', bought);
  const back = await Client.open(server.port);
  await back.ask('Account.Init', { MemberToken });
  // Id 1 comes after id 2 here. A server that remembered just the latest request would have
  // forgotten the purchase and do it again.
  await back.ask('Account.EditRealName', { RealName: '小明', RequestId: 1 });
  await back.ask('Prop.BuyStamina', bought);
  expect((await back.ask('Account.Init', { MemberToken })).Data).toMatchObject({ BuyStaminaNum: 1 });
});

test('what is still being done when the player is back on another line is not done again', async () => {
  const server = await serve();
  const { client, MemberToken } = await Client.play(server, 'player');
  // The real work is done first and only the answer is held back for 200 ms, so the player returns
  // while the request is still under way. The replacement serves one call; a second one would
  // reach the real handler and count again.
  const slowly = vi.spyOn(handlers, 'Finger.ResultUp').mockImplementationOnce(async (...asked) => {
    const answer = typing['Finger.ResultUp'](...asked);
    await setTimeout(200);
    return answer;
  });
  const typed = { Difficulty: 1, Score: 100, CostTime: 9000, SmallId: 1, Words: 'A,B,C', Answer: 'A,B,C' };
  // Not awaited, as the line is cut before the answer can come.
  client.ask('Finger.ResultUp', { ...typed, RequestId: 1 });
  await waitFor(() => expect(slowly).toHaveBeenCalled());
  client.socket.terminate();
  const back = await Client.open(server.port);
  await back.ask('Account.Init', { MemberToken });
  expect((await back.ask('Finger.ResultUp', { ...typed, RequestId: 1 })).Code).toBe(200);
  const { PassNums } = await back.ask('Finger.PrizeList', { GameMode: '4' });
  // PassNum would be 2 if the repeated request had been done as well.
  expect(PassNums).toEqual([{ Difficulty: 1, SmallId: 1, PassNum: 1 }]);
});

test('news that come while an answer is awaited are told again after the line has broken', async () => {
  const server = await serve();
  const { client, MemberToken } = await Client.play(server, 'player');
  // The line is cut before the news are pushed, so they can't have been heard, and the request
  // they came with is refused in the end.
  vi.spyOn(handlers, 'Account.Info').mockImplementationOnce(async (session) => {
    client.socket.terminate();
    session.push('MyFriend.RecMessage', {});
    await setTimeout(50);
    throw new Refusal('');
  });
  client.ask('Account.Info');
  await waitFor(() => expect(client.socket.readyState).toBe(client.socket.CLOSED));
  const back = await Client.open(server.port);
  await back.ask('Account.Init', { MemberToken });
  // Goes to the real handler again. Once it has answered, the news told again have arrived too.
  await back.ask('Account.Info');
  expect(back.pushed('MyFriend.RecMessage')).toHaveLength(1);
});

test('on a full disk nobody is told what may get lost: players wait, and go on once there is room', async () => {
  const server = await serve();
  const { client } = await Client.play(server, 'player');
  const { client: other } = await Client.play(server, 'demo');
  // The token, the code and the second client are all got while writing still works.
  const { LoginToken } = await logIn(server.url, 'demo');
  const Phone = '13800138000';
  const Code = await codeFor(server.url, Phone);
  const bind = (code: string) =>
    post(`${server.url}/ope/api/bind_phone`, { Phone, Code: code, Authorization: LoginToken });
  const register = () =>
    post(`${server.url}/ope/api/accountregister`, { AccountName: 'newcomer', LoginPwd: 'secret' });

  const { makeRoom } = fillDisk();
  // Not awaited: the answer is held back until there is room, so waiting here would never end.
  const bought = client.ask('Prop.BuyStamina');
  await waitFor(async () => expect((await logIn(server.url, 'player')).Msg).toBe(UNKEPT));
  expect([await register(), await bind(Code)]).toMatchObject([{ Msg: UNKEPT }, { Msg: UNKEPT }]);
  expect(await other.ask('Account.ResetPwd', { LoginPwd: 'changed' })).toMatchObject({ Msg: UNKEPT });
  // Neither the disk nor the client knows of the purchase yet.
  expect([kept(server.folder).coin, client.pushed('Money.Change')]).toEqual([200, []]);

  const next = client.ask('Prop.BuyStamina');
  makeRoom();
  expect([(await bought).Code, (await next).Code]).toEqual([200, 200]);
  // Both purchases together cost 30 of the 200 coins, so the one that had to wait was paid just
  // once.
  expect(kept(server.folder).coin).toBe(170);
  // The binding was refused, so the number is no login now. Nor did the refused registration take
  // its name, as the next line gets it.
  expect((await logIn(server.url, Phone)).Code).toBe(400);
  expect((await register()).Code).toBe(200);
  expect((await logIn(server.url, 'player')).Code).toBe(200);
});

test('a player who can not be written hears nothing that would get lost', async () => {
  const server = await serve();
  const { client } = await Client.play(server, 'player');
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(handlers, 'Account.Info').mockImplementationOnce(async ({ player }) => {
    // A bigint in place of a number makes this one player impossible to write, while the database
    // itself still works.
    Object.assign(player, { coin: 1n });
    throw new Refusal('');
  });
  const answers = vi.fn();
  client.ask('Account.Info').then(answers);
  // The line is closed instead of answered, and the disk keeps the 200 coins from before.
  await waitFor(() => expect(client.socket.readyState).toBe(client.socket.CLOSED));
  expect(answers).not.toHaveBeenCalled();
  expect(kept(server.folder).coin).toBe(200);
});

test('who had won islands whose words are new now goes on with the first of them, and keeps what they own', async () => {
  // This server is started only for the account that it writes, which is then filled and put into
  // an older folder.
  const [account] = keptAccounts((await serve()).folder).filter(({ id }) => id === PLAYER);
  // One entry for each unit of islands 1 to 3. Units count from 1, so the first one of all becomes
  // the key '1-1-1'.
  const places = [1, 2, 3].flatMap((island) =>
    levelsOf(island).flatMap((level) => levelUnits(island, level).map((_, i) => [island, level, i + 1])),
  );
  const passes = Object.fromEntries(places.map((place) => [place.join('-'), [0, 7, 3, 1]]));
  Object.assign(account.player, { passes, furthest: [3, 37], island: 4, coin: 777, cards: [103_001] });

  const server = await serve({ folder: folderOfBefore([account]) });
  const { client, login } = await Client.play(server, 'player');
  // Coins stay at 777, but the history goes back from island 3 to the end of island 1, and island
  // 2 is where play goes on.
  expect(login.Data).toMatchObject({ PassHistory: '1,25', User: { Coin: 777 } });
  expect((await client.ask('Account.Info')).PassedNum).toBe(1);
  expect((await client.ask('WordGame.GetCurrentInfo')).Data).toMatchObject({ BigId: 2 });
  const levels = (await client.ask('WordGame.BigStatus', { BigId: 2 })).Data;
  expect(levels[0].Micros.map(({ GameModes }: Frame) => GameModes)).toEqual(levelUnits(2, 1).map(() => ''));

  let told: Frame = {};
  // Plays each unit of the level in all four modes. Modes 0 and 3 are reported as a whole, while 7
  // and 1 need an answer for every word. Mode 1 comes last, so what is left in told is the answer
  // that completes the level.
  for (const [i, words] of levelUnits(2, 1).entries())
    for (const GameMode of [0, 7, 3, 1]) {
      const unit = { BigId: 2, SmallId: 1, MicroId: i + 1, GameMode };
      await client.ask('WordGame.MicroStatus', unit);
      if (GameMode === 0 || GameMode === 3)
        await client.ask('WordGame.ResultUp', { ...unit, CostTime: 9000 });
      else
        for (const { word: Word } of words)
          told = await client.ask('WordGame.Submit', { Word, WordFlag: 0, CostTime: 900 });
    }
  expect(told.PassHistory).toBe('2,1');
});

test('a player whom an older server has kept last is brought into the form of today, others stay as they are', async () => {
  const { folder } = await serve();
  // The accounts are changed in the folder itself, so no server may be using it.
  await closeAll();
  await changeAccounts(folder, ({ player }) => {
    player.headPortrait = '102';
  });
  const before = folderOfBefore(keptAccounts(folder).filter(({ id }) => id === PLAYER));
  // The same account lies in both folders. The portrait survives in the one of today and is
  // changed only in the one from an older server.
  expect([kept(folder), kept(before)].map(({ headPortrait }) => headPortrait)).toEqual(['102', '']);
});
