import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Socket } from 'node:net';
import type { Account } from '../Accounts';

/** In bytes: the slowest phone brings or reads as much in a second. */
const STEP = 4 << 10;
/** Who watches a film takes a piece, and then nothing for ten seconds. */
const PAUSE_MS = 30_000;
/** In bytes: about what an open connection takes, and as much again each question with all that is done to answer it. */
export const QUESTION = 8 << 10;
/** Some browsers and proxies ask for so many things in a row, and then read the answers. */
export const MOST_ASKED = 8;
/** Once all wait for so many answers, each has to read one before the next question: thousands ask for eight at one moment. */
const MANY_ASKED = 1000;
/**
 * So many may say nothing, where nobody plays: of more, the first ones go, or they would keep all file handles that systems
 * usually give. With fewer, those who are sent away and come back at once would fill the line of newcomers.
 */
export const MOST_SILENT = 4096;

/** So many answers all visitors wait for. */
let awaitedByAll = 0;
/** Who says nothing, the first one first. */
const silent = new Set<Connection>();

/** The way to a visitor, and how many bytes the server holds for them. */
export class Connection {
  /** The answers that aren't there yet, in the order of their questions. */
  readonly awaited = new Set<ServerResponse>();
  /** The network address from which it comes, once something was asked, and the name that we have given to the browser. */
  house: string | Connection = this;
  device?: string;
  /** Who plays in this browser, or was here last and has studied. */
  player?: Account;
  /** For so many minutes they have studied altogether who play behind the same address. */
  played = 0;
  /** Nothing more is read: it ends with the answer that is on its way. */
  isLast = false;
  /** With what isn't answered yet, as a body on its way or a frame that waits, and answers that the visitor hasn't read. */
  held = QUESTION;
  private settled = 0;
  private moved = 0;
  private movedAt = performance.now();

  constructor(private readonly socket: Socket) {}

  /** Who asks: nobody has more turns by many connections than by one. */
  get asker(): object | string {
    return this.player ?? this.device ?? this;
  }

  get isNearPlayers() {
    return !!this.player || this.played > 0;
  }

  /** Another question would be one too many before an answer. */
  get hasAskedEnough() {
    return this.awaited.size >= (awaitedByAll < MANY_ASKED ? MOST_ASKED : 1);
  }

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
    if (this.isNearPlayers || this.socket.destroyed) return;
    silent.add(this);
    const [first] = silent;
    if (silent.size > MOST_SILENT) first.end();
  }

  end() {
    silent.delete(this);
    this.socket.destroy();
  }

  /** The visitor has gone. Node would write an error for each answer: when thousands go at once, that takes long. */
  forsake() {
    silent.delete(this);
    for (const response of this.awaited) {
      response.req.destroy();
      this.answered(response);
    }
  }

  /** A question has come, and this will be the answer. */
  awaits(response: ServerResponse) {
    this.speak();
    this.awaited.add(response);
    awaitedByAll++;
    response.once('close', () => {
      this.answered(response);
      // The next question may have brought a whole recording by now.
      if (this.awaited.size) return;
      this.settle();
      this.rest();
    });
  }

  private answered(response: ServerResponse) {
    if (this.awaited.delete(response)) awaitedByAll--;
  }
}

export const connections = new Map<Socket, Connection>();

/** None once it has ended. */
export const connectionOf = ({ socket }: IncomingMessage) => connections.get(socket);
