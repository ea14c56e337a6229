/*
 * Plays through the services against a server that is started here, over HTTP and a socket, and
 * checks what `GameData` holds after each stage. Server, connection and account are shared, so the
 * tests depend on their order: the first makes the account, the next ones earn passes, coins and a
 * collected word, and the last restarts the server and compares. A test run alone would have no
 * player.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { GameDataController } from '../../src/core/controller/GameDataController';
import { GameData } from '../../src/core/GameData';
import { MessageManager } from '../../src/net/MessageManager';
import type { Messages } from '../../src/net/messages';
import { PbHttp } from '../../src/net/PbHttp';
import { PbSocket } from '../../src/net/PbSocket';
import { WordFlag } from '../../src/net/protocol/answerFlag';
import { setShell } from '../../src/net/shell';
import { type Socket, webSocket } from '../../src/net/socket/webSocket';
import { PbServiceManager } from '../../src/service/PbServiceManager';
import { notePlayedLevel } from '../../src/service/playedLevel';
import { closeAll, serve } from '../server/client';

/** One player's first day, without screens: each test goes on where the one before ended. */
const { accountService, gameService, wordGameService, mywordService } = PbServiceManager;
let server: Awaited<ReturnType<typeof serve>>;

/** The next time that the game hears this message. */
const heard = <M extends keyof Messages>(message: M) =>
  new Promise<Messages[M]>((done) => MessageManager.addMessage(message, {}, done));

const owner = {};

/**
 * Asks the server again and waits, so that what is read afterwards is the server's word and not an
 * old state.
 */
const profile = async () => {
  await accountService.accountInfoRequest();
  return GameData.accountInfoModule;
};

beforeAll(async () => {
  setShell({ tip: () => {} });
  // Sockets are opened with the `ws` package. The cast is needed because its type is not the
  // game's own `Socket`.
  vi.spyOn(webSocket, 'open').mockImplementation((address) => new WebSocket(address) as unknown as Socket);
  server = await serve();
  GameData.STANDBY_URL = server.url;
  GameData.IS_DEVELOP = false;
});

afterAll(async () => {
  PbSocket.cleanSocket();
  await closeAll();
});

test('a child registers, is known to nobody yet, and chooses a role', async () => {
  const body = JSON.stringify({ AccountName: 'xiaoming', LoginPwd: 'secret' });
  const answer = await new Promise<string>((done, failed) =>
    PbHttp.request(`${server.url}/ope/api/accountregister`, 'post', body, done, failed),
  );
  const { MemberToken, WebSocketUrl } = JSON.parse(answer);
  // Token and socket address come from the registration and must be in place before the connection
  // is made below.
  GameData.MEMBER_TOKEN = MemberToken;
  GameData.SOCKET_WHOLE_URL = WebSocketUrl;
  await new Promise<void>((ready) => PbSocket.ensureConnected(ready));
  // The player's data is there as soon as the connection is ready, and a `roleId` of 0 means that
  // no role is chosen yet.
  expect(GameData.userInfoModule).toMatchObject({ accountName: 'xiaoming', roleId: 0 });

  await accountService.accountRoleRequest(owner, { RoleId: 102 });
  expect(GameData.userInfoModule.roleId).toBe(102);
  expect(GameData.getPetModule().petModelId).toBe(102);
});

test('a level is composed word by word, and its pass and prize arrive', async () => {
  // Taken out as a number, for the comparison at the end.
  const { level } = await profile();
  const played = { BigId: 1, SmallId: 1, CostTime: 60_000 };
  await wordGameService.ResultUp(owner, { ...played, GameMode: 0 });
  await gameService.meaningEnd(owner, { ...played, Answer: [] });
  await gameService.gameCopyEnd(owner, played);
  // Read only after the three calls above are answered, so that coins they may bring are not
  // mistaken for the prize of the composed level.
  const { coin } = GameData.userInfoModule;
  notePlayedLevel(1, 1, 1);
  const start = await gameService.startRequest(owner, { GameMode: '1', BigId: 1, SmallId: 1 });
  for (const Word of start?.Data.Words ?? []) await gameService.submitRequest(owner, { Word });
  expect(GameData.wordGameModule).toMatchObject({ errorCount: 0 });

  // Listens before the end is requested: the promise hears only what comes after it is made.
  const report = heard('GAME_REPORT_RESPONSE_MSG');
  gameService.endRequest(owner);
  expect(await report).toBe('1,1');
  const result = GameData.wordGameResultModule;
  expect(result).toMatchObject({ pass: true, coin: expect.any(Number) });
  expect(GameDataController.checkGroupLevelPass(1, 1)).toBe(true);
  // At least the prize, as coins may also come from elsewhere, such as a task.
  expect(GameData.userInfoModule.coin).toBeGreaterThanOrEqual(coin + Number(result?.coin));
  expect(GameData.accountInfoModule.level).toBeGreaterThan(level);
  expect(GameData.propModuleList.length).toBeGreaterThan(0);
});

const answerRight = (Word: string) =>
  wordGameService.WordSubmit(owner, { Word, WordFlag: WordFlag.Right, CostTime: 900 });

test('a unit is spelled: packed word lists arrive, the last word brings the reward', async () => {
  const words = await wordGameService.Words(owner, { BigId: 1, SmallId: 1, MicroId: 1, GameMode: 1 });
  const replies = [];
  // One word at a time, each answer awaited, so the last reply is surely the one that completes
  // the unit.
  for (const { word } of words?.Data ?? []) replies.push(await answerRight(word));
  expect(replies.at(-1)).toMatchObject({ PassFlag: 1, Data: { Coin: expect.any(Number) } });
});

test('a collected word is in the collection that follows', async () => {
  const list = heard('NewWord_List');
  mywordService.NewWordAdd(owner, { Word: 'cat' });
  await list;
  expect(GameDataController.getCollectWord('cat')).toBeDefined();
});

test('the server starts anew: the player has all they had, and goes on within a half-played unit', async () => {
  // Unit 2, because unit 1 was finished above and could not be half played.
  const part = { BigId: 1, SmallId: 1, MicroId: 2, GameMode: 7 };
  const status = async () => (await wordGameService.MicroStatus(owner, part))?.Data;
  const first = (await status())?.Words[0].word ?? '';
  await answerRight(first);
  await profile();
  // Copies the data, since later answers may change the same objects. The props are sorted because
  // their order does not matter.
  const state = () => {
    const { userInfoModule, accountInfoModule, weekTask, propModuleList } = GameData;
    const props = propModuleList.map(({ propId, propName, total }) => [propId, propName, total]);
    return structuredClone({ userInfoModule, accountInfoModule, weekTask, props: props.sort() });
  };
  const before = state();

  // Set up before the server closes, or the loss could go by unheard.
  const lost = heard('SOCKET_CLOSE_MSG');
  const { folder, port } = server;
  await closeAll();
  await lost;
  // The same folder brings back what was stored, and the same port keeps the addresses that the
  // game already holds valid.
  await serve({ folder, port });
  // Nothing here connects again by hand, so an answer shows that the game did so itself. `Idx` 1
  // stands for the one word answered before the restart.
  expect(await status()).toMatchObject({ Idx: 1, RightWords: first });
  // Without this the comparison would only see what the game still had in memory.
  await profile();
  expect(state()).toEqual(before);
  expect(GameData.getPetModule().petModelId).toBe(102);
});
