import { existsSync, readFileSync, statSync } from 'node:fs';
import type { RequestListener, ServerResponse } from 'node:http';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { logFor } from '../log';
import { endWith } from './exchange';
import { pathOf } from './routes';
import { houseOf } from './visitors';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.txt': 'text/plain; charset=utf-8',
  '.webmanifest': 'application/manifest+json',
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.wav': 'audio/wav',
  '.mp3': 'audio/mpeg',
  '.ttf': 'font/ttf',
};
export const typeOf = (path: string) => TYPES[extname(path)] ?? 'application/json';
const PACKED = /\.(png|webp|wav|mp3|ttf|mp4)$/;
/** Their names change with their content, so browsers ask for them once. */
const LASTING = /^\/code\/|\.[\da-f]{8}\.\w+$/;

/** Leads out of the site, or is hidden in it. */
const HIDDEN = /(^|[/\\])\./;

const isFile = (path: string) => existsSync(path) && statSync(path).isFile();

/** As files are kept here: those that can be are compressed once. */
export const contentOf = (file: string) =>
  PACKED.test(file) ? readFileSync(file) : gzipSync(readFileSync(file));

export function sendFile(response: ServerResponse, path: string, content: Buffer) {
  response.writeHead(200, {
    'Content-Type': typeOf(path),
    'Content-Length': content.length,
    'Cache-Control': LASTING.test(path) ? 'public, max-age=31536000, immutable' : 'private, no-cache',
    ...(!PACKED.test(path) && { 'Content-Encoding': 'gzip' }),
  });
  endWith(response, content);
}

/**
 * Serves a built page; each file comes from the first folder that has it. A page that is built anew is there at once,
 * or players would get the old one without its code.
 */
export function siteFiles(...folders: string[]): RequestListener {
  const files = new Map<string, { builtAt: number; content: Buffer }>();
  const read = (path: string) => {
    const file = folders.map((folder) => join(folder, path)).find(isFile);
    if (!file) return;
    const builtAt = statSync(file).mtimeMs;
    const known = files.get(file);
    if (known?.builtAt === builtAt) return known.content;
    const content = contentOf(file);
    files.set(file, { builtAt, content });
    return content;
  };
  /** A new build takes the old files away, also between two looks at one of them. */
  const readIfThere = (path: string, place: string) => {
    try {
      return read(path);
    } catch (error) {
      logFor(place, `${path} can't be read: ${(error as Error).message}`);
    }
  };
  return (request, response) => {
    const path = pathOf(request) === '/' ? '/index.html' : pathOf(request);
    const content = HIDDEN.test(path) ? undefined : readIfThere(path, houseOf(request));
    if (!content) return response.writeHead(404).end();
    sendFile(response, path, content);
  };
}
