import type { Browser, BrowserContext, BrowserContextOptions, Page } from 'playwright-core';
import { afterEach, vi } from 'vitest';

/** A busy machine may take its time: a fault shows by what the page does, not by how long it takes. */
export const PATIENCE = 120_000;
// The waits within a test end before it does, so that a failure names the step.
vi.setConfig({ testTimeout: 6 * PATIENCE, hookTimeout: 2 * PATIENCE });

/**
 * Pixels of the stage for one of the page. Where software draws, each pixel costs: a quarter of the width and height is
 * done in a tenth of the time.
 */
export const DENSITY = 0.25;

export const newPage = async (browser: Browser, options?: BrowserContextOptions) =>
  newTab(await browser.newContext({ deviceScaleFactor: DENSITY, ...options }));

/** Another page of the same device. */
export async function newTab(device: BrowserContext) {
  const page = await device.newPage();
  page.setDefaultTimeout(PATIENCE);
  await page.addInitScript(drawLess, FRAME);
  pages.push(page);
  return page;
}

const pages: Page[] = [];

/** Milliseconds from one picture to the next. Sixty a second would still take most of a processor for each test. */
const FRAME = 50;

function drawLess(pause: number) {
  const atNextPicture = requestAnimationFrame;
  globalThis.requestAnimationFrame = (draw) =>
    Number(setTimeout(() => atNextPicture(draw), pause - (performance.now() % pause)));
  globalThis.cancelAnimationFrame = clearTimeout;
}

// Where nobody sees the page, its failure tells what was on it.
afterEach(async ({ task }) => {
  if (task.result?.state !== 'fail') return;
  for (const page of pages.filter((page) => !page.isClosed()))
    console.error(`On ${page.url()}: ${await page.evaluate(describe).catch(String)}`);
});

/** The screens from below to the top, and what a tap would hit where the test looks for something to tap. */
function describe() {
  const { screens, nodeAt, lastPlace } = globalThis;
  if (!screens) return document.body.textContent;
  const open = screens.screens.map(({ name, visible }) => (visible ? name : `${name} (hidden)`));
  const line: string[] = [];
  for (let at = lastPlace && nodeAt(lastPlace.x, lastPlace.y); at; at = at.parent ?? undefined)
    line.unshift(at.name || at.constructor.name);
  return `${open.join(', ')}; in the way of a tap: ${line.join(' > ')}`;
}
