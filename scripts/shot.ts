import { mkdir } from 'node:fs/promises';
import { dirname } from 'node:path';
import { parseArgs } from 'node:util';
import { openBrowser } from './chromium';
import { serve } from './serve';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { size: { type: 'string', default: '1300x700' }, out: { type: 'string' } },
});
const [name = ''] = positionals;
const [width, height] = values.size.split('x').map(Number);
const out = values.out ?? `shots/${name}.png`;

const game = await serve(0);
const browser = await openBrowser();
try {
  const page = await browser.newPage({ viewport: { width, height } });
  page.on('console', (message) => {
    if (message.type() === 'warning' || message.type() === 'error') console.warn(message.text());
  });
  page.on('pageerror', (error) => console.error(error.message));
  await page.goto(`${game.address}/?screen=${encodeURIComponent(name)}`);
  await page.waitForFunction('globalThis.ciyu?.shown', undefined, { timeout: 30_000 });
  await page.waitForTimeout(1000);
  await mkdir(dirname(out), { recursive: true });
  await page.screenshot({ path: out });
  console.log(out);
} finally {
  await browser.close();
  await game.close();
}
