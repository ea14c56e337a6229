import type { RawData } from 'ws';

const LONGEST = 1 << 20;
/** Told back even when the rest can't be read, so that whoever asked hears of it. */
const PATH = /"Path"\s*:\s*"([\w.]+)"/;

/** What a client asks in a frame, or what is wrong with the frame. */
interface Received {
  Path: string;
  request?: { Path: string } & Record<string, unknown>;
  fault?: string;
}

/** Frames that are no text come without data. */
export function readRequest(data: RawData | undefined): Received {
  const text = data?.toString() ?? '';
  const refused = (fault: string) => ({ Path: PATH.exec(text.slice(0, 1000))?.[1] ?? '', fault });
  if (!data) return refused('A frame must be text');
  if (text.length > LONGEST) return refused('A frame may hold 1 MB');
  try {
    const request = JSON.parse(text);
    if (typeof request?.Path === 'string') return { Path: request.Path, request };
  } catch {
    // Said below.
  }
  return refused('A frame must be a JSON record with a Path');
}
