import type { IncomingMessage, RequestListener, Server } from 'node:http';
import type { Socket } from 'node:net';
import { logLines } from '../Allowance';
import { placeOf } from './visitors';

/** In bytes, for all visitors together: a whole class can send a minute of speech each. */
const MOST = 128 << 20;
/** What the connection itself takes. */
const LEAST = 8 << 10;
/** The fastest line of a house brings no more than some MB meanwhile. */
const COUNT_MS = 100;
/** Bytes a second. The slowest phone moves more, but its line may break for some seconds. */
const SLOWEST = 4 << 10;
const BREAK_MS = 3000;
/** Who neither sends nor reads for so long has gone. */
const SILENT_MS = 10 * 60_000;

/** The way to a visitor, and how many bytes the server holds for them. */
export class Connection {
  /** Where the visitor comes from. */
  place = '';
  /** Whether something was asked and isn't answered yet. */
  isAsking = false;
  private settled = 0;
  private movedBefore = 0;
  private since = performance.now();

  constructor(private readonly socket: Socket) {}

  /** How much the visitor has sent so far. */
  get came() {
    return this.socket.bytesRead;
  }

  /** What isn't answered yet, as a body on its way or a frame that waits, and answers that the visitor hasn't read. */
  get held() {
    return this.came - this.settled + this.socket.writableLength + LEAST;
  }

  get isStuck() {
    const seconds = (performance.now() - this.since - BREAK_MS) / 1000;
    return this.held > 2 * LEAST && this.moved - this.movedBefore < SLOWEST * seconds;
  }

  private get moved() {
    return this.came + this.socket.bytesWritten - this.socket.writableLength;
  }

  /** All that had come by then is answered. */
  settle(came = this.came) {
    this.isAsking = false;
    this.settled = came;
    this.movedBefore = this.moved;
    this.since = performance.now();
  }

  end() {
    this.socket.destroy();
  }
}

const connections = new Map<Socket, Connection>();

export const connectionOf = ({ socket }: IncomingMessage) => connections.get(socket) as Connection;

/** Has visitors answered. What fails on the way to them is heard, or it would end the server, and what it holds is bounded. */
export function receive(http: Server, answer: RequestListener) {
  http.on('connection', (socket) => {
    connections.set(socket, new Connection(socket));
    socket.on('error', () => {}).once('close', () => connections.delete(socket));
  });
  const note = (request: IncomingMessage) =>
    Object.assign(connectionOf(request), { place: placeOf(request) });
  http.on('upgrade', note);
  http.on('request', (request, response) => {
    const connection = note(request);
    // No browser asks on before it has its answer: a thousand fit into one packet, and their answers would wait to be read.
    if (connection.isAsking) return connection.end();
    connection.isAsking = true;
    response.once('close', () => connection.settle());
    answer(request, response);
  });
  // Without free file handles, whoever comes is turned away until there are some.
  http.on('error', ({ message }) => {
    if (logLines.take('')) console.warn(`A visitor was turned away: ${message}`);
  });
  http.timeout = SILENT_MS;
  const counting = setInterval(makeRoom, COUNT_MS).unref();
  http.once('close', () => clearInterval(counting));
}

/**
 * Only what an upload holds tells whose it is, so strangers could fill the memory. When there is too much, those give way
 * that are stuck, or else all: first who takes most room, at a place that takes most.
 */
function makeRoom() {
  const all = [...connections.values()];
  let size = all.reduce((sum, { held }) => sum + held, 0);
  if (size <= MOST) return;
  const places = new Map<string, number>();
  for (const { place, held } of all) places.set(place, (places.get(place) ?? 0) + held);
  const weight = ({ place, held }: Connection) => held * (places.get(place) ?? 0);
  const inOrder = all.sort((one, other) => weight(other) - weight(one));
  const stuck = inOrder.filter(({ isStuck }) => isStuck);
  for (const connection of new Set([...stuck, ...inOrder])) {
    if (size <= MOST) return;
    size -= connection.held;
    connection.end();
  }
}
