/*
 * Checks from which pages and under which host names a server can be used, which addresses it
 * tells its visitors, and which passwords it takes at home and on the web. The tests of headers
 * share one server and one `MemberToken`, both set before the first test, while the tests of
 * passwords start servers of their own. `post` and `play` send the same headers by the two ways a
 * browser has, a plain request and the game line.
 */
import { type IncomingHttpHeaders, type IncomingMessage, request } from 'node:http';
import { text } from 'node:stream/consumers';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { houseNumbers, inHouse } from '../../server/http/house';
import type { Reach } from '../../server/http/visitors';
import { KNOWN_PASSWORD } from '../../server/player/firstAccounts';
import { post as ask, Client, closeAll, logIn, serve } from './client';

const NAMED = 'https://play.example';
const GAME = 'https://game.example';
let server: Awaited<ReturnType<typeof serve>>;
let MemberToken = '';

beforeAll(async () => {
  server = await serve({ sites: [NAMED, GAME] });
  ({ MemberToken } = await logIn(server.url, 'player'));
});
afterAll(closeAll);

/**
 * Node's own `request` sends host and origin as they are given. The body is a right login whatever
 * the path, so a refusal can only come from the headers or the path. The promise is kept once the
 * head of the answer is there, with the body still to be read.
 */
const post = (path: string, headers: IncomingHttpHeaders) =>
  new Promise<IncomingMessage>((done) => {
    const { port } = server;
    const asked = request({ port, path, method: 'POST', headers }, done);
    asked.end(JSON.stringify({ AccountName: 'player', LoginPwd: 'secret' }));
  });

const statusOf = async (path: string, headers: IncomingHttpHeaders) =>
  (await post(path, headers)).resume().statusCode;

const play = async (headers: IncomingHttpHeaders) => {
  const client = await Client.open(server.port, { headers: headers as Record<string, string> });
  return (await client.ask('Account.Init', { MemberToken })).Code;
};

/**
 * A function, because the tables below are built before `beforeAll` has started the server and its
 * port is known. The headers in the tables are functions for the same reason.
 */
const own = () => `localhost:${server.port}`;

test.each<[string, () => IncomingHttpHeaders]>([
  ['what is no page', () => ({})],
  ['the own page', () => ({ host: own(), origin: `http://${own()}` })],
  ['a named site', () => ({ origin: NAMED })],
  ['a named site in front of the server', () => ({ host: 'play.example', origin: NAMED })],
])('%s logs in and plays', async (_who, headers) => {
  expect(await statusOf('/ope/api/account_login', headers())).toBe(200);
  // This login replaces the shared token, also for the tests that follow.
  ({ MemberToken } = await logIn(server.url, 'player'));
  expect(await play(headers())).toBe(200);
});

// Browsers send the word "null" for a page that has no origin of its own, which is not the same as
// sending no origin. In the last row host and origin agree and are refused all the same: the name
// itself must be known to the server.
test.each<[string, () => IncomingHttpHeaders]>([
  ['of another site', () => ({ origin: 'https://evil.example' })],
  ['of another port', () => ({ host: own(), origin: 'http://localhost:1' })],
  ['without an address', () => ({ origin: 'null' })],
  ['whose name leads here', () => ({ host: 'evil.example', origin: 'http://evil.example' })],
])('a page %s neither logs in nor uploads nor plays', async (_who, headers) => {
  expect(await statusOf('/ope/api/account_login', headers())).toBe(403);
  expect(await statusOf('/audio/game', headers())).toBe(403);
  // The line is refused while it is being opened, so `play` fails instead of giving a code.
  await expect(play(headers())).rejects.toThrow('403');
});

// The scheme follows the page, https giving wss and http giving ws, while name and port follow the
// host the visitor came by. Where the host has no port, 443 is added for https, and a 443 that is
// there already is not doubled.
test.each([
  ['play.example', NAMED, 'wss://play.example:443'],
  ['play.example:443', NAMED, 'wss://play.example:443'],
  ['game.example', NAMED, 'wss://game.example:443'],
  ['192.168.1.5', 'https://192.168.1.5', 'wss://192.168.1.5:443'],
  ['192.168.1.5:8700', 'http://192.168.1.5:8700', 'ws://192.168.1.5:8700'],
])('who came by %s from a page of %s plays at %s', async (host, origin, address) => {
  const answer = JSON.parse(await text(await post('/ope/api/account_login', { host, origin })));
  // The address is told once in whole and once in parts, and both must lead to the same place.
  expect([answer.WebSocketUrl, `${answer.WebSocketAddr}:${answer.WebSocketPort}`]).toEqual([
    address,
    address,
  ]);
});

// A browser may hold back its cookie when it comes from another site. A missing cookie then does
// not show that it has no name, and a new one would replace the name it has.
test.each([
  ['none', '', true],
  ['cross-site', '', false],
  ['none', 'good', false],
])('the first page gives a browser its name, but takes none away: %s, %s', async (site, name, isGiven) => {
  const look = (cookie: string) =>
    new Promise<string[]>((done) => {
      const headers = { cookie, 'sec-fetch-site': site };
      request(server.url, { headers }, (response) => {
        response.resume();
        done(response.headers['set-cookie'] ?? []);
      }).end();
    });
  const [given] = (await fetch(`${server.url}/check_in`)).headers.getSetCookie();
  // Only the part before the first semicolon, name and value, goes back to the server; the rest
  // are instructions for the browser. Without a name the cookie stays empty.
  expect((await look(name && given.split(';')[0])).length > 0).toBe(isGiven);
});

test('for other devices in the house, a code leads to this machine by its number there', () => {
  const network = (address: string) => [
    { address, family: 'IPv4' as const, internal: address.startsWith('127') },
  ];
  const networks = { lo: network('127.0.0.1'), inner: network('172.17.0.1'), air: network('192.168.1.5') };
  const numbers = houseNumbers(networks);
  // The machine's own loopback address is left out, and the number in the home network comes first
  // although it was listed last.
  expect(numbers).toEqual(['192.168.1.5', '172.17.0.1']);
  expect(inHouse('http://localhost:8700/?a=b', numbers)).toBe('http://192.168.1.5:8700/?a=b');
  // Only localhost is replaced; an address that other devices can use stays as it is, and port and
  // query are kept in any case.
  expect(inHouse('http://10.0.0.3:8700', numbers)).toBe('http://10.0.0.3:8700');
});

test('on the web nobody has an account that everybody knows', async () => {
  const { folder } = await serve({ password: KNOWN_PASSWORD });
  const again = async (reach: Reach) => (await serve({ folder, reach, password: undefined })).url;
  expect((await logIn(await again('house'), 'demo', KNOWN_PASSWORD)).Code).toBe(200);
  // Same folder, same account and same password as a line above: only the reach differs.
  expect((await logIn(await again('web'), 'demo', KNOWN_PASSWORD)).Code).toBe(400);

  const fresh = await serve({ reach: 'web', password: undefined });
  const own = { AccountName: 'demo', LoginPwd: 'pandas' };
  // The name can still be registered, so a fresh server on the web has not made this account by
  // itself.
  expect((await ask(`${fresh.url}/ope/api/accountregister`, own)).Code).toBe(200);
  expect((await logIn(fresh.url, 'demo', 'pandas')).Code).toBe(200);
});

test('only on the web, a new password that everybody guesses is refused; who has one keeps it', async () => {
  const { folder, ...house } = await serve({ reach: 'house' });
  const register = (url: string, AccountName: string, LoginPwd: string) =>
    ask(`${url}/ope/api/accountregister`, { AccountName, LoginPwd });
  expect((await register(house.url, 'anna', KNOWN_PASSWORD)).Code).toBe(200);
  // Goes on with the accounts of the house, so that anna comes with a password she could not
  // choose here.
  const web = await serve({ folder, reach: 'web' });
  const { Code, MemberToken } = await logIn(web.url, 'anna', KNOWN_PASSWORD);
  expect(Code).toBe(200);
  // Refused for bella, whose password is her own name with digits after it.
  expect((await register(web.url, 'bella', 'Bella123')).Msg).toContain('太好猜');
  const client = await Client.open(web.port);
  await client.ask('Account.Init', { MemberToken });
  const change = async (LoginPwd: string) => (await client.ask('Account.ResetPwd', { LoginPwd })).Code;
  // Her own name is refused as a new password too, while another word is taken.
  expect([await change('anna'), await change('pandas')]).toEqual([500, 200]);
});
