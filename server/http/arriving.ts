import type { IncomingMessage } from 'node:http';
import { placeOf } from './visitors';

/** In bytes: a whole class can send a minute of speech each. */
const MOST = 128 << 20;
/** What a request takes that brings next to nothing. */
const LEAST = 64 << 10;
/** Bytes a second. The slowest phone brings more, but its line may break for some seconds. */
const SLOWEST = 4 << 10;
const BREAK_MS = 3000;

interface Body {
  request: IncomingMessage;
  place: string;
  size: number;
  since: number;
  /** What the connection had brought before. */
  before: number;
}

/** Bodies on their way, the oldest first. */
const arriving = new Set<Body>();

/**
 * Counts a body while it is read. Only its content tells whose it is, so strangers could fill the memory: when there is
 * too much, those give way that hardly come, and of them, or else of all, the place that sends most. Its oldest goes, as a
 * body is there in a moment, and one that isn't may never end.
 */
export async function whileArriving<T>(request: IncomingMessage, longest: number, read: () => Promise<T>) {
  const told = Number(request.headers['content-length'] ?? longest);
  const body = {
    request,
    place: placeOf(request),
    size: Math.max(Math.min(told, longest), LEAST),
    since: performance.now(),
    before: request.socket.bytesRead,
  };
  arriving.add(body);
  while (sizeOf(arriving) > MOST) endOldest();
  try {
    return await read();
  } finally {
    arriving.delete(body);
  }
}

const sizeOf = (bodies: Iterable<Body>) => [...bodies].reduce((sum, { size }) => sum + size, 0);

function hardlyComes({ request, since, before }: Body) {
  const seconds = (performance.now() - since - BREAK_MS) / 1000;
  return request.socket.bytesRead - before < SLOWEST * seconds;
}

function endOldest() {
  const slow = [...arriving].filter(hardlyComes);
  const giving = slow.length ? slow : [...arriving];
  const sizes = new Map<string, number>();
  for (const { place, size } of giving) sizes.set(place, (sizes.get(place) ?? 0) + size);
  const [[greediest]] = [...sizes].sort(([, one], [, other]) => other - one);
  const oldest = giving.find(({ place }) => place === greediest) as Body;
  arriving.delete(oldest);
  oldest.request.destroy();
}
