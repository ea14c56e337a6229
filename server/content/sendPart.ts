import type { ServerResponse } from 'node:http';
import { pipeline } from 'node:stream/promises';
import { takingTurns } from '../http/exchange';

/** Sends a film, or the part of it that the browser asks for, as fast as it is taken. */
export async function sendPart(response: ServerResponse, film: Blob) {
  const { headers, method } = response.req;
  const range = partOf(headers.range, film.size);
  const [first, last] = range ?? [0, film.size - 1];
  const isThere = first <= last;
  response.writeHead(range ? (isThere ? 206 : 416) : 200, {
    'Content-Type': 'video/mp4',
    'Accept-Ranges': 'bytes',
    'Access-Control-Allow-Origin': '*',
    'X-Content-Type-Options': 'nosniff',
    'Content-Length': isThere ? last + 1 - first : 0,
    ...(range && { 'Content-Range': `bytes ${isThere ? `${first}-${last}` : '*'}/${film.size}` }),
  });
  if (method === 'HEAD' || !isThere) response.end();
  else await pipeline(film.slice(first, last + 1).stream(), (film) => takingTurns(response, film), response);
}

/** "bytes=100-199", "bytes=100-" or, for the end of the file, "bytes=-100". Without a range it is the whole file. */
function partOf(range: string | undefined, length: number) {
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(range ?? '') ?? [];
  if (!from && !to) return;
  const last = from && to ? Math.min(Number(to), length - 1) : length - 1;
  return [from ? Number(from) : Math.max(length - Number(to), 0), last];
}
