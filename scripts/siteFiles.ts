import { existsSync, readFileSync } from 'node:fs';
import type { RequestListener } from 'node:http';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { pathOf } from '../server/http/routes';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.webp': 'image/webp',
  '.wav': 'audio/wav',
  '.ttf': 'font/ttf',
};
const PACKED = /\.(webp|wav|mp3|ttf|mp4)$/;

/** Serves a built page with the packed content, compressed as a host on the net would do it. */
export function siteFiles(site: string): RequestListener {
  const files = new Map<string, Buffer>();
  const read = (path: string) => {
    const file = [site, 'public'].map((folder) => join(folder, path)).find(existsSync);
    if (!files.has(path) && file)
      files.set(path, PACKED.test(path) ? readFileSync(file) : gzipSync(readFileSync(file)));
    return files.get(path);
  };
  return (request, response) => {
    const path = pathOf(request) === '/' ? '/index.html' : pathOf(request);
    const content = path.includes('..') ? undefined : read(path);
    if (!content) return response.writeHead(404).end();
    response.writeHead(200, {
      'Content-Type': TYPES[extname(path)] ?? 'application/json',
      'Content-Length': content.length,
      ...(!PACKED.test(path) && { 'Content-Encoding': 'gzip' }),
    });
    response.end(content);
  };
}
