import { mkdtempSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser } from 'playwright-core';
import { build } from 'vite';
import { serve } from '../serve';

const RUNS = 7;
/** Milliseconds after which even the busiest machine has started. */
const PATIENCE = 120_000;
const BARE = 'scripts/bench/bare.html';

/** Milliseconds, and the files that were asked for before the first screen. */
interface Start {
  shown: number;
  home: number;
  files: { name: string; encodedBodySize: number }[];
}

/**
 * From opening the address to the first screen, and from asking for the login to the player's island. Later files come
 * behind the first screen, the atlas of the login before all others.
 */
const READ = `(() => {
  const [shown, home] = ['ciyu:shown', 'ciyu:home'].map((mark) => performance.getEntriesByName(mark)[0]?.startTime);
  const files = [...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')];
  const find = (part) => files.findIndex(({ name }) => name.includes(part));
  return home && {
    shown,
    home: home - files[find('tokenlogin')].startTime,
    files: files.slice(0, find('/atlas/img/login')).map(({ name, encodedBodySize }) => ({ name, encodedBodySize })),
  };
})()`;

/** A player who logs in by hand needs longer than this. */
const TYPING = 3000;

/** The page thinks that it runs in the phone app, which logs in by the token of the last time. */
const asInTheApp = (token: string) => `
  localStorage.setItem('LoginToken', ${JSON.stringify(token)});
  const answers = { withEngine: () => checkWithEngine('0', '3.9.9', '401') };
  const bridge = { call: (method) => answers[method] && setTimeout(answers[method], ${TYPING}) };
  window.nativeShell = { os: 'android', createBridge: () => bridge, exit() {} };
`;

async function tokenOf(address: string) {
  const body = JSON.stringify({ AccountName: 'demo', LoginPwd: '123456', SysType: 0, channel_id: 401 });
  const answer = await fetch(`${address}/ope/api/account_login`, { method: 'POST', body });
  return ((await answer.json()) as { LoginToken: string }).LoginToken;
}

/** The built game beside a page of the bare library, on one server. */
async function serveBuilt() {
  const site = mkdtempSync(join(tmpdir(), 'ciyu-site-'));
  await build({ logLevel: 'error', build: { outDir: site } });
  const bare = { outDir: join(site, 'bare'), copyPublicDir: false, rollupOptions: { input: BARE } };
  await build({ configFile: false, logLevel: 'error', base: '/bare/', build: bare });
  const { address, close } = await serve(0, { site });
  return { address, close: () => close().then(() => rm(site, { recursive: true })) };
}

/** A browser that has never been here opens an address, and waits for what `read` finds there. */
async function visit<Found>(browser: Browser, address: string, script: string, read: string) {
  const context = await browser.newContext({ viewport: { width: 1300, height: 700 } });
  await context.addInitScript(script);
  const page = await context.newPage();
  page.setDefaultTimeout(PATIENCE);
  await page.goto(address);
  const found = await (await page.waitForFunction(read)).jsonValue();
  await context.close();
  return found as Found;
}

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1];

/**
 * Starts of the built game, each beside the bare library that loads the same files and shows their pictures. Both run at
 * once, so that they meet the same machine.
 */
export async function measureStart(browser: Browser) {
  const { address, close } = await serveBuilt();
  const start = async () => visit<Start>(browser, address, asInTheApp(await tokenOf(address)), READ);
  try {
    const { files } = await start();
    const names = `files = ${JSON.stringify(files.map(({ name }) => name))}`;
    const bareStart = () => visit<number>(browser, `${address}/bare/${BARE}`, names, 'globalThis.shown');
    const [shown, home]: number[][] = [[], []];
    for (let run = 0; run < RUNS; run++) {
      const [game, bare] = await Promise.all([start(), bareStart()]);
      shown.push(game.shown / bare);
      home.push(game.home / bare);
    }
    const sizes = files.map(({ name, encodedBodySize }) => (name.endsWith('.ttf') ? 0 : encodedBodySize));
    return [median(shown), median(home), sizes.reduce((sum, size) => sum + size) / 1000];
  } finally {
    await close();
  }
}
