import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';

/** One short film stands in for all that courses, lessons, dialogs and books ask for. */
const film = readFile(new URL('../../content/video/clip.mp4', import.meta.url));
film.catch(() => {});

/** Where films lie; every name there is one. */
export const FILMS = /^\/(?:assets\/(?:videos|phonics)|common\/mp4)\/.+\.mp4$/;

/** Players ask for parts of a film, so that it starts at once and can be wound. */
export async function sendFilm(request: IncomingMessage, response: ServerResponse) {
  const content = await film;
  const headers = {
    'Content-Type': 'video/mp4',
    'Accept-Ranges': 'bytes',
    'Access-Control-Allow-Origin': '*',
    'X-Content-Type-Options': 'nosniff',
  };
  const end = (status: number, part: Uint8Array, more = {}) => {
    response.writeHead(status, { ...headers, 'Content-Length': part.length, ...more });
    response.end(request.method === 'HEAD' ? undefined : part);
  };
  const range = partOf(request.headers.range, content.length);
  if (!range) return end(200, content);
  const [first, last] = range;
  if (first > last) return end(416, Buffer.alloc(0), { 'Content-Range': `bytes */${content.length}` });
  end(206, content.subarray(first, last + 1), {
    'Content-Range': `bytes ${first}-${last}/${content.length}`,
  });
}

/** "bytes=100-199", "bytes=100-" or, for the end of the file, "bytes=-100". Others ask for the whole. */
function partOf(range: string | undefined, length: number) {
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(range ?? '') ?? [];
  if (!from && !to) return;
  const last = from && to ? Math.min(Number(to), length - 1) : length - 1;
  return [from ? Number(from) : Math.max(length - Number(to), 0), last];
}
