import type { Browser, Page } from 'playwright-core';
import { loadBare } from './bare';
import { serveBuilt } from './site';

const RUNS = 5;

/** How a start went: milliseconds from opening the address, and what had arrived when the first screen showed. */
interface Start {
  playable: number;
  files: { address: string; bytes: number }[];
}

/** The game's later files, which come behind the first screen, begin with the atlas of the login. */
const READ = `(() => {
  const files = [...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')];
  const later = files.findIndex(({ name }) => name.includes('/atlas/img/login'));
  return {
    playable: performance.getEntriesByName('ciyu:playable')[0].startTime,
    files: files.slice(0, later).map(({ name, encodedBodySize }) => ({ address: name, bytes: encodedBodySize })),
  };
})()`;

async function start(page: Page, address: string): Promise<Start> {
  // One file of the set behind the game is late, as over a real connection: the game is still there when it is read.
  await page.route('**/json/symbol_info*', (route) => setTimeout(() => route.continue(), 3000));
  await page.goto(address);
  await page.waitForFunction(`performance.getEntriesByName('ciyu:playable').length`);
  return (await page.evaluate(READ)) as Start;
}

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1];
const isFont = ({ address }: { address: string }) => address.endsWith('.ttf');

/** Starts of the built game by a browser that has never seen it, each next to the bare files. */
export async function measureStart(browser: Browser) {
  const site = await serveBuilt();
  const starts: Start[] = [];
  const ratios: number[] = [];
  try {
    for (let run = 0; run < RUNS; run++) {
      const context = await browser.newContext({ viewport: { width: 1300, height: 700 } });
      const started = await start(await context.newPage(), site.address);
      await context.close();
      const files = started.files.map(({ address }) => address);
      ratios.push(started.playable / (await loadBare(browser, site.address, files)));
      starts.push(started);
    }
  } finally {
    await site.close();
  }
  const bytes = starts.map(({ files }) =>
    files.filter((file) => !isFont(file)).reduce((sum, file) => sum + file.bytes, 0),
  );
  return {
    ratio: median(ratios),
    seconds: median(starts.map(({ playable }) => playable)) / 1000,
    kilobytes: Math.max(...bytes) / 1000,
  };
}
