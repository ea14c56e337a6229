import { execFile } from 'node:child_process';
import { mkdtempSync, readFileSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import type { RequestListener } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { pathOf } from '../server/http/routes';
import { siteFiles } from '../server/http/siteFiles';
import { renewSite } from './renewSite';
import { root } from './setup.mjs';

/** Looks as the game does while it loads, and gives way to it once it is built. */
const waitingPage = () =>
  readFileSync(join(root, 'index.html'), 'utf8')
    .replace('正在加载', '正在准备')
    .replace(/<div>\s*网络[\s\S]*?<\/div>/, '')
    .replace(
      '<script type="module" src="/src/main.ts">',
      "<script>fetch('/index.html').finally(() => location.reload())",
    );

/**
 * The page as it is published: to be loaded, it takes a small part of what the page of the code does. It is built when
 * somebody opens it first, who sees meanwhile that it is coming; should that fail, `otherwise` answers. Pages that were
 * open before the start go on with the code that `site` keeps for them.
 */
export function builtPage(site: string, otherwise: RequestListener) {
  const stop = new AbortController();
  const waiting = waitingPage();
  let answer = siteFiles(site, 'public');
  let building: Promise<void> | undefined;
  let isBuilt = false;
  const build = async () => {
    let draft = '';
    try {
      draft = mkdtempSync(join(tmpdir(), 'ciyu-page-'));
      // In a process of its own: players go on meanwhile, and this one has set the game up for its developers.
      const args = ['node_modules/vite/bin/vite.js', 'build', '--outDir', draft, '--logLevel', 'error'];
      const env = { ...process.env, NODE_ENV: 'production', CIYU_PACKED_ANEW: '1' };
      await promisify(execFile)(process.execPath, args, { cwd: root, env, signal: stop.signal });
      renewSite(site, [draft]);
    } catch (error) {
      if (!stop.signal.aborted)
        console.error(`Other devices load more than they need: ${(error as Error).message}`);
      answer = otherwise;
    } finally {
      isBuilt = true;
      // What can't be removed is small, and the system's to tidy up.
      if (draft) await rm(draft, { recursive: true, maxRetries: 3 }).catch(() => {});
    }
  };
  return {
    async answer(...asked: Parameters<RequestListener>) {
      const [request, response] = asked;
      const path = pathOf(request);
      if (path === '/' || path === '/index.html') building ??= build();
      if (path === '/' && !isBuilt)
        return response
          .writeHead(200, { 'Content-Type': 'text/html; charset=utf-8', 'Cache-Control': 'no-store' })
          .end(waiting);
      if (path === '/index.html') await building;
      answer(...asked);
    },
    async close() {
      stop.abort();
      await building;
    },
  };
}
