import type { Browser } from 'playwright-core';

/**
 * How long a browser takes for the same files with nothing made of them: it fetches them, reads the pictures and gets
 * a place to draw on. A busy machine is as slow at this as at the game.
 */
export async function loadBare(browser: Browser, address: string, files: readonly string[]): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 1300, height: 700 } });
  const page = await context.newPage();
  await page.goto(`${address}/version.json`);
  const time = await page.evaluate(`(async () => {
    const start = performance.now();
    document.createElement('canvas').getContext('webgl2');
    await Promise.all(${JSON.stringify(files)}.map(async (address) => {
      const file = await (await fetch(address, { cache: 'no-store' })).blob();
      if (address.endsWith('.webp')) await createImageBitmap(file);
    }));
    return performance.now() - start;
  })()`);
  await context.close();
  return time as number;
}
