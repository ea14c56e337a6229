import { type Browser, chromium } from 'playwright-core';

/** A real browser without a window; machines without a graphics card draw by software. */
export function openBrowser(args: string[] = []): Promise<Browser> {
  return chromium.launch({
    executablePath: process.env.BROWSER_PATH ?? '/usr/bin/chromium',
    args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', ...args],
  });
}
