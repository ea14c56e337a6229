import { mkdir } from 'node:fs/promises';
import { dirname } from 'node:path';
import { parseArgs } from 'node:util';
import type { Browser, Page } from 'playwright-core';
import { openBrowser } from './chromium';
import { serve } from './serve';

/** A busy machine takes long to start a page. */
const TIME_LIMIT = 90_000;

interface Picture {
  name: string;
  viewport: { width: number; height: number };
  out: string;
}

function readSize(size: string) {
  const [, width, height] = /^(\d+)x(\d+)$/.exec(size)?.map(Number) ?? [];
  if (!width || !height) throw new Error('A size is written like this: --size 1300x700');
  return { width, height };
}

/** Several names and several sizes make a picture each. */
function readArguments() {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      size: { type: 'string', multiple: true, default: ['1300x700'] },
      out: { type: 'string' },
      /** Milliseconds until the screen has settled. */
      wait: { type: 'string', default: '1000' },
    },
  });
  const pictures = positionals.flatMap((name) =>
    values.size.map((size): Picture => {
      const ending = values.size.length > 1 ? `-${size}` : '';
      return { name, viewport: readSize(size), out: values.out ?? `shots/${name}${ending}.png` };
    }),
  );
  return { pictures, wait: Number(values.wait) };
}

const open = async (page: Page, address: string, name: string) => {
  await page.goto(`${address}/?screen=${encodeURIComponent(name)}`, { timeout: TIME_LIMIT });
  await page.waitForFunction('globalThis.ciyu', undefined, { timeout: TIME_LIMIT });
};

async function listNames(browser: Browser, address: string) {
  const page = await browser.newPage();
  // Nothing has this name.
  await open(page, address, '?');
  console.log(((await page.evaluate('ciyu.names')) as string[]).join('\n'));
}

async function takePicture(
  browser: Browser,
  address: string,
  { name, viewport, out }: Picture,
  wait: number,
) {
  const page = await browser.newPage({ viewport });
  page.on('console', (message) => {
    if (message.type() === 'warning' || message.type() === 'error') console.warn(message.text());
  });
  page.on('pageerror', (error) => console.error(error.message));
  await open(page, address, name);
  await page.waitForTimeout(wait);
  if (await page.evaluate('ciyu.shown')) {
    await mkdir(dirname(out), { recursive: true });
    await page.screenshot({ path: out, timeout: TIME_LIMIT });
    console.log(out);
  } else process.exitCode = 1;
  await page.close();
}

async function takePictures() {
  const { pictures, wait } = readArguments();
  const game = await serve(0);
  const browser = await openBrowser(['--autoplay-policy=no-user-gesture-required']);
  try {
    if (!pictures.length) await listNames(browser, game.address);
    for (const picture of pictures) await takePicture(browser, game.address, picture, wait);
  } finally {
    await browser.close();
    await game.close();
  }
}

takePictures().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
