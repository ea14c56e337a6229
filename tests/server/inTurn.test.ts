/*
 * Checks how inTurn works through the messages of one socket: its handler gets them one after
 * another, the socket is paused while too much waits, and a closed socket has little left done for
 * it. The first three tests hand it a plain emitter, whose state they set themselves and whose
 * handled messages listen() collects. The last two use real sockets, since there the frames pass
 * through the library's own buffers before they are handled.
 */
import { EventEmitter, once } from 'node:events';
import { type AddressInfo, connect } from 'node:net';
import { expect, onTestFinished, test, vi } from 'vitest';
import { WebSocket, WebSocketServer } from 'ws';
import type { Accounts } from '../../server/Accounts';
import { inTurn } from '../../server/socket/inTurn';
import { Line } from '../../server/socket/Line';
import { waitFor } from '../support/waitFor';

/** A client whose frames come as the test says. */
class Sender extends EventEmitter {
  /**
   * The numbers are those of a WebSocket: 1 is open, and leave() sets 3, which is closed.
   */
  readonly OPEN = 1;
  readyState = 1;
  _receiver = {};
  isPaused = false;
  bufferedAmount = 0;
  pause = () => {
    this.isPaused = true;
  };
  resume = () => {
    this.isPaused = false;
  };
  send(from: number, to: number) {
    // One synchronous loop, which doesn't look at isPaused: frames keep coming after a pause, and
    // no asynchronous answer can end in between.
    for (let i = from; i < to; i++) this.emit('message', Buffer.from(`${i}`), false);
  }
  terminate = () => this.leave();
  leave() {
    // The state changes before the event, so whoever hears of the close finds the socket closed
    // already.
    this.readyState = 3;
    this.emit('close');
  }
}

function listen() {
  const sender = new Sender();
  const answered: number[] = [];
  inTurn(sender as unknown as WebSocket, { came: 0, settle() {} }, async (data) => {
    // Noted before the throw, so message 1 is in the list although it fails. Tests that start at 2
    // avoid the failure.
    answered.push(Number(data));
    if (data?.toString() === '1') throw new Error('This one fails');
  });
  return { sender, answered };
}

test('who asks faster than the answers come is not read meanwhile, and gets them all in their order', async () => {
  const failed = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { sender, answered } = listen();
  sender.send(0, 500);
  expect(sender.isPaused).toBe(true);
  await waitFor(() => expect(answered).toEqual(Array.from({ length: 500 }, (_, i) => i)));
  expect([sender.isPaused, failed.mock.calls.length]).toEqual([false, 1]);
  failed.mockRestore();
});

test('who reads no answers gets no further ones until they do', async () => {
  const { sender, answered } = listen();
  // A mebibyte that the client has not taken yet. Message 2 is still done, the next ones wait
  // until this falls to 0.
  sender.bufferedAmount = 1 << 20;
  sender.send(2, 500);
  await new Promise((done) => setTimeout(done, 100));
  expect([answered, sender.isPaused]).toEqual([[2], true]);
  sender.bufferedAmount = 0;
  await waitFor(() => expect(answered.length).toBe(498));
});

test('the last requests before a player leaves are still done, a flood of them is not', async () => {
  const player = listen();
  player.sender.send(2, 7);
  player.sender.leave();
  const flood = listen();
  flood.sender.send(2, 5000);
  flood.sender.leave();
  // These come after the close, when nobody is left to answer.
  flood.sender.send(5000, 9000);
  await waitFor(() => expect(player.answered).toEqual([2, 3, 4, 5, 6]));
  await new Promise((done) => setTimeout(done, 100));
  expect(flood.answered.length).toBeLessThan(100);
});

test('thousands of frames that came in one piece are forgotten soon after their line has ended', async () => {
  const server = new WebSocketServer({ port: 0 });
  onTestFinished(() => server.close());
  await once(server, 'listening');
  const client = connect((server.address() as AddressInfo).port);
  // Without a listener, a connection reset by terminate() would be thrown as an unhandled error.
  client.on('error', () => {});
  const handshake = ['GET / HTTP/1.1', 'Upgrade: websocket', 'Connection: Upgrade', 'Host: localhost'];
  const keys = ['Sec-WebSocket-Key: dGhlIHNhbXBsZSBub25jZQ==', 'Sec-WebSocket-Version: 13'];
  client.write([...handshake, ...keys, '', ''].join('\r\n'));
  const [socket] = (await once(server, 'connection')) as [WebSocket];
  let came = 0;
  socket.on('message', () => came++);
  inTurn(socket, { came: 0, settle() {} }, async () => socket.terminate());
  const frame = Buffer.from([0x81, 0x82, 0, 0, 0, 0, 0x7b, 0x7d]);
  // 5000 frames of 8 bytes are 40,000 bytes in a single write, far more frames than may still be
  // handed out after the end.
  client.write(Buffer.concat(Array(5000).fill(frame)));
  await once(socket, 'close');
  expect(came).toBeLessThan(600);
});

test('a line that a newer one takes over ends at once, though frames wait on it', async () => {
  const sockets = new WebSocketServer({ port: 0, host: '127.0.0.1' });
  onTestFinished(() => sockets.close());
  await once(sockets, 'listening');
  const client = new WebSocket(`ws://127.0.0.1:${(sockets.address() as AddressInfo).port}`);
  const [socket] = (await once(sockets, 'connection')) as [WebSocket];
  const line = new Line(socket, {} as Accounts, '', '');
  // This promise never settles, so the first frame keeps its turn for good and the others have to
  // wait.
  inTurn(socket, { came: 0, settle() {} }, () => new Promise(() => {}));
  await once(client, 'open');
  for (const frame of ['1', '2', '3']) client.send(frame);
  await waitFor(() => expect(socket.isPaused).toBe(true));
  line.close();
  await once(client, 'close');
});
