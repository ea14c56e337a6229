import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { afterAll, expect, onTestFailed, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { GameData } from '../../src/core/GameData';
import { wallClock } from '../../src/engine/time/clock';
import { DebugManager } from '../../src/net/DebugManager';
import { MessageManager } from '../../src/net/MessageManager';
import { PbSocket } from '../../src/net/PbSocket';
import { WordFlag } from '../../src/net/protocol/answerFlag';
import { setShell } from '../../src/net/shell';
import { type Socket, webSocket } from '../../src/net/socket/webSocket';
import { PbServiceManager } from '../../src/service/PbServiceManager';
import { closeAll, logIn, post, serve } from '../server/client';
import { chance } from '../support/chance';
import { openRelay } from './relay';

const { gameService, wordGameService } = PbServiceManager;
const CUTS = 20;

/** While there is no connection, the waits before the next try pass quickly. */
const hurry = setInterval(() => PbSocket.getStatus() || wallClock.advance(1000), 3);

afterAll(async () => {
  clearInterval(hurry);
  PbSocket.cleanSocket();
  await closeAll();
});

/** Does it again whenever it gets lost, as a screen does, and gives what the game hears in the end. */
async function insist<T>(event: string, ask: (lost: () => void) => void): Promise<T> {
  const heard = await new Promise<{ payload: T } | undefined>((done) => {
    MessageManager.addMessage(event, 'test', (payload: T) => done({ payload }));
    ask(() => done(undefined));
  });
  MessageManager.removeMessage(event, 'test');
  return heard ? heard.payload : insist(event, ask);
}

async function playLevel() {
  await insist('GAME_START_RESPONSE_MSG', (lost) => gameService.startRequest(1, 1, 1, 0, lost));
  const words = [...(GameData.wordGameModule?.words ?? [])];
  // The first two are answered wrong, with the same text.
  for (const [i, word] of words.entries()) {
    await insist('GAME_SUBMIT_RESPONSE_MSG', (lost) => gameService.submitRequest(i < 2 ? '?' : word, lost));
    expect(GameData.wordGameModule).toMatchObject({ answerIndex: i + 1, correct: Math.max(i - 1, 0) });
  }
  await insist('GAME_REPORT_RESPONSE_MSG', (lost) => gameService.endRequest(lost));
  expect(GameData.wordGameResultModule?.pass).toBe(true);
}

async function playUnit() {
  const words = await insist<{ word: string }[]>('test', (lost) =>
    wordGameService.Words(1, 2, 1, 1, (list) => MessageManager.sendMessage('test', list), 0, lost),
  );
  let last = {};
  for (const [i, { word }] of words.entries())
    last = await insist<object>('WordGame_Submit', (lost) =>
      wordGameService.WordSubmit(word, i ? WordFlag.Right : WordFlag.Wrong, 900, undefined, lost),
    );
  expect(last).toMatchObject({ PassFlag: 1 });
}

/** What the server keeps of a player, but for times and for prizes that are a surprise. */
function kept(folder: string, name: string) {
  const files = readdirSync(join(folder, 'accounts')).filter((file) => file.endsWith('.json'));
  const accounts = files.map((file) => JSON.parse(readFileSync(join(folder, 'accounts', file), 'utf8')));
  const { player } = accounts.find((account) => account.name === name);
  const { coin, diamond, stone, level, exp, stamina, passes, mistakes, review, week, cards } = player;
  const times = Object.values<{ times: number }>(player.records).map((record) => record.times);
  const props = Object.values<number>(player.props).reduce((sum, count) => sum + count, 0);
  return {
    coin,
    diamond,
    stone,
    level,
    exp,
    passes,
    mistakes,
    review,
    week,
    cards,
    times,
    props,
    stamina: stamina.amount,
  };
}

test('a level is played through twenty cuts as if there were none', async () => {
  const seed = Number(process.env.SEED) || Math.floor(Math.random() * 1e6);
  onTestFailed(() => console.error(`SEED=${seed} repeats these cuts.`));
  const random = chance(seed);
  vi.spyOn(DebugManager, 'reportError').mockImplementation(() => {});
  setShell({ tip: () => {} });
  webSocket.open = (address) => new WebSocket(address) as unknown as Socket;
  const server = await serve();
  // A greeting takes up to 6000 bytes, an answer with its reply 200.
  const relay = await openRelay(server.port, () => 7000 + Math.floor(random() * 4000));

  const play = async (name: string, port: number, goesOn: (round: number) => boolean) => {
    await post(`${server.url}/ope/api/accountregister`, { AccountName: name, LoginPwd: 'secret' });
    PbSocket.cleanSocket();
    GameData.SOCKET_WHOLE_URL = `ws://127.0.0.1:${port}`;
    GameData.MEMBER_TOKEN = (await logIn(server.url, name)).MemberToken;
    let round = 0;
    for (; goesOn(round); round++) {
      await playLevel();
      await playUnit();
    }
    return round;
  };
  const rounds = await play('unlucky', relay.port, () => relay.cuts() < CUTS);
  await play('lucky', server.port, (round) => round < rounds);
  relay.close();
  await closeAll();
  expect(kept(server.folder, 'unlucky')).toEqual(kept(server.folder, 'lucky'));
}, 30_000);
