import type { ServerResponse } from 'node:http';
import { pipeline } from 'node:stream/promises';
import { takingTurns } from '../http/exchange';

/** Sends a file, or the part of it that the browser asks for, as fast as it is taken: only the piece on its way is held. */
export async function sendPart(response: ServerResponse, type: string, file: Blob) {
  const { headers, method } = response.req;
  const range = partOf(headers.range, file.size);
  const [first, last] = range ?? [0, file.size - 1];
  const isThere = first <= last;
  response.writeHead(range ? (isThere ? 206 : 416) : 200, {
    'Content-Type': type,
    'Accept-Ranges': 'bytes',
    'Access-Control-Allow-Origin': '*',
    'X-Content-Type-Options': 'nosniff',
    'Content-Length': isThere ? last + 1 - first : 0,
    ...(range && { 'Content-Range': `bytes ${isThere ? `${first}-${last}` : '*'}/${file.size}` }),
  });
  if (method === 'HEAD' || !isThere) response.end();
  else await pipeline(file.slice(first, last + 1).stream(), (part) => takingTurns(response, part), response);
}

/** "bytes=100-199", "bytes=100-" or, for the end of the file, "bytes=-100". Without a range it is the whole file. */
function partOf(range: string | undefined, length: number) {
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(range ?? '') ?? [];
  if (!from && !to) return;
  const last = from && to ? Math.min(Number(to), length - 1) : length - 1;
  return [from ? Number(from) : Math.max(length - Number(to), 0), last];
}
