/*
 * Checks `PbHttp.request` against a local HTTP server that notes each request in `seen` and
 * chooses its reply by URL. `outcome` sends one request, waits until the server has read it, and
 * returns the callbacks that were called, as pairs of name and text. The tests then look at the
 * newest entry of `seen`, so requests must not overlap.
 */
import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { wallClock } from '../../src/engine/time/clock';
import { PbHttp } from '../../src/net/PbHttp';
import { setShell } from '../../src/net/shell';
import { waitFor } from '../support/waitFor';

const seen: { method?: string; headers: IncomingHttpHeaders; body: string }[] = [];
const server = createServer(async (request, answer) => {
  let body = '';
  for await (const part of request) body += part;
  seen.push({ method: request.method, headers: request.headers, body });
  // Nothing ends this reply, so the request stays open until one side gives up the connection.
  if (request.url === '/late') return;
  answer.statusCode = request.url === '/missing' ? 404 : 200;
  answer.end(`answer to ${request.method}`);
});
/**
 * The system picks the port, so this works only once the server is listening.
 */
const at = (path: string) => `http://127.0.0.1:${(server.address() as AddressInfo).port}${path}`;

/** The outcome, once both callbacks had the time to be called. */
async function outcome(path: string, method?: string, body?: string | null, withAuth = false) {
  const heard: string[][] = [];
  const before = seen.length;
  const hear = (name: string) => (text: string) => heard.push([name, text]);
  PbHttp.request(at(path), method, body, hear('success'), hear('error'), undefined, withAuth);
  await waitFor(() => expect(seen.length).toBe(before + 1));
  // The server has the request by now, so moving the game's clock ten seconds on brings the
  // timeout without a real wait.
  if (path === '/late') wallClock.advance(10_000);
  await waitFor(() => expect(heard).not.toEqual([]));
  return heard;
}

beforeAll(async () => {
  GameData.IS_DEVELOP = false;
  GameData.LOGIN_TOKEN = 'own';
  await new Promise<void>((ready) => server.listen(0, '127.0.0.1', ready));
});
afterAll(() => {
  // `close` alone lets open connections go on, and `/late` may have left one.
  server.closeAllConnections();
  server.close();
});

test('a post sends its text as a form, without the own token', async () => {
  // The method is given in lower case and arrives as `POST`.
  expect(await outcome('/', 'post', '{"a":1}')).toEqual([['success', 'answer to POST']]);
  const { headers, body } = seen[seen.length - 1];
  expect(body).toBe('{"a":1}');
  expect(headers['content-type']).toBe('application/x-www-form-urlencoded');
  expect(headers.authorization).toBeUndefined();
});

test('a get sends no text, and the token when asked to', async () => {
  expect(await outcome('/', 'get', null, true)).toEqual([['success', 'answer to GET']]);
  expect(seen[seen.length - 1]).toMatchObject({ body: '', headers: { authorization: 'own' } });
});

test('failures are told once: a bad status, and an answer that is late', async () => {
  expect(await outcome('/missing')).toEqual([['error', 'HTTP 404']]);
  expect(await outcome('/late')).toEqual([['error', 'timeout']]);
});

test('without an address the player is told and nothing is sent', () => {
  const alert = vi.fn();
  setShell({ alert });
  PbHttp.request('');
  expect(alert).toHaveBeenCalledWith('Error:url参数不能为空！');
});
