import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { GameData } from '../../src/core/GameData';
import { GameDataController } from '../../src/core/rules/GameDataController';
import { MessageManager } from '../../src/net/MessageManager';
import { PbSocket } from '../../src/net/PbSocket';
import { WordFlag } from '../../src/net/protocol/answerFlag';
import { setShell } from '../../src/net/shell';
import { type Socket, webSocket } from '../../src/net/socket/webSocket';
import { PbServiceManager } from '../../src/service/PbServiceManager';
import { notePlayedLevel } from '../../src/service/playedLevel';
import { closeAll, logIn, serve } from '../server/client';

const { gameService, wordGameService, mywordService } = PbServiceManager;

/** The next time that the game hears this event. */
const heard = <T = unknown>(event: string) =>
  new Promise<T>((done) => {
    MessageManager.addMessage(event, 'test', (payload: T) => {
      MessageManager.removeMessage(event, 'test');
      done(payload);
    });
  });

beforeAll(async () => {
  setShell({ tip: () => {} });
  const { port, url } = await serve();
  vi.spyOn(webSocket, 'open').mockImplementation((address) => new WebSocket(address) as unknown as Socket);
  GameData.SOCKET_WHOLE_URL = `ws://127.0.0.1:${port}`;
  GameData.MEMBER_TOKEN = (await logIn(url, 'player')).MemberToken;
  const login = heard('ACCOUNT_INIT_RESPONSE_MSG');
  PbSocket.ensureConnected(() => {});
  await login;
});

afterAll(async () => {
  PbSocket.cleanSocket();
  await closeAll();
});

test('a level is composed word by word, and its pass and prize are kept', async () => {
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
  expect(GameData.wordGameResultModule?.pass).toBe(true);
  expect(GameDataController.checkGroupLevelPass(1, 1)).toBe(true);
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
