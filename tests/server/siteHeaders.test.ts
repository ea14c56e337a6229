/*
 * Checks the headers by which the server protects a published site and keeps the name of a device.
 * Plain requests go to one local port under different Host headers, and the answers are compared
 * with the list of sites the server was started with. The second test reads the cookie that comes
 * with a WebSocket handshake and hands it back as a browser would.
 */
import { randomUUID } from 'node:crypto';
import { once } from 'node:events';
import { get, type IncomingHttpHeaders, type IncomingMessage } from 'node:http';
import { afterAll, expect, test } from 'vitest';
import { WebSocket } from 'ws';
import { givenName } from '../../server/http/devices';
import { closeAll, serve } from './client';

afterAll(closeAll);

const SITES = [
  'https://play.example',
  'https://play.example:8443',
  'https://both.example',
  'http://both.example',
];

const headersFor = (port: number, host: string) =>
  new Promise<IncomingHttpHeaders>((done) => {
    // The connection goes to the local port, and only the header names the site. The body is not
    // needed, but resume() has to drain it, or the answer would never end.
    get({ port, path: '/check_in', headers: { host } }, (answer) => done(answer.resume().headers));
  });

test('a published site is framed by no stranger, and comes by https alone where it has nothing else', async () => {
  const { port } = await serve({ reach: 'web', sites: SITES });
  const known = await headersFor(port, 'play.example');
  // The sites appear in the order in which they were configured, separated by spaces.
  expect(known['content-security-policy']).toContain(`frame-ancestors 'self' ${SITES.join(' ')}`);
  for (const [host, isSecure, isAlwaysSecure] of [
    ['play.example', true, true],
    // Other sites may lie behind other ports of this name.
    ['play.example:8443', true, false],
    // Who comes by http has to keep the name of their browser, too.
    ['both.example', false, false],
    ['localhost', false, false],
  ] as const) {
    const headers = await headersFor(port, host);
    // A missing header becomes the text "undefined", which holds no "; Secure", so the check also
    // works without a cookie.
    const cookie = `${headers['set-cookie']}`;
    const told = [cookie.includes('; Secure'), 'strict-transport-security' in headers];
    expect([host, ...told]).toEqual([host, isSecure, isAlwaysSecure]);
  }
});

test('a page that is open while the server is renewed gets a name that counts again', async () => {
  const { url } = await serve({ now: () => 1000 });
  const device = randomUUID();
  const line = new WebSocket(url.replace('http', 'ws'), { headers: { cookie: `device=${device}.1.before` } });
  // The cookie comes with the answer to the handshake. There must be no await between opening the
  // socket and this line, or the event could pass unheard.
  const [{ headers }] = await once(line, 'upgrade');
  line.close();
  // The device keeps its id, while since is now 1000, the time on the server's clock.
  expect(givenName({ headers: { cookie: `${headers['set-cookie']}` } } as IncomingMessage)).toEqual({
    device,
    since: 1000,
  });
});
