/*
 * Breaks the player's connection at chosen answers and checks that a wish is still carried out
 * once and its caller answered. `open` wraps each socket: when the answer of the path in `lost`
 * comes in, it is withheld, the line is cut and `lost` is emptied, which the tests read as proof
 * of the break. `hurry` moves the game's clock while there is no connection, and `now` is the
 * clock of the server. The tests share one account, so they take their starting values anew.
 */
import { setTimeout } from 'node:timers/promises';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { writeWav } from '../../server/speech/wav';
import { GameData } from '../../src/core/GameData';
import type { UserInfo } from '../../src/core/serverRecords';
import { wallClock } from '../../src/engine/time/clock';
import { DebugManager } from '../../src/net/DebugManager';
import { PbSocket } from '../../src/net/PbSocket';
import { setShell } from '../../src/net/shell';
import { type Socket, webSocket } from '../../src/net/socket/webSocket';
import { PbServiceManager } from '../../src/service/PbServiceManager';
import { closeAll, logIn, serve } from '../server/client';
import { waitFor } from '../support/waitFor';

const { accountService, gameService, houseService, mywordService, propService, taskService } =
  PbServiceManager;
const { wordGameService, worldBossService } = PbServiceManager;
const owner = {};

/** A Monday. */
let now = Date.UTC(2025, 2, 3, 4);
/**
 * `open` puts the newest socket here, so a test that cuts the line cuts the current one.
 */
let line: WebSocket;
let url = '';
/** The line breaks when the answer of this path comes in. */
let lost = '';
/** Until then the server goes on working for nobody. */
let breaksAfter = 0;

/** While there is no connection, the waits before the next try pass quickly. */
const hurry = setInterval(() => PbSocket.getStatus() || wallClock.advance(1000), 3);

/** The server never hears whether its answers have arrived. */
function open(address: string) {
  const socket = new WebSocket(address, { autoPong: false });
  line = socket;
  // Bound before `emit` is replaced, so the wrapper can pass events on without calling itself.
  const pass = socket.emit.bind(socket);
  let isBroken = false;
  socket.emit = (event: string, ...told: unknown[]) => {
    // Matches only when `Path` is the first key of a plain JSON frame.
    if (event === 'message' && lost && String(told[0]).startsWith(`{"Path":"${lost}"`)) {
      // Emptied at once, so a single answer is lost and the repeated one gets through on the next
      // line.
      lost = '';
      isBroken = true;
      // During the delay the socket still carries requests to the server, while `isBroken` holds
      // back every message coming in. The global timer is named in full because the imported
      // `setTimeout` returns a promise and takes no callback.
      if (breaksAfter) globalThis.setTimeout(() => socket.terminate(), breaksAfter);
      else socket.terminate();
    }
    // Only messages are held back. `close` has to pass, or the game would not learn that the line
    // is gone.
    return event === 'message' && isBroken ? false : pass(event, ...told);
  };
  return socket as unknown as Socket;
}

beforeAll(async () => {
  vi.spyOn(DebugManager, 'reportError').mockImplementation(() => {});
  setShell({ tip: () => {} });
  webSocket.open = open;
  const server = await serve({ now: () => now });
  url = server.url;
  const { MemberToken } = await logIn(url, 'demo');
  Object.assign(GameData, { SOCKET_WHOLE_URL: `ws://127.0.0.1:${server.port}`, MEMBER_TOKEN: MemberToken });
  await accountService.accountInfoRequest();
  // A neighbour comes and waters the tree, so it can rise.
  await houseService.mySpaceInfo(owner, { AccountId: GameData.userInfoModule.accountId });
});

afterAll(async () => {
  // Stopped first, or it would go on pushing the clock once the socket is gone.
  clearInterval(hurry);
  PbSocket.cleanSocket();
  await closeAll();
});

const counts = () => ({
  gifts: GameData.OnlineAwardState,
  names: GameData.userInfoModule.extend.EditRealNameNum,
  refills: GameData.BuyStaminaNum,
  mine: GameData.MySpace.Mine?.Level,
  tree: GameData.MySpace.Tree.Level,
});

/** As the server tells them. */
async function told() {
  // Asks for the whole login data again, so the counts returned are the server's and not what the
  // game has reckoned itself.
  await accountService.accountInitRequest(owner, { MemberToken: GameData.MEMBER_TOKEN });
  return counts();
}

test.each([
  ['OnlineAward.Rec', 'gifts', () => accountService.onlineAwardRec(owner)],
  ['Account.EditRealName', 'names', () => accountService.accountEidt(owner, { RealName: '小明' })],
  ['MySpace.MineUp', 'mine', () => houseService.MineUp(owner)],
  ['MySpace.TreeUp', 'tree', () => houseService.TreeUp(owner)],
] as const)('%s counts once in the game, too, when its answer comes again', async (path, name, ask) => {
  now += 3_600_000;
  const before = await told();
  // Set only after `told`, so that the break hits the answer to the wish.
  lost = path;
  const answer = ask();
  // Checked before anything is awaited: the wish counts as unsaved from the moment it is made
  // until its answer is in.
  expect(PbSocket.hasUnsaved).toBe(true);
  expect(await answer).toBeDefined();
  expect([lost, PbSocket.hasUnsaved]).toEqual(['', false]);
  const after = counts();
  // A count of 2 must become 3. An answer applied twice would give 4 in the game, and a wish
  // carried out twice would show in the next `told`.
  expect(after).toEqual({ ...before, [name]: Number(before[name]) + 1 });
  expect(await told()).toEqual(after);
});

/**
 * Prop ids become keys beside the named amounts: `[[30, 5], [31, 2]]` turns into `{ 30: 5, 31: 2
 * }`. A change such as `{ 30: -1 }` can then be added key by key.
 */
const bag = () => {
  const { coin, diamond, extend } = GameData.userInfoModule;
  const props = GameData.propModuleList?.map(({ propId, total }) => [propId, total]) ?? [];
  return {
    coin,
    diamond,
    stones: extend?.Stone ?? 0,
    tasks: GameData.weekTask?.Progress ?? 0,
    ...Object.fromEntries(props),
  };
};

const water = () => houseService.mySpaceWater(owner, { FriendId: GameData.userInfoModule.accountId });

function collect() {
  // One day in milliseconds. It passes only when the wish is made, after the test has noted the
  // bag.
  now += 86_400_000;
  return houseService.recMineAwards(owner);
}

// Watering stands in the table twice: the second is a wish of its own and has to cost one more of
// prop 30, though it looks just like the first.
test.each([
  ['MySpace.Mining', { 31: -1 }, () => houseService.Mining(owner)],
  ['MySpace.RecMineAwards', { stones: 300, 43: 3 }, collect],
  ['MySpace.Water', { 30: -1 }, water],
  ['MySpace.Water', { 30: -1 }, water],
  [
    'Account.TaskReward',
    { coin: 1000, 30: 2, tasks: 1 },
    () => taskService.taskRewardRequest(owner, { TaskId: 9 }),
  ],
  ['Prop.Use', { 110: -1 }, () => propService.useRequest(owner, { PropId: 110 })],
] as const)(
  '%s is paid once, and its answer heard, though the line broke in between',
  async (path, change, ask) => {
    await told();
    const expected = bag();
    // What the bag doesn't hold yet starts at 0, so `{ 43: 3 }` then expects 3.
    for (const [name, by] of Object.entries(change)) expected[name] = (expected[name] ?? 0) + by;
    lost = path;
    expect(await ask()).toBeDefined();
    // First the game's own reckoning from the answer is compared, then, after `told`, what the
    // server has.
    expect([lost, bag()]).toEqual(['', expected]);
    await told();
    expect(bag()).toEqual(expected);
  },
);

test('many purchases on a dead line are made once each, though the next line breaks at their first answer', async () => {
  await told();
  const before = bag();
  // The line is dead before the first purchase, so all of them have to wait for the next
  // connection.
  line.terminate();
  lost = 'Prop.Buy';
  // For 400 ms after the first answer, purchases may still be carried out while their answers are
  // withheld. Sent again on the next line, they must not be made twice.
  breaksAfter = 400;
  // The same twice in a row would be one wish.
  const buy = (_: unknown, i: number) =>
    propService.buyRequest(owner, { PropId: 110, Num: 1 + (i % 2), MoneyType: 1 });
  // `Num` alternates between 1 and 2, so 35 × 1 + 35 × 2 = 105 pieces are expected below.
  const bought = Array.from({ length: 70 }, buy);
  // The question doesn't overtake them.
  await propService.propShowRequest(owner);
  // The later tests share this variable and need the line to break at once.
  breaksAfter = 0;
  expect([lost, bag()[110]]).toEqual(['', (before[110] ?? 0) + 105]);
  expect(await Promise.all(bought)).not.toContain(undefined);
});

test('what is too long for the line is given up, and the line goes on', async () => {
  // 524,288 characters of three bytes each in UTF-8, so 1,572,864 bytes before the frame around
  // them is counted.
  const text = '好'.repeat(1 << 19);
  expect(await mywordService.gameWord(owner, { Word: text })).toBeUndefined();
  expect(await mywordService.gameWord(owner, { Word: 'cat' })).toBeDefined();
});

test.each([
  ['Prop.ShopCompress', () => propService.propShopRequest(owner)],
  ['WorldBoss.Get', () => worldBossService.BossGet(owner, { BossNo: 1 })],
  ['WordGame.SetCurrentBigId', () => mywordService.SetCurrentBigId(owner, { BigId: 3 })],
])('%s is answered, though the line broke in between', async (path, ask) => {
  lost = path;
  expect(await ask()).toBeDefined();
  expect(lost).toBe('');
});

test('a typing practice stands in its record once, though the line broke after it', async () => {
  const practice = { AccountId: 7, BigId: 1, SmallId: 1, Score: 50, GameMode: 1 };
  // Counts the entries the server returns for this practice; one written twice would raise the
  // number by 2.
  const recorded = async () =>
    (await gameService.reportPrizeResultRequest(owner, practice))?.Data.length ?? 0;
  const before = await recorded();
  lost = 'Monite.GamePrizeUp';
  const times = { StartTime: '2025-02-03 12:00:00', EndTime: '2025-02-03 12:00:09', CostTime: 9000 };
  expect(await gameService.moniteGamePrizeUpRequest(owner, { ...practice, ...times })).toBeDefined();
  expect([lost, await recorded()]).toEqual(['', before + 1]);
});

/** Silence. Who has tried a word often enough goes on with the next one. */
function readAloud(Word: string) {
  // The recording is 16,000 zero samples at 16,000 a second, so one second long. It goes by HTTP,
  // not over the socket that the test breaks.
  const form = new FormData();
  form.append(
    'AudioData',
    new Blob([new Uint8Array(writeWav({ rate: 16_000, samples: new Int16Array(16_000) }))]),
  );
  form.append('MemberToken', GameData.MEMBER_TOKEN);
  form.append('Word', Word);
  return fetch(`${url}/audio/word/game`, { method: 'POST', body: form });
}

test('what a recording has earned is told, though the line broke after it was sent', async () => {
  const unit = { BigId: 1, SmallId: 1, MicroId: 1, GameMode: 4 };
  const words = (await wordGameService.MicroStatus(owner, unit))?.Data.Words.map(({ word }) => word) ?? [];
  // The last word is kept back for the recordings; the others are submitted, so that it alone is
  // left.
  const last = words.pop() ?? '';
  for (const Word of words) await wordGameService.WordSubmit(owner, { Word, WordFlag: 0, CostTime: 900 });
  const shown = () => {
    const { accountInfoModule: profile, userInfoModule: player } = GameData;
    return [profile.level, profile.exp, profile.ce, player.coin, player.diamond, player.extend?.Stone];
  };
  const before = shown();
  lost = 'Account.StaminaChange';
  for (let i = 0; i < 4; i++) await readAloud(last);
  // Empty once the news has come in and been withheld. Asking earlier could bring the answer
  // before the break.
  await waitFor(() => expect(lost).toBe(''));
  // `told` and `now` are locals here and hide the function and the server's clock of the same
  // names.
  const told = await accountService.accountInfo(owner);
  const now = shown();
  expect(now).not.toEqual(before);
  const { Level, Exp, Ce, Coin, Diamond, Extend } = (told?.UserInfo ?? {}) as Partial<UserInfo>;
  expect(now).toEqual([Level, Exp, Ce, Coin, Diamond, Extend?.Stone]);
});

test('a second purchase is one, though the server never heard that the first was answered', async () => {
  // The line is cut after each answer, and the count must read 1, then 2: an equal purchase made
  // after an answer is a new one.
  for (let bought = 1; bought <= 2; bought++) {
    expect(await propService.BuyStamina(owner)).toBeDefined();
    line.terminate();
    expect(await told()).toMatchObject({ refills: bought });
  }
});

test('a book is added once, and the player hears of it, though the line broke in between', async () => {
  lost = 'Classification.BookAdd';
  const book = { TypeName: 'primaryschool', BookName: '词屿分级', Grade: '一年级下' };
  expect(await mywordService.bookAdd(owner, book)).toMatchObject({ Msg: '已添加到我的词书' });
  expect(lost).toBe('');
});

test('who plays on past midnight may have again what a day allows', async () => {
  // 15:59:55 UTC is 23:59:55 at UTC+8, so the fifth of the twenty steps reaches midnight there.
  now = Date.UTC(2025, 2, 12, 15, 59, 55);
  await told();
  await propService.BuyStamina(owner);
  expect(await told()).toMatchObject({ refills: 1 });
  for (let second = 0; second < 20; second++) {
    // Both clocks move together, a second a step, and the short real pause lets messages travel.
    now += 1000;
    wallClock.advance(1000);
    await setTimeout(5);
  }
  // Reads `counts` and not `told`: the game has to come to the new day without the test asking the
  // server.
  await waitFor(() => expect(counts()).toMatchObject({ refills: 0 }));
});
