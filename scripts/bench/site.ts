import { existsSync, readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { build } from 'vite';
import { pathOf } from '../../server/http/routes';
import { createGameServer } from '../../server/main';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.webp': 'image/webp',
  '.wav': 'audio/wav',
  '.ttf': 'font/ttf',
};
const PACKED = /\.(webp|wav|mp3|ttf|mp4)$/;
const SITE = 'dist';

/** The built game beside its server, compressed as a host on the net would do it. */
export async function serveBuilt() {
  await build({ logLevel: 'error', build: { outDir: SITE, emptyOutDir: true } });
  const game = await createGameServer();
  const files = new Map<string, Buffer>();
  const read = (path: string) => {
    const file = join(SITE, path);
    if (!files.has(path) && existsSync(file))
      files.set(path, PACKED.test(path) ? readFileSync(file) : gzipSync(readFileSync(file)));
    return files.get(path);
  };
  const http = createServer((request, response) => {
    if (game.handle(request, response)) return;
    const path = pathOf(request) === '/' ? '/index.html' : pathOf(request);
    const content = path.includes('..') ? undefined : read(path);
    if (!content) return response.writeHead(404).end();
    response.writeHead(200, {
      'Content-Type': TYPES[extname(path)] ?? 'application/json',
      'Content-Length': content.length,
      ...(!PACKED.test(path) && { 'Content-Encoding': 'gzip' }),
    });
    response.end(content);
  });
  http.on('upgrade', (request, socket, head) => game.upgrade(request, socket, head));
  await new Promise<void>((ready) => http.listen(0, '127.0.0.1', ready));
  return {
    address: `http://localhost:${(http.address() as AddressInfo).port}`,
    async close() {
      http.close();
      http.closeAllConnections();
      await game.close();
    },
  };
}
