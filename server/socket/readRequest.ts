import { readPlain } from '../plainJson';

const KB = 1 << 10;
/** A sentence as a phone app has recorded it: ten seconds, written as text. */
export const LONGEST = 512 * KB;
/** A thousand recordings can wait to be judged: as text, or with much else beside them, they would fill the memory. */
const MOST_BESIDE = 4 * KB;
/** Before the login there is only a token to send. */
const FIRST = 4 * KB;
/** The path is told back even when the rest can't be read, so that the client hears of it. */
const PATH = /"Path"\s*:\s*"([\w.]+)"/;

/** What a client asks in a frame, or what is wrong with the frame. */
interface Received {
  Path: string;
  request?: { Path: string } & Record<string, unknown>;
  fault?: string;
}

/** Frames that are no text come without data. */
export function readRequest(data: Buffer | undefined, isKnown: boolean): Received {
  const head = data?.toString('utf8', 0, 1000) ?? '';
  const refused = (fault: string) => ({ Path: PATH.exec(head)?.[1] ?? '', fault });
  if (!data) return refused('A frame must be text');
  const longest = isKnown ? LONGEST : FIRST;
  if (data.length > longest) return refused(`A frame may hold ${longest / KB} KB`);
  try {
    const request = readPlain(data.toString()) as Received['request'];
    if (typeof request?.AudioData === 'string' && request.AudioData) {
      const { AudioData, ...others } = request;
      if (JSON.stringify(others).length > MOST_BESIDE)
        return refused(`Beside a recording, a frame may hold ${MOST_BESIDE / KB} KB`);
      request.AudioData = Buffer.from(AudioData as string, 'base64');
    }
    if (typeof request?.Path === 'string') return { Path: request.Path, request };
  } catch {
    // The refusal below tells of it.
  }
  return refused('A frame must be a JSON record with a Path');
}
