import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { GameData } from '../../src/core/GameData';
import { GameDataController } from '../../src/core/rules/GameDataController';
import { MessageManager } from '../../src/net/MessageManager';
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

/** The next time that the game hears this event. */
const heard = <T = unknown>(event: string) =>
  new Promise<T>((done) => {
    MessageManager.addMessage(event, 'test', (payload: T) => {
      MessageManager.removeMessage(event, 'test');
      done(payload);
    });
  });

const profile = async () => {
  const told = heard('ACCOUNT_INFO_RESPONSE_MSG');
  accountService.accountInfoRequest();
  await told;
  return GameData.accountInfoModule;
};

beforeAll(async () => {
  setShell({ tip: () => {} });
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
  GameData.MEMBER_TOKEN = MemberToken;
  GameData.SOCKET_WHOLE_URL = WebSocketUrl;
  await new Promise<void>((ready) => PbSocket.ensureConnected(ready));
  expect(GameData.userInfoModule).toMatchObject({ accountName: 'xiaoming', roleId: 0 });

  const chosen = heard('PET_CREATE_RESPONSE_MSG');
  accountService.accountRoleRequest(102);
  await chosen;
  expect(GameData.userInfoModule.roleId).toBe(102);
  expect(GameData.getPetModule().petModelId).toBe(102);
});

test('a level is composed word by word, and its pass and prize arrive', async () => {
  const { level } = await profile();
  const { coin } = GameData.userInfoModule;
  notePlayedLevel(1, 1, 1);
  const start = heard('GAME_START_RESPONSE_MSG');
  gameService.startRequest(1, 1, 1);
  await start;
  for (const word of GameData.wordGameModule?.words ?? []) {
    const counted = heard('GAME_SUBMIT_RESPONSE_MSG');
    gameService.submitRequest(word);
    await counted;
  }
  expect(GameData.wordGameModule).toMatchObject({ errorCount: 0 });

  const report = heard('GAME_REPORT_RESPONSE_MSG');
  gameService.endRequest();
  expect(await report).toBe('1,1');
  const result = GameData.wordGameResultModule;
  expect(result).toMatchObject({ pass: true, coin: expect.any(Number) });
  expect(GameDataController.checkGroupLevelPass(1, 1)).toBe(true);
  expect(GameData.userInfoModule.coin).toBeGreaterThanOrEqual(coin + Number(result?.coin));
  expect(GameData.accountInfoModule.level).toBeGreaterThan(level);
  expect(GameData.propModuleList.length).toBeGreaterThan(0);
});

test('a unit is spelled: packed word lists arrive, the last word brings the reward', async () => {
  const words = await new Promise<{ word: string }[]>((done, failed) =>
    wordGameService.Words(1, 1, 1, 1, done, 0, failed),
  );
  const replies = [];
  for (const { word } of words)
    replies.push(
      await new Promise<object>((done, failed) =>
        wordGameService.WordSubmit(word, WordFlag.Right, 900, done, failed),
      ),
    );
  expect(replies.at(-1)).toMatchObject({ PassFlag: 1, Data: { Coin: expect.any(Number) } });
});

test('a collected word is in the collection that follows', async () => {
  const list = heard('NewWord_List');
  mywordService.NewWordAdd('cat');
  await list;
  expect(GameDataController.getCollectWord('cat')).toBeDefined();
});

test('the server starts anew: the player has all they had, and goes on within a half-played unit', async () => {
  const status = () =>
    new Promise<{ Words: { word: string }[]; Idx: number; RightWords: string }>((done, failed) =>
      wordGameService.MicroStatus(1, 1, 2, 7, done, failed),
    );
  const [first] = (await status()).Words;
  await new Promise((done, failed) =>
    wordGameService.WordSubmit(first.word, WordFlag.Right, 900, done, failed),
  );
  await profile();
  const state = () => {
    const { userInfoModule, accountInfoModule, weekTask, propModuleList } = GameData;
    const props = propModuleList.map(({ propId, propName, total }) => [propId, propName, total]);
    return structuredClone({ userInfoModule, accountInfoModule, weekTask, props: props.sort() });
  };
  const before = state();

  const lost = heard('SOCKET_CLOSE_MSG');
  const { folder, port } = server;
  await closeAll();
  await lost;
  await serve({ folder, port });
  expect(await status()).toMatchObject({ Idx: 1, RightWords: first.word });
  await profile();
  expect(state()).toEqual(before);
  expect(GameData.getPetModule().petModelId).toBe(102);
});
