import { mkdir } from 'node:fs/promises';
import { dirname } from 'node:path';
import { parseArgs } from 'node:util';
import { openBrowser } from './chromium';
import { serve } from './serve';

function readArguments() {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      size: { type: 'string', default: '1300x700' },
      out: { type: 'string' },
      /** Milliseconds until the screen has settled. */
      wait: { type: 'string', default: '1000' },
    },
  });
  // Nothing has this name, so the page answers with those that there are.
  const [name = '?'] = positionals;
  const [, width, height] = /^(\d+)x(\d+)$/.exec(values.size)?.map(Number) ?? [];
  if (!width || !height) throw new Error('A size is written like this: --size 1300x700');
  return {
    name,
    viewport: { width, height },
    out: values.out ?? `shots/${name}.png`,
    wait: Number(values.wait),
  };
}

async function takePicture() {
  const { name, viewport, out, wait } = readArguments();
  const game = await serve(0);
  const browser = await openBrowser(['--autoplay-policy=no-user-gesture-required']);
  try {
    const page = await browser.newPage({ viewport });
    page.on('console', (message) => {
      if (message.type() === 'warning' || message.type() === 'error') console.warn(message.text());
    });
    page.on('pageerror', (error) => console.error(error.message));
    await page.goto(`${game.address}/?screen=${encodeURIComponent(name)}`);
    await page.waitForFunction('globalThis.ciyu', undefined, { timeout: 30_000 });
    await page.waitForTimeout(wait);
    if (!(await page.evaluate('ciyu.shown'))) {
      process.exitCode = 1;
      return;
    }
    await mkdir(dirname(out), { recursive: true });
    await page.screenshot({ path: out });
    console.log(out);
  } finally {
    await browser.close();
    await game.close();
  }
}

takePicture().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
