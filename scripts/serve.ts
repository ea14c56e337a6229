import { mkdtempSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { createServer } from 'node:http';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { createServer as createVite, normalizePath } from 'vite';
import { cacheFolder } from '../content/pack/paths';
import { siteFiles } from '../server/http/siteFiles';
import { houseOf, isHere } from '../server/http/visitors';
import { type Page, type ServerOptions, startServer } from '../server/main';
import { pages } from '../vite.config';
import { builtPage } from './builtPage';
import type { Early } from './packBeside';

interface ServeOptions extends ServerOptions {
  /** The page follows changes of the code, and accounts are kept; without this, every start is a new one. */
  live?: boolean;
  /** The folder of a built page; without it the page is made while it is asked for. */
  site?: string;
  /** Makes content beside the game; nobody is let in before it has begun. */
  pack?: () => Promise<Early>;
}

/** The game on this machine: its page, its content and its server, all on one address. Port 0 takes a free one. */
export async function serve(port: number, { live = false, site, pack, ...options }: ServeOptions = {}) {
  const folder = live ? undefined : mkdtempSync(join(tmpdir(), 'ciyu-'));
  const page = site
    ? { answer: siteFiles(site, 'public') }
    : pageOfCode(live, join(folder ?? cacheFolder, 'page'), pack);
  const server = await startServer({ port, folder, ...options, page });
  return {
    http: server.http,
    content: server.content,
    address: `http://localhost:${server.port}`,
    async close() {
      await server.close();
      if (folder) await rm(folder, { recursive: true, force: true });
    },
  };
}

async function pageOfCode(live: boolean, site: string, pack?: () => Promise<Early>): Promise<Page> {
  const watch = live ? { ignored: (path: string) => !leadsToPages(path) } : null;
  // Hears of the connections by which the page follows changes; it listens on no port of its own.
  const changes = createServer();
  const [early, vite] = await Promise.all([
    pack?.(),
    createVite({
      server: { middlewareMode: true, ws: { server: changes }, watch },
      appType: 'spa',
      logLevel: live ? 'info' : 'warn',
    }),
  ]);
  // Only other devices have a network between them and the page.
  const built = builtPage(site, vite.middlewares);
  return {
    answer(request, response) {
      if (early?.(request, response)) return;
      if (isHere(houseOf(request))) vite.middlewares(request, response);
      else built.answer(request, response);
    },
    upgrade(request, socket, head) {
      // It would neither take nor close any other.
      if (request.headers['sec-websocket-protocol']?.startsWith('vite-'))
        changes.emit('upgrade', request, socket, head);
      else socket.destroy();
    },
    close: async () => {
      // It still looks at files that were just packed, and would name each as a fault.
      vite.config.logger.error = () => {};
      await Promise.all([built.close(), vite.close()]);
    },
  };
}

const isWithin = (folder: string, path: string) => `${path}/`.startsWith(`${folder}/`);

/** Whether pages are made of this file, or it is a folder on the way to such files. */
function leadsToPages(path: string) {
  const asked = normalizePath(path);
  return pages
    .map((page) => normalizePath(resolve(page)))
    .some((page) => isWithin(page, asked) || isWithin(asked, page));
}
