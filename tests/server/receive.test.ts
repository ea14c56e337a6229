/*
 * Tries out receive, which handles the connections of a Node HTTP server, by writing raw HTTP to
 * plain sockets. That way requests can come in a row, half finished or in thousands of pieces, as
 * an ordinary client would not send them. serve listens on a free port and returns a function that
 * opens one more socket to it. The tests then watch which requests reach the handler, which
 * sockets are closed and how much is held in memory, with waitFor giving each check time to come
 * true.
 */
import { once } from 'node:events';
import { createServer, IncomingMessage, type RequestListener, type ServerOptions } from 'node:http';
import { type AddressInfo, connect, type Socket } from 'node:net';
import { setTimeout } from 'node:timers/promises';
import { expect, onTestFinished, test, vi } from 'vitest';
import { type Connection, connectionOf, MOST_SILENT } from '../../server/http/Connection';
import { readJson } from '../../server/http/exchange';
import { receive } from '../../server/http/receive';
import { waitFor } from '../support/waitFor';

async function serve(answer: RequestListener, options: ServerOptions = {}) {
  const http = createServer(options);
  receive(http, answer);
  // Port 0 lets the system choose a free one. MOST_SILENT is the backlog, the queue of connections
  // not yet accepted, since one test below opens even more than that at once.
  await new Promise<void>((done) => http.listen(0, '127.0.0.1', MOST_SILENT, done));
  // close alone would wait for connections that are still open, so these are cut as well.
  onTestFinished(() => void http.close().closeAllConnections());
  return () => connect((http.address() as AddressInfo).port, '127.0.0.1');
}

test('what is asked for in a row is answered one after the other, and nothing more once the visitor has gone', async () => {
  const begun: (string | undefined)[] = [];
  let left = 0;
  const come = await serve(({ url }, response) => {
    begun.push(url);
    response.once('close', () => left++);
    // Only '/1' is ever answered. '/2' therefore begins and stays open, and '/3' has to wait
    // behind it.
    if (url === '/1') setImmediate(() => response.end('here'));
  });
  const visitor = come();
  visitor.write(['/1', '/2', '/3'].map((path) => `GET ${path} HTTP/1.1\r\nHost: localhost\r\n\r\n`).join(''));
  await waitFor(() => expect(begun).toEqual(['/1', '/2']));
  visitor.destroy();
  // The first response closed by ending, the second because the visitor left.
  await waitFor(() => expect(left).toBe(2));
  expect(begun).toHaveLength(2);
});

test('once hundreds wait for many answers each, only who asks for one thing after the other has a place', async () => {
  const asked: string[] = [];
  let left = 0;
  const come = await serve(({ url = '' }, response) => {
    asked.push(url);
    response.once('close', () => left++);
    if (url === '/after') response.end();
  });
  // A socket that is cut off may emit an error, which would be thrown if nobody listened. resume
  // discards what arrives, so that the end of the connection is noticed.
  const ask = (...paths: string[]) => {
    const visitor = come().on('error', () => {});
    visitor.write(paths.map((path) => `GET ${path} HTTP/1.1\r\nHost: localhost\r\n\r\n`).join(''));
    return visitor.resume();
  };
  // That makes 1000 requests, but as none is answered, only the first of each visitor reaches the
  // handler: 125.
  const many = Array.from({ length: 125 }, () => ask(...Array(8).fill('/')));
  await waitFor(() => expect(asked).toHaveLength(125));
  // Nothing here ends this socket, so its close comes from the server.
  await once(ask('/one', '/two'), 'close');
  for (const visitor of many) visitor.destroy();
  // And the one who asked for two things.
  await waitFor(() => expect(left).toBe(many.length + 1));
  // With the crowd gone, two requests in a row are served again: '/after' is ended and '/next'
  // follows.
  ask('/after', '/next');
  await waitFor(() => expect(asked).toContain('/next'));
});

test('thousands who say nothing whole, or nothing more, keep no place: the first of them go, and who plays stays', async () => {
  const come = await serve((request, response) => {
    // The handler marks the connection of the player; idle and the strangers keep 0 or never get
    // this far.
    Object.assign(connectionOf(request) as Connection, { played: request.url === '/played' ? 1 : 0 });
    response.end('here');
  });
  const ask = (visitor: Socket, path = '/') => {
    visitor.write(`GET ${path} HTTP/1.1\r\nHost: localhost\r\n\r\n`);
    return once(visitor, 'data');
  };
  const player = come();
  await ask(player, '/played');
  let gone = 0;
  const visitor = () => come().on('close', () => gone++);
  const idle = visitor();
  await ask(idle);
  const strangers = Array.from({ length: MOST_SILENT + 99 }, visitor);
  // The headers stop in the middle, so the request is never whole and never answered.
  for (const stranger of strangers) stranger.write('GET / HTTP/1.1\r\nHost: ');
  // idle and the strangers are MOST_SILENT + 100 together, so 100 have to go: idle, which came
  // first, and strangers 0 to 98. Stranger 99 is the first to stay.
  await waitFor(() => expect(gone).toBe(100));
  await ask(player);
  expect([idle, strangers[98], strangers[99]].map(({ closed }) => closed)).toEqual([true, true, false]);
});

test('a recording that follows a question in a row is hardly read before that is answered', async () => {
  const SENT = 1_000_000;
  const answers: (() => void)[] = [];
  let connection: Connection | undefined;
  const come = await serve((request, response) => {
    connection = connectionOf(request);
    // The body is read to its end at once, but the answer waits until the test calls the function
    // stored here.
    request.resume().once('end', () => answers.push(() => response.end()));
  });
  const visitor = come().resume();
  visitor.write(
    `GET / HTTP/1.1\r\nHost: a\r\n\r\nPOST / HTTP/1.1\r\nHost: a\r\nContent-Length: ${SENT}\r\n\r\n`,
  );
  visitor.write(Buffer.alloc(SENT));
  await waitFor(() => expect(connection?.awaited.size).toBe(2));
  // Gives the million bytes time to arrive, so that a small held shows they were kept waiting and
  // not merely slow.
  await setTimeout(100);
  expect(connection?.held).toBeLessThan(SENT / 2);
  answers[0]();
  await waitFor(() => expect(answers).toHaveLength(2));
  // The first answer lets the recording in, and held then covers all of it until the second answer
  // releases it.
  await waitFor(() => expect(connection?.held).toBeGreaterThan(SENT));
  answers[1]();
  await waitFor(() => expect(connection?.held).toBeLessThan(10_000));
});

test.each([
  ['', 'Host: a\r\n'],
  [' without a host', ''],
  [' with a wish that nobody knows', 'Host: a\r\nExpect: b\r\n'],
])('of thousands of questions%s that come in one piece, only the first are read', async (_what, headers) => {
  let read = 0;
  // Node makes one such object for each request it parses, so this counts what was read even where
  // the handler is not called.
  class Counted extends IncomingMessage {
    constructor(socket: Socket) {
      super(socket);
      read++;
    }
  }
  const come = await serve(() => {}, { IncomingMessage: Counted });
  const visitor = come().resume();
  visitor.write(`GET / HTTP/1.1\r\n${headers}\r\n`.repeat(2000));
  // The visitor never hangs up, so this waits for the server to close the connection.
  await new Promise((gone) => visitor.on('error', () => {}).on('close', gone));
  expect(read).toBeLessThan(30);
});

test('whoever is refused while they still send ends nothing for others', async () => {
  const answered = vi.fn();
  const come = await serve(async (request, response) => {
    await readJson(request).catch(() => response.once('close', answered));
    response.end('here');
  });
  const visitor = come().resume();
  // It may be cut off in the middle.
  visitor.on('error', () => {});
  // Only 200,000 of the 300,000 bytes announced are sent, so the body is still unfinished when it
  // is refused.
  visitor.write(`POST / HTTP/1.1\r\nHost: a\r\nContent-Length: 300000\r\n\r\n${' '.repeat(200_000)}`);
  await waitFor(() => expect(answered).toHaveBeenCalled());
  const next = come();
  next.write('GET / HTTP/1.1\r\nHost: a\r\n\r\n');
  expect(`${await once(next, 'data')}`).toContain('here');
});

test.each([['POST / HTTP/1.1'], ['GET / HTTP/1.1\r\nConnection: Upgrade\r\nUpgrade: websocket']])(
  'a body in thousands of pieces is refused before any is looked at, and nothing in it passes for a question: %j',
  async (asked) => {
    const answer = vi.fn();
    const come = await serve(answer);
    const visitor = come();
    // More than is read at once.
    const questions = 'GET / HTTP/1.1\r\nHost: a\r\n\r\n'.repeat(5000);
    // The body is no valid chunk but the text of 5000 whole requests. If one of them were taken
    // for a question, answer would be called.
    visitor.write(`${asked}\r\nHost: a\r\nTransfer-Encoding: chunked\r\n\r\n${questions}`);
    visitor.on('error', () => {});
    expect(`${await once(visitor, 'data')}`).toContain('411 Length Required');
    await new Promise((done) => visitor.once('close', done));
    expect(answer).not.toHaveBeenCalled();
  },
);

test.each([
  ['together', '0\r\n\r\n', ''],
  ['later', '', '0\r\n\r\n'],
  ['in thousands of pieces', '1\r\nx\r\n'.repeat(9000), '1\r\nx\r\n'.repeat(9000)],
])('who looks at something is answered though a body is told of: it comes %s', async (_, first, then) => {
  const pieces: number[] = [];
  const come = await serve(async (request, response) => {
    // The rest of the body follows after about 20 ms, so by now it would show up in readableLength
    // if it were passed on.
    await setTimeout(50);
    pieces.push(request.readableLength);
    response.end('here');
  });
  const visitor = come();
  visitor.write(`GET / HTTP/1.1\r\nHost: a\r\nTransfer-Encoding: chunked\r\n\r\n${first}`);
  await setTimeout(20);
  visitor.write(then);
  let told = '';
  // Reads until the connection ends, so a second answer to the rest of the body, such as a 400,
  // would be seen.
  for await (const part of visitor) told += part;
  expect(told).toMatch(/^HTTP\/1.1 200 .*here/s);
  expect(told).not.toContain('400');
  expect(pieces).toEqual([0]);
});
