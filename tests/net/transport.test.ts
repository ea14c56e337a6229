/*
 * Sends frames from a local WebSocket server through the game's own connection and checks how they
 * are decoded, handed on and reported. The login answer gives the game its key, and handlers
 * registered here gather frames of two paths in `heard`. `say` closes each batch with an `END`
 * frame and waits for it, so a test can also state that something did not arrive. Reports go to a
 * spy. The connection is made once and serves all the tests.
 */
import { createCipheriv } from 'node:crypto';
import type { AddressInfo } from 'node:net';
import { strToU8, zlibSync } from 'fflate';
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { WebSocket as NodeSocket, type WebSocket as ServerSocket, WebSocketServer } from 'ws';
import { GameData } from '../../src/core/GameData';
import { onUncaught } from '../../src/engine/errors';
import { release } from '../../src/engine/owner';
import { onAnswer } from '../../src/net/answers';
import { DebugManager } from '../../src/net/DebugManager';
import { MessageManager } from '../../src/net/MessageManager';
import { PbSocket } from '../../src/net/PbSocket';
import type { Frame } from '../../src/net/protocol';
import type { Login } from '../../src/net/protocol/account';
import { setShell } from '../../src/net/shell';
import { type Socket, webSocket } from '../../src/net/socket/webSocket';
import { waitFor } from '../support/waitFor';

const reports = vi.spyOn(DebugManager, 'reportError').mockImplementation(() => {});
const server = new WebSocketServer({ port: 0 });
/**
 * AES-256-CBC wants a key of 32 bytes and an initialisation vector of 16, so short texts are
 * filled up with zero bytes. `padEnd` counts characters, which equals bytes only for ASCII.
 */
const padded = (text: string, length: number) => Buffer.from(text.padEnd(length, '\0'));

/** Messages that the server may send at any time. Here the test takes them in. */
const [TOLD, END, BROKEN] = ['Money.Change', 'Board.Pass', 'Account.AddCe'];

let player: ServerSocket;
let heard: Frame[];

/**
 * The account id makes the key and the login's key the vector. The default id is the one set in
 * `GameData` below; another gives a frame this player can't decrypt.
 */
function encrypted(frame: object, accountId = '10086') {
  const cipher = createCipheriv('aes-256-cbc', padded(accountId, 32), padded('server-key', 16));
  return Buffer.concat([cipher.update(JSON.stringify(frame)), cipher.final()]).toString('base64');
}

const packed = (data: unknown) => Buffer.from(zlibSync(strToU8(JSON.stringify(data)))).toString('base64');

/** Sends these messages, and waits until the game has read them all. */
async function say(...frames: (object | string)[]) {
  for (const frame of [...frames, { Path: END, Code: 200 }])
    player.send(typeof frame === 'string' ? frame : JSON.stringify(frame));
  await waitFor(() => expect(heard.at(-1)?.Path).toBe(END));
  // Taken off again, so the tests compare only their own frames.
  heard.pop();
}

beforeAll(async () => {
  webSocket.open = (address) => new NodeSocket(address) as unknown as Socket;
  setShell({
    // Sends the login with the token the shell is handed; the server below gives out its key only
    // for `token`.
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
  // The handler looks up `heard` at each frame, so the fresh array from `beforeEach` is the one
  // filled.
  for (const path of [TOLD, END]) onAnswer(path, (frame) => heard.push(frame));
  onAnswer('Account.Init', ({ Data }) => {
    if (Data) GameData.Key = (Data as Login).Key;
  });
  onAnswer(BROKEN, () => {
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
  // The same data in three forms. The last is compressed inside an encrypted frame, so it must be
  // decrypted before it can be unpacked.
  await say(
    { Path: TOLD, Code: 200, Data },
    { Path: TOLD, Code: 200, Data: packed(Data), Compress: true },
    encrypted({ Path: TOLD, Code: 200, Data: packed(Data), Compress: true }),
  );
  expect(heard.map(({ Data }) => Data)).toEqual([Data, Data, Data]);
  expect(reports).not.toHaveBeenCalled();
});

test('drops what it can not read, reports it, and reads on', async () => {
  const stranger = encrypted({ Path: TOLD, Code: 200 }, '10087');
  // Of seven frames, the first four parse but are no records with a path and are dropped without a
  // report. The cut one, the stranger's and the one whose handler throws are reported.
  await say('null', '1', '7', { Code: 200 }, '{"Path":"Money.Ch', stranger, {
    Path: BROKEN,
    Code: 200,
  });
  expect(heard).toEqual([]);
  expect(reports.mock.calls.map(([, category, extra]) => [category, extra?.data])).toEqual([
    ['解密失败', '{"Path":"Money.Ch'],
    ['解密失败', stranger],
    ['解密失败', `{"Path":"${BROKEN}","Code":200}`],
  ]);
});

test('a screen that fails over news, at once or later, is reported, and the game need not start anew', async () => {
  const [uncaught, printed] = [vi.fn(), vi.spyOn(console, 'error').mockImplementation(() => {})];
  onUncaught(uncaught);
  const fail = () => {
    throw new Error('broken screen');
  };
  const screen = {};
  MessageManager.addMessage('CardGame_Magic', screen, fail);
  // This one fails as a rejected promise, the one before by a direct throw; both must end in the
  // same report.
  MessageManager.addMessage('CardGame_Magic', screen, async () => fail());
  await say({ Path: 'CardGame.Magic', Code: 200, Data: {} });
  expect(reports.mock.calls.map(([text]) => text)).toEqual(Array(2).fill('数据解密失败: broken screen'));
  expect(uncaught).not.toHaveBeenCalled();
  // What the player does is another matter.
  MessageManager.sendMessage('CardGame_Magic', {} as never);
  // The same two handlers, now called from within the game and not by a frame, reach `onUncaught`.
  // The rejection comes later than the throw, hence the wait.
  await waitFor(() => expect(uncaught).toHaveBeenCalledTimes(2));
  // Lets go of the handlers tied to `screen`, so they don't fail again in a later test.
  release(screen);
  printed.mockRestore();
});

test('a message whose data is damaged is none that grants anything', async () => {
  await say({ Path: TOLD, Code: 200, Data: 'no zlib', Compress: true });
  // The frame is still handed on, but its code 200 has become 0 and the data is gone, so a handler
  // that looks for 200 takes it for a refusal.
  expect(heard).toMatchObject([{ Path: TOLD, Code: 0, Data: undefined }]);
  expect(reports.mock.calls.map(([, category]) => category)).toEqual(['解压缩失败']);
});
