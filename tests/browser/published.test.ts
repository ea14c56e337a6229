/*
 * Runs the game as on the web, behind a TLS proxy and a host name, and replaces its build while a
 * page is open. `site` holds the served files and `folder` the accounts; both outlive a restart of
 * the server. The second test goes on with the page, the account and the renewed build that the
 * first one leaves, so it can't run alone.
 */
import {
  copyFileSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as passed } from 'node:timers/promises';
import { afterAll, expect, inject, test } from 'vitest';
import { openBrowser } from '../../scripts/chromium';
import { renewSite } from '../../scripts/renewSite';
import { steadyPage } from '../../server/http/steadyPage';
import { startServer } from '../../server/main';
import { tlsProxy } from '../support/tlsProxy';
import { playFirstUnit, register, takeRole } from './newcomer';
import { newPage } from './newPage';
import { click, knowScreens, shows } from './player';

const HOST = 'play.example';
const freshFolder = () => mkdtempSync(join(tmpdir(), 'ciyu-'));
const [site, folder] = [freshFolder(), freshFolder()];
/**
 * A restart passes the port of the first server, since the proxy goes on forwarding to that one.
 */
const start = (port?: number) =>
  startServer({ port, folder, reach: 'web', sites: [`https://${HOST}`], page: { answer: steadyPage(site) } });

const firstBuild = [inject('site'), 'public'];
renewSite(site, firstBuild);
/**
 * A promise, replaced by `renew`: whoever awaits it during a restart, as `afterAll` may, gets the
 * new server and not the closed one.
 */
let server = start();
const { port } = await server;
const proxy = await tlsProxy(HOST, port);
// The browser names no port, as on the web.
const browser = await openBrowser([`--host-resolver-rules=MAP ${HOST} 127.0.0.1:${proxy.port}`]);
afterAll(async () => {
  await browser.close();
  proxy.close();
  await (await server).close();
});

/** A build of which nothing has its old name: neither code nor packed files. */
function builtAnew() {
  const build = freshFolder();
  // Used on file names and on the text within files alike, so references still match:
  // `main-Ab12Cd34.js` becomes `main-renewedAb12Cd34.js`, and `a.0f3c9b12.png` becomes
  // `a.00000000.png`.
  const renamed = (text: string) =>
    text.replace(/-([\w-]{8}\.js)/g, '-renewed$1').replace(/\.[\da-f]{8}(\.\w+)/g, '.00000000$1');
  for (const file of readdirSync(site, { recursive: true, encoding: 'utf8' })) {
    const [from, to] = [join(site, file), join(build, renamed(file))];
    // `mkdirSync` makes one level only, so it relies on a directory being listed before what it
    // holds. Files that aren't text are copied as bytes, as decoding them would spoil them.
    if (statSync(from).isDirectory()) mkdirSync(to);
    else if (/\.(js|html)$|version\.json$/.test(file)) writeFileSync(to, renamed(readFileSync(from, 'utf8')));
    else copyFileSync(from, to);
  }
  return build;
}

/** Brings a new build. Then the server starts anew, which takes some seconds. */
async function renew() {
  renewSite(site, [builtAnew()]);
  const { close } = await server;
  // Not awaited, so the player goes on studying while the server is away.
  server = close()
    .then(() => passed(3000))
    .then(() => start(port));
}

/** What browsers say while the server is away. */
const AWAY = /ERR_(EMPTY_RESPONSE|CONNECTION)|^WebSocket connection/;

const page = await newPage(browser, { viewport: { width: 1300, height: 700 }, ignoreHTTPSErrors: true });

test('on the web, a new player registers and wins the first unit, though the game is renewed meanwhile', async () => {
  const [complaints, lines]: [string[], string[]] = [[], []];
  page.on('console', (message) => message.type() === 'error' && complaints.push(message.text()));
  page.on('websocket', (line) => lines.push(line.url()));
  await page.goto(`https://${HOST}`);
  await knowScreens(page);
  await register(page);
  await takeRole(page);
  await playFirstUnit(page, renew);
  // A lost connection is opened again, so the same address may be noted several times; the set
  // folds them into one.
  expect([...new Set(lines)]).toEqual([`wss://${HOST}/`]);
  expect(complaints.filter((text) => !AWAY.test(text))).toEqual([]);

  // The open page still runs the old code after the renewal; only the reload fetches the new
  // names.
  expect(await page.content()).not.toContain('-renewed');
  await page.reload();
  expect(await page.content()).toContain('-renewed');
});

test('a page that slept until its code was gone says so, and the player goes on in the new game', async () => {
  await knowScreens(page);
  await page.waitForFunction(() => screens.find('LoginView'));
  // The first build comes back, then once more with a clock two days ahead, by which time the
  // renamed files of the open page should be gone.
  for (const day of [0, 2]) renewSite(site, firstBuild, Date.now() + day * 24 * 3_600_000);
  // However busy the machine is, the old page stays until it was seen.
  const [told, loaded] = [shows(page, 'TipDialog', 'msgTxt', '游戏更新啦'), page.waitForEvent('load')];
  // Holds back the request for the new page until the message was seen in the old one, which would
  // otherwise vanish with it.
  await page.route(`https://${HOST}/`, async (route) => {
    await told;
    await route.continue();
  });
  await click(page, 'LoginView', 'comeBackBtn');
  await loaded;
  expect(await page.content()).not.toContain('-renewed');
  await knowScreens(page);
  await click(page, 'LoginView', 'comeBackBtn');
  // Level 5 was won in the first test: the account has survived both the restart and the change of
  // builds.
  await page.waitForFunction(() => screens.find('MainView')?.levelTxt.text === '5');
});
