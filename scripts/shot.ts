import { mkdir } from 'node:fs/promises';
import { dirname } from 'node:path';
import { parseArgs } from 'node:util';
import type { Browser } from 'playwright-core';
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
  // Nothing has the name "?", so the page answers with all names.
  const names = positionals.length ? positionals : ['?'];
  const pictures = names.flatMap((name) =>
    values.size.map((size): Picture => {
      const ending = values.size.length > 1 ? `-${size}` : '';
      return { name, viewport: readSize(size), out: values.out ?? `shots/${name}${ending}.png` };
    }),
  );
  return { pictures, wait: Number(values.wait) };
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
  await page.goto(`${address}/?screen=${encodeURIComponent(name)}`, { timeout: TIME_LIMIT });
  await page.waitForFunction('globalThis.ciyu', undefined, { timeout: TIME_LIMIT });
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
