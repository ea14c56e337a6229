import { type IncomingHttpHeaders, request } from 'node:http';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { Client, closeAll, logIn, serve } from './client';

const NAMED = 'https://play.example';
let server: Awaited<ReturnType<typeof serve>>;
let MemberToken = '';

beforeAll(async () => {
  server = await serve({ sites: [NAMED] });
  ({ MemberToken } = await logIn(server.url, 'player'));
});
afterAll(closeAll);

const post = (path: string, headers: IncomingHttpHeaders) =>
  new Promise((done) => {
    const { port } = server;
    const asked = request({ port, path, method: 'POST', headers }, (answer) => {
      done(answer.resume().statusCode);
    });
    asked.end(JSON.stringify({ AccountName: 'player', LoginPwd: 'secret' }));
  });

const play = async (headers: IncomingHttpHeaders) => {
  const client = await Client.open(server.port, { headers: headers as Record<string, string> });
  return (await client.ask('Account.Init', { MemberToken })).Code;
};

const own = () => `localhost:${server.port}`;

test.each<[string, () => IncomingHttpHeaders]>([
  ['what is no page', () => ({})],
  ['the own page', () => ({ host: own(), origin: `http://${own()}` })],
  ['a named site', () => ({ origin: NAMED })],
  ['a named site in front of the server', () => ({ host: 'play.example', origin: NAMED })],
])('%s logs in and plays', async (_who, headers) => {
  expect(await post('/ope/api/account_login', headers())).toBe(200);
  ({ MemberToken } = await logIn(server.url, 'player'));
  expect(await play(headers())).toBe(200);
});

test.each<[string, () => IncomingHttpHeaders]>([
  ['of another site', () => ({ origin: 'https://evil.example' })],
  ['of another port', () => ({ host: own(), origin: 'http://localhost:1' })],
  ['without an address', () => ({ origin: 'null' })],
  ['whose name leads here', () => ({ host: 'evil.example', origin: 'http://evil.example' })],
])('a page %s neither logs in nor uploads nor plays', async (_who, headers) => {
  expect(await post('/ope/api/account_login', headers())).toBe(403);
  expect(await post('/audio/game', headers())).toBe(403);
  await expect(play(headers())).rejects.toThrow('403');
});
