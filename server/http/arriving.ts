import type { IncomingMessage } from 'node:http';
import { placeOf } from './visitors';

/** In bytes: a whole class can send a minute of speech each. */
const MOST = 128 << 20;
/** What a request takes that brings next to nothing. */
const LEAST = 64 << 10;

interface Body {
  request: IncomingMessage;
  place: string;
  size: number;
}

/** Bodies on their way, the oldest first. */
const arriving = new Set<Body>();
/** What arrives from each place. */
const sizes = new Map<string, number>();

/**
 * Counts a body while it is read. Only its content tells whose it is, so strangers could fill the memory: when there is
 * too much, the place that sends most gives way. Its oldest goes, as a body is there in a moment, and one that isn't may
 * never end.
 */
export async function whileArriving<T>(request: IncomingMessage, longest: number, read: () => Promise<T>) {
  const told = Number(request.headers['content-length'] ?? longest);
  const body = { request, place: placeOf(request), size: Math.max(Math.min(told, longest), LEAST) };
  arriving.add(body);
  sizes.set(body.place, (sizes.get(body.place) ?? 0) + body.size);
  while (sum(sizes.values()) > MOST) endOldest();
  try {
    return await read();
  } finally {
    leave(body);
  }
}

function endOldest() {
  const [[greediest]] = [...sizes].sort(([, one], [, other]) => other - one);
  for (const body of arriving)
    if (body.place === greediest) {
      leave(body);
      return body.request.destroy();
    }
}

function leave(body: Body) {
  if (!arriving.delete(body)) return;
  const rest = (sizes.get(body.place) ?? 0) - body.size;
  if (rest) sizes.set(body.place, rest);
  else sizes.delete(body.place);
}

const sum = (numbers: Iterable<number>) => [...numbers].reduce((all, each) => all + each, 0);
