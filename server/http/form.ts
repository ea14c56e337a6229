import type { IncomingMessage } from 'node:http';
import { HttpRefusal, readBody } from './exchange';

/** More than any form here has. */
const MOST_PARTS = 20;
/** In bytes: what a part says about itself. */
const LONGEST_HEAD = 1000;

const BOUNDARY = /^multipart\/form-data;.*?boundary="?([^";]{1,70})/i;
const NAME = /[ ;]name="([^"]+)"/i;
const BREAK = '\r\n';

/** The contents of the parts, by their names. */
export type Form = Map<string, Buffer>;

/**
 * Reads what a page uploads. Strangers can send a form, too, and the game stands still while one is taken apart: so that
 * takes next to no time, whatever they send, and any other kind of form isn't read at all.
 */
export async function readForm(request: IncomingMessage, limit: number) {
  const [, boundary] = BOUNDARY.exec(request.headers['content-type'] ?? '') ?? [];
  const parts = boundary && partsOf(await readBody(request, limit), `--${boundary}`);
  if (!parts) throw new HttpRefusal(400, 'The upload must be a form');
  return parts;
}

/** Gives nothing when there are too many, or the last has no end. */
function partsOf(body: Buffer, line: string) {
  const parts: Form = new Map();
  let start = line.length;
  for (let count = 0; count < MOST_PARTS; count++) {
    const end = body.indexOf(BREAK + line, start, 'latin1');
    if (end < 0) return;
    const part = body.subarray(start, end);
    const head = part.subarray(0, LONGEST_HEAD).indexOf(BREAK + BREAK);
    const [, name] = NAME.exec(part.toString('latin1', 0, Math.max(head, 0))) ?? [];
    if (!name) return;
    parts.set(name, part.subarray(head + 2 * BREAK.length));
    start = end + BREAK.length + line.length;
    if (body.toString('latin1', start, start + 2) === '--') return parts;
  }
}
