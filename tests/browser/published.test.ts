import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, inject, test } from 'vitest';
import { openBrowser } from '../../scripts/chromium';
import { siteFiles } from '../../server/http/siteFiles';
import { startServer } from '../../server/main';
import { tlsProxy } from '../support/tlsProxy';
import { playFirstUnit, register, takeRole } from './newcomer';
import { newPage } from './newPage';
import { knowScreens } from './player';

const HOST = 'play.example';
const server = await startServer({
  folder: mkdtempSync(join(tmpdir(), 'ciyu-')),
  reach: 'web',
  sites: [`https://${HOST}`],
  page: { answer: siteFiles(inject('site'), 'public') },
});
const proxy = await tlsProxy(HOST, server.port);
// The browser names no port, as on the web.
const browser = await openBrowser([`--host-resolver-rules=MAP ${HOST} 127.0.0.1:${proxy.port}`]);
afterAll(async () => {
  await browser.close();
  proxy.close();
  await server.close();
});

test('on the web, behind a proxy that encrypts, a new player registers and wins the first unit', async () => {
  const page = await newPage(browser, { viewport: { width: 1300, height: 700 }, ignoreHTTPSErrors: true });
  const [complaints, lines]: [string[], string[]] = [[], []];
  page.on('console', (message) => message.type() === 'error' && complaints.push(message.text()));
  page.on('websocket', (line) => lines.push(line.url()));
  await page.goto(`https://${HOST}`);
  await knowScreens(page);
  await register(page);
  await takeRole(page);
  await playFirstUnit(page);
  expect([...new Set(lines)]).toEqual([`wss://${HOST}/`]);
  expect(complaints).toEqual([]);
});
