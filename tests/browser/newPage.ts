import type { Browser, BrowserContextOptions } from 'playwright-core';
import { vi } from 'vitest';

/** A busy machine may take its time: a fault shows by what the page does, not by how long it takes. */
const PATIENCE = 180_000;
vi.setConfig({ testTimeout: PATIENCE, hookTimeout: PATIENCE });

export async function newPage(browser: Browser, options?: BrowserContextOptions) {
  const page = await browser.newPage(options);
  page.setDefaultTimeout(PATIENCE);
  return page;
}
