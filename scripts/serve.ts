import { mkdtempSync, rmSync } from 'node:fs';
import { createServer, type RequestListener, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { createServer as createVite, normalizePath } from 'vite';
import { siteFiles } from '../server/http/siteFiles';
import { createGameServer, type ServerOptions } from '../server/main';
import { listen } from '../server/settings';
import { pages } from '../vite.config';
import type { Early } from './packBeside';

interface Page {
  answer: RequestListener;
  close?: () => Promise<void>;
}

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
  const http = createServer();
  const folder = live ? undefined : mkdtempSync(join(tmpdir(), 'ciyu-'));
  const [early, game, page] = await Promise.all([
    pack?.(),
    createGameServer({ folder, ...options }),
    site ? ({ answer: siteFiles(site, 'public') } as Page) : pageOfCode(http, live),
  ]);
  http.on('request', (request, response) => {
    if (!game.handle(request, response) && !early?.(request, response)) page.answer(request, response);
  });
  http.on('upgrade', (request, socket, head) => {
    game.upgrade(request, socket, head);
  });
  await listen(http, port, options.reach === 'house' ? '0.0.0.0' : undefined);
  return {
    address: `http://localhost:${(http.address() as AddressInfo).port}`,
    async close() {
      http.closeAllConnections();
      http.close();
      await Promise.all([page.close?.(), game.close()]);
      if (folder) rmSync(folder, { recursive: true, force: true });
    },
  };
}

async function pageOfCode(http: Server, live: boolean): Promise<Page> {
  const watch = live ? { ignored: (path: string) => !leadsToPages(path) } : null;
  const vite = await createVite({
    server: { middlewareMode: true, ws: { server: http }, watch },
    appType: 'spa',
    logLevel: live ? 'info' : 'warn',
  });
  return { answer: vite.middlewares, close: () => vite.close() };
}

const isWithin = (folder: string, path: string) => `${path}/`.startsWith(`${folder}/`);

/** Whether pages are made of this file, or it is a folder on the way to such files. */
function leadsToPages(path: string) {
  const asked = normalizePath(path);
  return pages
    .map((page) => normalizePath(resolve(page)))
    .some((page) => isWithin(page, asked) || isWithin(asked, page));
}
