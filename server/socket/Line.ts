import type { WebSocket } from 'ws';
import type { RequestPath } from '../../src/net/protocol';

/** These count without a word. Whatever pays or costs is known by what it tells beside its reply. */
const SILENT: RequestPath[] = [
  'Account.Role',
  'Game.Submit',
  'Memo.Submit',
  'WordGame.ResultUp',
  'WordGame.SoundScoreCommit',
  'WordGame.Submit',
];
/** Comes out differently when the player speaks again. An answer to a word is sent again as it was. */
const MEASURED = ['Score', 'AudioData'];

type Request = { Path: string } & Record<string, unknown>;

const isAgain = (one: Request, other: Request) =>
  Object.keys({ ...one, ...other }).every((name) => MEASURED.includes(name) || one[name] === other[name]);

interface Reply {
  request: Request;
  /** With what was told on the way: money, experience, the result of a level. */
  frames: string[];
}

/**
 * The way to one client. A reply can get lost with its connection after its request was carried out: a player who
 * comes back and asks again is told the same again, and nothing happens twice.
 */
export class Line {
  /** What was sent since the request that is being carried out. */
  private told?: string[];
  /** The client has not confirmed these yet. */
  private onTheWay: Reply[] = [];
  /** How many of them were sent before the ping that is out. */
  private pinged = 0;
  /** These were on the way when the connection before this one ended. */
  private lost: Reply[] = [];

  constructor(private readonly socket: WebSocket) {
    socket.on('pong', () => {
      this.onTheWay.splice(0, this.pinged);
      this.pinged = 0;
      this.ping();
    });
  }

  send(Path: string, payload: object) {
    this.sendFrame(JSON.stringify({ Path, ...payload }));
  }

  close() {
    this.socket.close();
  }

  /** Takes the place of a connection that the player has lost. */
  replace({ lost, onTheWay }: Line) {
    this.lost = [...lost, ...onTheWay];
  }

  /** Has a request carried out, unless it was before. */
  async answer(request: Request, carryOut: () => Promise<void>) {
    const before = this.lost.find((reply) => isAgain(reply.request, request));
    this.told = [];
    if (before) before.frames.forEach(this.sendFrame, this);
    else await carryOut();
    const frames = this.told;
    this.told = undefined;
    if (frames.length === 1 && !SILENT.includes(request.Path as RequestPath)) return;
    // Once the player has done something else, the same request means a new one.
    this.lost = before ? this.lost.filter((reply) => reply !== before) : [];
    this.onTheWay.push({ request, frames });
    this.ping();
  }

  private ping() {
    if (this.pinged || !this.onTheWay.length) return;
    this.pinged = this.onTheWay.length;
    this.socket.ping();
  }

  private sendFrame(frame: string) {
    this.told?.push(frame);
    this.socket.send(frame);
  }
}
