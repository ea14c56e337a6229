import { execFile } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import type { RequestListener } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { pathOf } from '../server/http/routes';
import { siteFiles } from '../server/http/siteFiles';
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
 * somebody asks for it first, who sees meanwhile that it is coming; should that fail, `otherwise` answers.
 */
export function builtPage(otherwise: RequestListener) {
  const folder = mkdtempSync(join(tmpdir(), 'ciyu-page-'));
  const stop = new AbortController();
  let page: Promise<RequestListener> | undefined;
  let isBuilt = false;
  const build = async () => {
    try {
      // In a process of its own: players go on meanwhile, and this one has set the game up for its developers.
      const args = ['node_modules/vite/bin/vite.js', 'build', '--outDir', folder, '--logLevel', 'error'];
      const env = { ...process.env, NODE_ENV: 'production', CIYU_PACKED_ANEW: '1' };
      await promisify(execFile)(process.execPath, args, { cwd: root, env, signal: stop.signal });
      return siteFiles(folder, 'public');
    } catch (error) {
      if (!stop.signal.aborted)
        console.error(`Other devices load more than they need: ${(error as Error).message}`);
      return otherwise;
    } finally {
      isBuilt = true;
    }
  };
  return {
    async answer(...asked: Parameters<RequestListener>) {
      page ??= build();
      const [request, response] = asked;
      if (!isBuilt && pathOf(request) === '/')
        response
          .writeHead(200, { 'Content-Type': 'text/html; charset=utf-8', 'Cache-Control': 'no-store' })
          .end(waitingPage());
      else (await page)(...asked);
    },
    async close() {
      stop.abort();
      await page;
      rmSync(folder, { recursive: true, maxRetries: 3 });
    },
  };
}
