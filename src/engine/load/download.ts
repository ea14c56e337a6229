import { wallClock } from '../time/clock';

/** Before each further try of a download that broke off. */
const WAITS = [1_000, 3_000, 9_000];
const SILENCE = 10_000;

/**
 * Downloads on their way. The browser lets many of them wait for their turn, so the silence of a single one means
 * nothing; when no download gets a byte any more, the line is dead.
 */
const running = new Set<AbortController>();

const heard = () => wallClock.after(SILENCE, endAll, running);

function endAll() {
  for (const download of running) download.abort();
}

/**
 * The content of an address, nothing when its server doesn't have it. A download that breaks off or gets stuck is tried
 * again, and fails only when no try came through. `sized` hears the length as soon as it is known.
 */
export async function download(address: string, cache: RequestCache, sized: (bytes: number) => void) {
  for (const wait of WAITS) {
    try {
      return await tryOnce(address, cache, sized);
    } catch {
      do await passed(wait);
      while (isOffline());
    }
  }
  return tryOnce(address, cache, sized);
}

const passed = (ms: number) => new Promise<void>((over) => wallClock.after(ms, over, {}));

/** Browsers know when a device has no line at all: tries would be wasted. */
const isOffline = () => globalThis.navigator?.onLine === false;

/** A download without a second try, for content that is of no use when it comes late. */
export async function tryOnce(
  address: string,
  cache: RequestCache = 'default',
  sized?: (bytes: number) => void,
) {
  const attempt = new AbortController();
  running.add(attempt);
  heard();
  try {
    const response = await fetch(address, { cache, signal: attempt.signal });
    if (response.status >= 500) throw new Error(`HTTP ${response.status}`);
    if (!response.ok) return undefined;
    sized?.(Number(response.headers.get('Content-Length')) || 0);
    return await contentOf(response);
  } finally {
    running.delete(attempt);
  }
}

async function contentOf({ body }: Response) {
  const parts: Uint8Array[] = [];
  const reader = body?.getReader();
  for (let part = await reader?.read(); part?.value; part = await reader?.read()) {
    heard();
    parts.push(part.value);
  }
  return joined(parts);
}

/** By hand: a phone is much slower to copy them through a `Blob`. */
function joined(parts: Uint8Array[]) {
  if (parts.length === 1) return parts[0];
  const whole = new Uint8Array(parts.reduce((length, part) => length + part.length, 0));
  let end = 0;
  for (const part of parts) {
    whole.set(part, end);
    end += part.length;
  }
  return whole;
}
