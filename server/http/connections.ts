import type { IncomingMessage, RequestListener, Server, ServerResponse } from 'node:http';
import type { Socket } from 'node:net';
import type { Duplex } from 'node:stream';
import type { Account } from '../Accounts';
import { logFor } from '../log';
import { FILE_HANDLES } from '../settings';
import { LOOKS } from './visitors';

/** In bytes, for all visitors together: a whole class can send a minute of speech each, and a large school come at once. */
const MOST = 256 << 20;
/** The fastest line of a house brings no more than some MB meanwhile. */
const COUNT_MS = 100;
/** In bytes: the slowest phone brings or reads as much in a second. */
const STEP = 4 << 10;
/** Who watches a film takes a piece, and then nothing for ten seconds. */
const PAUSE_MS = 30_000;
/** In bytes: about what an open connection takes, and as much again each question with all that is done to answer it. */
const QUESTION = 8 << 10;
/** Where somebody plays, what is held counts for so much less, as long as it is no more than classes send at one moment. */
const [PLAYED, MOST_PLAYED] = [100, 32 << 20];
/**
 * So much less counts what others hold behind the same address, where strangers are and where somebody plays: one script may
 * open thousands of connections there.
 */
const [NEIGHBOURS, CLASSMATES] = [100, 2000];
/** Browsers and proxies send some thirty. Thousands of visitors can send so many at one moment. */
const MOST_HEADERS = 64;
/** Some browsers and proxies ask for so many things in a row, and then read the answers. */
const MOST_ASKED = 8;
/** Once all wait for so many answers, each has to read one before the next question: thousands ask for eight at one moment. */
const MANY_ASKED = 1000;
/**
 * So many may say nothing, where nobody plays: of more, the first ones go, or they would keep all file handles that systems
 * usually give. With fewer, those who are sent away and come back at once would fill the line of newcomers.
 */
export const MOST_SILENT = 4096;
/**
 * Without free file handles, no file could be read, and nobody come in. Should many more go at one moment, all others would
 * wait.
 */
const MOST_OPEN = Math.min(FILE_HANDLES / 2, 5000);
/** Who neither sends nor reads for so long has gone. */
const SILENT_MS = 10 * 60_000;
/** Proxies keep their connections for two minutes: what they send just as we end one would be lost. */
const KEPT_MS = 125_000;

/** The way to a visitor, and how many bytes the server holds for them. */
export class Connection {
  /** The answers that aren't there yet, in the order of their questions. */
  readonly awaited = new Set<ServerResponse>();
  /** The network address from which it comes, once something was asked, and the name that we have given to the browser. */
  house: unknown = this;
  device?: string;
  /** Who plays in this browser, or was here last and has studied. */
  player?: Account;
  /** There is such a player, or somebody plays behind the same address. */
  isPlayed = false;
  /** Nothing more is read: it ends with the answer that is on its way. */
  isLast = false;
  /** With what isn't answered yet, as a body on its way or a frame that waits, and answers that the visitor hasn't read. */
  held = QUESTION;
  private settled = 0;
  private moved = 0;
  private movedAt = performance.now();

  constructor(private readonly socket: Socket) {}

  /** How much the visitor has sent so far. */
  get came() {
    return this.socket.bytesRead;
  }

  /**
   * What the connection costs others: the more it holds, and the longer the visitor keeps it waiting. Whom we keep waiting
   * comes in all the sooner, or strangers who come faster than they are answered would push each other out, and nobody comes in.
   */
  get burden() {
    const [next] = this.awaited;
    const waitsForUs = next?.req.complete && !this.socket.writableLength;
    const stopped = performance.now() - this.movedAt;
    return waitsForUs
      ? this.held / (2 + stopped / 1000)
      : this.held * (1 + Math.max(stopped - PAUSE_MS, 0) / 1000);
  }

  /** All that had come by then is answered. */
  settle(came = this.came) {
    this.settled = came;
  }

  /** Notes what it holds by now, and whether the visitor goes on. */
  look() {
    const { bytesRead, bytesWritten, writableLength } = this.socket;
    this.held = bytesRead - this.settled + writableLength + QUESTION * (1 + this.awaited.size);
    const moved = bytesRead + bytesWritten - writableLength;
    if (moved - this.moved < STEP) return;
    this.moved = moved;
    this.movedAt = performance.now();
  }

  /** A whole request or frame has come. */
  speak() {
    silent.delete(this);
    this.movedAt = performance.now();
  }

  /** It says nothing yet, or nothing more. */
  rest() {
    if (this.isPlayed || this.socket.destroyed) return;
    silent.add(this);
    const [first] = silent;
    if (silent.size > MOST_SILENT) first.end();
  }

  end() {
    silent.delete(this);
    this.socket.destroy();
  }

  /** Nobody waits for these answers any more. Node would write an error for each: when thousands go at once, that takes long. */
  forsake() {
    for (const response of this.awaited) {
      response.req.destroy();
      this.answered(response);
    }
  }

  awaits(response: ServerResponse) {
    this.awaited.add(response);
    awaitedByAll++;
  }

  answered(response: ServerResponse) {
    if (this.awaited.delete(response)) awaitedByAll--;
  }
}

const connections = new Map<Socket, Connection>();
/** So many answers all visitors wait for. */
let awaitedByAll = 0;
/** Who says nothing, the first one first. */
const silent = new Set<Connection>();

/** Ends a line by which something came that can't be read. Were it only cut, a proxy would ask again for half a minute. */
export const refuse = (socket: Duplex, reason = '400 Bad Request') =>
  socket.end(`HTTP/1.1 ${reason}\r\nConnection: close\r\n\r\n`, () => socket.destroy());

/** Takes apart what comes on a connection. It hears by this number that the rest is no HTTP, and leaves it alone. */
interface Parser {
  onIncoming(request: IncomingMessage & { upgrade: boolean }, staysOpen: boolean): number;
}
const NO_HTTP = 2;

/**
 * Sends away who asks for thousands of things at once, or sends one in thousands of pieces: each would become an object here,
 * however soon it is refused. Browsers tell how long a body is, and send it in one.
 */
function guard(socket: Socket, connection: Connection) {
  const { parser } = socket as Socket & { parser: Parser };
  const { onIncoming } = parser;
  const leaveRest: Parser['onIncoming'] = (request) => {
    request.upgrade = false;
    return NO_HTTP;
  };
  parser.onIncoming = (request, staysOpen) => {
    const isTooMuch = connection.awaited.size >= (awaitedByAll < MANY_ASKED ? MOST_ASKED : 1);
    // Of more headers, the last are missing: it may be one of these by which a proxy tells who has come.
    const isCut = request.rawHeaders.length > 2 * MOST_HEADERS;
    // To look for one by its name takes as long as all else together.
    const isInPieces = !isTooMuch && !!request.headers['transfer-encoding'];
    if (!isCut && !isInPieces && !isTooMuch) return onIncoming(request, staysOpen);
    parser.onIncoming = leaveRest;
    if (isTooMuch) socket.destroy();
    else if (isCut) refuse(socket);
    else if (request.upgrade || !LOOKS.includes(request.method ?? '')) refuse(socket, '411 Length Required');
    else {
      // Some proxies tell of a body where there is none. It isn't read, and the line ends with the answer.
      connection.isLast = true;
      onIncoming(request, false);
    }
    return leaveRest(request, false);
  };
}

/** None once it has ended. */
export const connectionOf = ({ socket }: IncomingMessage) => connections.get(socket);

/** Has visitors answered. What fails on the way to them is heard, or it would end the server, and what it holds is bounded. */
export function receive(http: Server, answer: RequestListener) {
  http.on('connection', (socket) => {
    const connection = new Connection(socket);
    connections.set(socket, connection);
    guard(socket, connection);
    connection.rest();
    socket
      // Each thing that is asked for hears when the visitor goes.
      .setMaxListeners(socket.getMaxListeners() + MOST_ASKED)
      .on('error', () => {})
      .prependOnceListener('close', () => {
        connections.delete(socket);
        silent.delete(connection);
        connection.forsake();
      });
  });
  http.on('request', (request, response) => {
    const connection = connections.get(request.socket);
    if (!connection) return;
    connection.speak();
    connection.awaits(response);
    response.once('close', () => {
      connection.answered(response);
      // The next question may have brought a whole recording by now.
      if (connection.awaited.size) return;
      connection.settle();
      connection.rest();
    });
    // What waits behind an answer that isn't read, or not even made, would fill the memory.
    if (response.socket) answer(request, response);
    else response.once('socket', () => answer(request, response));
  });
  // Thousands can go at once in the middle of what they ask: to write each of them what is wrong takes long.
  http.on('clientError', ({ code }: NodeJS.ErrnoException, socket) => {
    if (connections.get(socket as Socket)?.isLast) return;
    const hasGone = !socket.writable || !code?.startsWith('HPE_') || code === 'HPE_INVALID_EOF_STATE';
    if (hasGone) socket.destroy();
    else refuse(socket);
  });
  // Node would answer by itself who names no host or expects what there isn't, also thousands in a row.
  Object.assign(http, { requireHostHeader: false });
  http.on('checkExpectation', (request, response) => http.emit('request', request, response));
  // Without free file handles, whoever comes is turned away until there are some.
  http.on('error', ({ message }) => logFor('', `A visitor was turned away: ${message}`));
  http.maxHeadersCount = MOST_HEADERS;
  http.timeout = SILENT_MS;
  // Newcomers wait for each other: who plays keeps the connections that they have.
  http.keepAliveTimeout = KEPT_MS;
  const counting = setInterval(makeRoom, COUNT_MS).unref();
  http.once('close', () => clearInterval(counting));
}

/**
 * Strangers could fill the memory with what they send, and take all file handles: when there is too much or too many, the
 * worst go.
 */
function makeRoom() {
  const all = [...connections.values()];
  for (const connection of all) connection.look();
  let held = all.reduce((sum, connection) => sum + connection.held, 0);
  let open = all.length;
  const isRoom = () => held <= MOST && open <= MOST_OPEN;
  if (isRoom()) return;

  // All strangers of a house count together, and a player wherever they come from.
  const groups = new Map<unknown, number>();
  for (const { player, house, held } of all)
    groups.set(player ?? house, (groups.get(player ?? house) ?? 0) + held);
  const burdenOf = ({ burden, held, house, player, isPlayed }: Connection) => {
    const near = groups.get(player ?? house) ?? 0;
    const isClass = isPlayed && (near <= MOST_PLAYED || held < 2 * QUESTION);
    return isClass ? burden / PLAYED + near / CLASSMATES : burden + near / NEIGHBOURS;
  };
  const worst = all
    .map((connection) => ({ connection, burden: burdenOf(connection) }))
    .sort((one, other) => other.burden - one.burden);
  for (const { connection } of worst) {
    if (isRoom()) return;
    held -= connection.held;
    open--;
    connection.end();
  }
}
