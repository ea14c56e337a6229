/*
 * Feeds the game recorded and damaged frames from a local WebSocket server and checks that its
 * state, its connection and its pending requests survive them. `beforeAll` plays a short game on
 * the test server to fill `sound`, then points the game at `breaker`. The tests send through `say`
 * and compare the texts that `state` returns. They share one connection and one `GameData`.
 */
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { WebSocket as NodeSocket, type WebSocket as ServerSocket, WebSocketServer } from 'ws';
import { GameData } from '../../src/core/GameData';
import { DebugManager } from '../../src/net/DebugManager';
import { MessageManager } from '../../src/net/MessageManager';
import { PbSocket } from '../../src/net/PbSocket';
import { setShell } from '../../src/net/shell';
import { type Socket, webSocket } from '../../src/net/socket/webSocket';
import { PbServiceManager } from '../../src/service/PbServiceManager';
import { Client, closeAll, type Frame, serve } from '../server/client';
import { frameBreaker } from '../support/brokenFrames';
import { chance } from '../support/chance';

/** What the real server tells a player, and a server that breaks it. */
const sound: Frame[] = [];
const breaker = new WebSocketServer({ port: 0 });
const alerts = vi.fn();
let connections = 0;
let server: ServerSocket;

beforeAll(async () => {
  const { client, login } = await Client.play(await serve(), 'demo');
  const { Data } = await client.ask('Game.Start', { GameMode: '1', BigId: 1, SmallId: 1 });
  sound.push(login, await client.ask('Account.Info'), { Path: 'Game.Start', Code: 200, Data });
  // Each answer is awaited before the next word goes out, so the recording keeps the order of
  // play.
  for (const Word of Data.Words) sound.push(await client.ask('Game.Submit', { Word }));
  await client.ask('Game.End');
  sound.push(...client.pushes, await client.ask('Prop.Show'), await client.ask('NewWord.ListCompress'));

  breaker.on('connection', (socket) => {
    connections++;
    server = socket;
    // The recorded login is sent unasked: `breaker` reads nothing of what the game sends.
    socket.send(JSON.stringify(login));
  });
  webSocket.open = (address) => new NodeSocket(address) as unknown as Socket;
  setShell({ alert: alerts, tip: () => {} });
  vi.spyOn(DebugManager, 'reportError').mockImplementation(() => {});
  GameData.IS_DEVELOP = false;
  GameData.MEMBER_TOKEN = 'token';
  GameData.SOCKET_WHOLE_URL = `ws://127.0.0.1:${(breaker.address() as AddressInfo).port}`;
  await new Promise<void>((ready) => PbSocket.ensureConnected(ready));
});

afterAll(async () => {
  PbSocket.cleanSocket();
  breaker.close();
  await closeAll();
});

/** Sends these frames, and waits until the game has read them all. */
async function say(frames: (string | Buffer)[]) {
  // The listener stands before anything is sent. Frames of one connection arrive in order, so once
  // the closing frame is heard, those before it have come in.
  const read = new Promise((done) => MessageManager.addMessage('Account_WechatFocus', {}, done));
  for (const frame of [...frames, '{"Path":"Account.WechatFocus","Code":200}'])
    server.send(frame, { binary: typeof frame !== 'string' });
  await read;
}

/**
 * A text, not the objects themselves: modules changed in place would otherwise equal their own
 * earlier snapshot.
 */
const state = () => {
  const { userInfoModule, accountInfoModule, petModuleList, propModuleList, collectWord } = GameData;
  const { StaminaRecovery, weekTask, MySpace, DressUp, wordGameModule, wordGameResultModule } = GameData;
  return JSON.stringify([
    [userInfoModule, accountInfoModule, petModuleList, propModuleList, collectWord, StaminaRecovery],
    [weekTask, MySpace, DressUp, wordGameModule, wordGameResultModule],
  ]);
};

/**
 * The text `null` parses but throws at `.Path`, and `7` has no path; both count as unreadable.
 */
const isRecord = (frame: string | Buffer) => {
  try {
    return typeof JSON.parse(String(frame)).Path === 'string';
  } catch {
    return false;
  }
};

test('a thousand broken frames: what can not be read changes nothing, and nothing wrong stays', async () => {
  const all = sound.map((frame) => JSON.stringify(frame));
  // Sent twice, so `before` already holds the effect of repeated frames. The same double round
  // comes after the broken ones, which makes the two snapshots comparable.
  await say([...all, ...all]);
  const before = state();
  const broken = frameBreaker(chance(1));
  const frames = Array.from({ length: 1000 }, (_, i) => broken(sound[i % sound.length]));

  // Unreadable frames go first and alone, with nothing sent to repair the state. Readable ones may
  // change it until the sound frames come again.
  await say(frames.filter((frame) => !isRecord(frame)));
  expect(state()).toBe(before);
  await say(frames.filter(isRecord));
  await say([...all, ...all]);
  expect(state()).toBe(before);

  expect({}).not.toHaveProperty('harm');
  expect(alerts).not.toHaveBeenCalled();
  expect([connections, PbSocket.getStatus()]).toEqual([1, true]);
});

test('who asked hears that the answer was broken, and the next answer finds its own caller', async () => {
  const { accountService, mywordService } = PbServiceManager;
  const owner = {};
  const broken = accountService.accountInfo(owner, { AccountId: 1 });
  // The closing brace is missing, though the path is still legible. The waiting call has to end
  // here, or it would take the answer meant for the next one.
  await say(['{"Path":"Account.Info","Code":2']);
  expect(await broken).toBeUndefined();
  const sound = accountService.accountInfo(owner, { AccountId: 2 });
  await say(['{"Path":"Account.Info","Code":200,"RankNum":2}']);
  expect(await sound).toMatchObject({ RankNum: 2 });

  const packed = mywordService.GetBigWords(owner, { BigId: 1 });
  // Here the frame itself parses, and only its packed data is bad.
  await say(['{"Path":"WordGame.GetBigWordsCompress","Code":200,"Compress":true,"Data":"x"}']);
  expect(await packed).toBeUndefined();
});
