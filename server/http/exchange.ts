import type { IncomingMessage, ServerResponse } from 'node:http';
import { Readable } from 'node:stream';
import { GIVEN_UP, type Need } from '../../content/pack/soonestFirst';
import { readPlain } from '../plainJson';
import { PlayersFirst } from '../turns/PlayersFirst';

/** A request that can't be served, with the status that says why. */
export class HttpRefusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

/** In bytes: a report may come with the answer that it is about, and the largest table of words has 76 kB. */
const LONGEST_JSON = 128 << 10;
/** More than the worst line takes for the longest recording. Pieces of a byte take a thousand times as long to read. */
const MOST_PIECES = 10_000;

/** In bytes: as much as comes at once on a fast line. */
const PIECE = 64 << 10;

/** What is posted can take some ms to answer, as the first login of a player since the start. */
const answering = new PlayersFirst();
/** For each piece of what is large. */
const copying = new PlayersFirst();

/** The whole body; a longer one is refused before it fills the memory. */
export async function readBody(request: IncomingMessage, limit: number) {
  const parts: Buffer[] = [];
  let [length, pieces, copied] = [0, 0, 0];
  for await (let piece of request as AsyncIterable<Buffer>) {
    length += piece.length;
    if (length > limit || ++pieces > MOST_PIECES) throw new HttpRefusal(413, 'The request is too long');
    // Of a thousand recordings that come at once, little is read at one moment.
    if (length - copied > PIECE) {
      copied = length;
      await copying.next(request);
    }
    // Kept one by one, pieces of a byte would take a hundred times as much.
    while (parts.length && parts[parts.length - 1].length < Math.min(2 * piece.length, PIECE))
      piece = Buffer.concat([parts.pop() as Buffer, piece]);
    parts.push(piece);
  }
  await answering.next(request);
  return Buffer.concat(parts);
}

/** The game posts JSON text whatever its content type says. */
export async function readJson(
  request: IncomingMessage,
  limit = LONGEST_JSON,
): Promise<Record<string, unknown>> {
  const text = (await readBody(request, limit)).toString('utf8');
  try {
    const value = readPlain(text);
    if (typeof value === 'object' && value && !Array.isArray(value)) return value as Record<string, unknown>;
  } catch {
    // The refusal below tells of it.
  }
  throw new HttpRefusal(400, 'The request must be a JSON record');
}

/**
 * Has `work` done for a visitor, who needs it as long as they are there. Who leaves lets go of what they sent, though others may
 * wait for the same.
 */
export const whileThere = <Made>(
  response: ServerResponse,
  place: number,
  work: (need: Need) => Promise<Made>,
) =>
  new Promise<Made>((done, fail) => {
    const need: Need = { place };
    const leave = () => {
      need.isAbsent = true;
      fail(GIVEN_UP);
    };
    if (response.destroyed) leave();
    response.once('close', leave);
    work(need).then(done, fail);
  });

/** Answers, readable for pages of every address. Browsers show them none for which a cookie went along. */
export function send(response: ServerResponse, status: number, type: string, content: string | Uint8Array) {
  response.writeHead(status, {
    'Content-Type': type,
    'Content-Length': Buffer.byteLength(content),
    'Access-Control-Allow-Origin': '*',
    'X-Content-Type-Options': 'nosniff',
  });
  response.end(response.req.method === 'HEAD' ? undefined : content);
}

/** Pieces of a file that many load at once. However fast they read, others are answered in between. */
export async function* takingTurns(
  response: ServerResponse,
  pieces: AsyncIterable<Uint8Array> | Iterable<Uint8Array>,
) {
  for await (const piece of pieces) {
    await copying.next(response.req);
    yield piece;
  }
}

function* piecesOf(content: Uint8Array) {
  for (let at = 0; at < content.length; at += PIECE) yield content.subarray(at, at + PIECE);
}

/** Ends an answer with a file: for each visitor only the piece is held that is on its way. */
export const endWith = (response: ServerResponse, content: Uint8Array) =>
  Readable.from(takingTurns(response, piecesOf(content))).pipe(response);

/** For answers that thousands may get at one moment, such as that they have to wait. */
export async function sendJsonInTurn(response: ServerResponse, value: unknown) {
  await answering.next(response.req);
  sendJson(response, value);
}

export const sendJson = (response: ServerResponse, value: unknown) =>
  send(response, 200, 'application/json; charset=utf-8', JSON.stringify(value));
