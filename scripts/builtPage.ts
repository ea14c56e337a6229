import { execFile } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import type { RequestListener } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { siteFiles } from '../server/http/siteFiles';
import { root } from './setup.mjs';

/**
 * The page as it is published: to be loaded, it takes a small part of what the page of the code does. It is built when
 * somebody asks for it first, who waits; should that fail, `otherwise` answers.
 */
export function builtPage(otherwise: RequestListener) {
  const folder = mkdtempSync(join(tmpdir(), 'ciyu-page-'));
  const stop = new AbortController();
  let page: Promise<RequestListener> | undefined;
  const build = async () => {
    try {
      // In a process of its own: players go on meanwhile, and this one has set the game up for its developers.
      const args = ['node_modules/vite/bin/vite.js', 'build', '--outDir', folder, '--logLevel', 'error'];
      const env = { ...process.env, NODE_ENV: 'production' };
      await promisify(execFile)(process.execPath, args, { cwd: root, env, signal: stop.signal });
      return siteFiles(folder, 'public');
    } catch (error) {
      if (!stop.signal.aborted)
        console.error(`Other devices load more than they need: ${(error as Error).message}`);
      return otherwise;
    }
  };
  return {
    async answer(...asked: Parameters<RequestListener>) {
      page ??= build();
      (await page)(...asked);
    },
    async close() {
      stop.abort();
      await page;
      rmSync(folder, { recursive: true, maxRetries: 3 });
    },
  };
}
