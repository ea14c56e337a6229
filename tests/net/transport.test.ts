import { createCipheriv } from 'node:crypto';
import type { AddressInfo } from 'node:net';
import { strToU8, zlibSync } from 'fflate';
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { WebSocket as NodeSocket, type WebSocket as ServerSocket, WebSocketServer } from 'ws';
import { GameData } from '../../src/core/GameData';
import { DebugManager } from '../../src/net/DebugManager';
import { MessageManager } from '../../src/net/MessageManager';
import { PbSocket } from '../../src/net/PbSocket';
import type { SocketResponse } from '../../src/net/SocketData';
import { setShell } from '../../src/net/shell';
import { type Socket, webSocket } from '../../src/net/socket/webSocket';

const reports = vi.spyOn(DebugManager, 'reportError').mockImplementation(() => {});
const server = new WebSocketServer({ port: 0 });
const padded = (text: string, length: number) => Buffer.from(text.padEnd(length, '\0'));

let player: ServerSocket;
let heard: SocketResponse[];

function encrypted(frame: object, accountId = '10086') {
  const cipher = createCipheriv('aes-256-cbc', padded(accountId, 32), padded('server-key', 16));
  return Buffer.concat([cipher.update(JSON.stringify(frame)), cipher.final()]).toString('base64');
}

const packed = (data: unknown) => Buffer.from(zlibSync(strToU8(JSON.stringify(data)))).toString('base64');

/** Sends these messages, and waits until the game has read them all. */
async function say(...frames: (object | string)[]) {
  for (const frame of [...frames, { Path: 'Test.End', Code: 200 }])
    player.send(typeof frame === 'string' ? frame : JSON.stringify(frame));
  await vi.waitFor(() => expect(heard.at(-1)?.Path).toBe('Test.End'));
  heard.pop();
}

beforeAll(async () => {
  webSocket.open = (address) => new NodeSocket(address) as unknown as Socket;
  setShell({
    greet: (MemberToken) => PbSocket.request({ getData: () => ({ Path: 'Account.Init', MemberToken }) }),
  });
  server.on('connection', (socket) => {
    player = socket;
    socket.on('message', (text) => {
      const { Path, MemberToken } = JSON.parse(String(text));
      const Data = MemberToken === 'token' ? { User: {}, Key: 'server-key' } : undefined;
      if (Path === 'Account.Init') socket.send(JSON.stringify({ Path, Code: 200, Data }));
    });
  });
  for (const path of ['Test.Reply', 'Test.End'])
    MessageManager.addMessage(path, 'test', (frame: SocketResponse) => heard.push(frame));
  MessageManager.addMessage('Account.Init', 'test', ({ Data }) => {
    if (Data) GameData.Key = Data.Key;
  });
  MessageManager.addMessage('Test.Broken', 'test', () => {
    throw new Error('broken handler');
  });
  Object.assign(GameData, {
    SOCKET_WHOLE_URL: `ws://127.0.0.1:${(server.address() as AddressInfo).port}/`,
    MEMBER_TOKEN: 'token',
    IS_DECRYPT: true,
    IS_DEVELOP: false,
    userInfoModule: { accountId: 10086 },
  });
  await new Promise<void>((ready) => PbSocket.ensureConnected(ready));
});

afterAll(() => {
  PbSocket.cleanSocket();
  server.close();
});

beforeEach(() => {
  heard = [];
  reports.mockClear();
});

test('reads plain, compressed and encrypted messages', async () => {
  const Data = { words: ['ä', '词'] };
  await say(
    { Path: 'Test.Reply', Code: 200, Data },
    { Path: 'Test.Reply', Code: 200, Data: packed(Data), Compress: true },
    encrypted({ Path: 'Test.Reply', Code: 200, Data: packed(Data), Compress: true }),
  );
  expect(heard.map(({ Data }) => Data)).toEqual([Data, Data, Data]);
  expect(heard[1].Compress).toBe(false);
  expect(reports).not.toHaveBeenCalled();
});

test('drops what it can not read, reports it, and reads on', async () => {
  const stranger = encrypted({ Path: 'Test.Reply', Code: 200 }, '10087');
  await say('null', '1', '7', { Code: 200 }, '{"Path":"Test.Rep', stranger, {
    Path: 'Test.Broken',
    Code: 200,
  });
  expect(heard).toEqual([]);
  expect(reports.mock.calls.map(([, category, extra]) => [category, extra?.data])).toEqual([
    ['解密失败', '{"Path":"Test.Rep'],
    ['解密失败', stranger],
    ['解密失败', '{"Path":"Test.Broken","Code":200}'],
  ]);
});

test('passes damaged compressed data on as it came', async () => {
  const frame = { Path: 'Test.Reply', Code: 200, Data: 'no zlib', Compress: true };
  await say(frame);
  expect(heard).toEqual([frame]);
  expect(reports.mock.calls.map(([, category]) => category)).toEqual(['解压缩失败']);
});
