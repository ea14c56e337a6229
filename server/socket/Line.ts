import type { WebSocket } from 'ws';
import type { RequestPath } from '../../src/net/protocol';
import type { Account, Accounts } from '../Accounts';
import { printOf } from '../store/secrets';

/** These count without a word. Whatever else pays or costs is known by what it tells beside its reply. */
const SILENT: RequestPath[] = [
  'Account.Role',
  'Game.Submit',
  'Memo.Submit',
  'MySpace.RecMineAwards',
  'WordGame.ResultUp',
  'WordGame.SoundCommit',
  'WordGame.SoundScoreCommit',
  'WordGame.Submit',
];
/** Comes out differently when the player speaks again. An answer to a word is sent again as it was. */
const MEASURED = ['Score', 'AudioData'];
/** More than anybody does while a lost connection still looks sound. */
const MOST_UNHEARD = 30;
/** A client that reads nothing would fill the memory. */
const MOST_UNREAD = 4 << 20;

type Request = { Path: string } & Record<string, unknown>;

/** What a request told: its reply, and money, experience or the result of a level on the way. */
export interface Told {
  /** By which the request is known when it comes again. */
  mark: string;
  /** Has a number of its own, so what the player does in the meantime leaves it the same request. */
  isNumbered?: boolean;
  frames: string[];
}

const isFlat = (value: unknown) => typeof value !== 'object' || value === null;

/**
 * The same text is the same request until the player does more; a `RequestId` in it tells a second wish from the first
 * one sent again. Those with records inside are never sent again.
 */
function markOf(request: Request) {
  const fields = Object.entries(request).filter(([name]) => !MEASURED.includes(name));
  const isPlain = fields.every(([, value]) => (Array.isArray(value) ? value.every(isFlat) : isFlat(value)));
  return isPlain ? printOf(JSON.stringify(fields)) : undefined;
}

/**
 * The way to one client. What a player is told leaves once it is on the disk, so no crash takes it back. A reply can
 * still get lost with its connection after its request was carried out: who comes back and asks again is told the
 * same again, and nothing happens twice.
 */
export class Line {
  /** Whose client this is, once they have logged in. */
  account?: Account;
  /** What was told since the request that is being carried out. */
  private told?: string[];
  /** The client has not confirmed these yet, by the number of their ping. */
  private readonly onTheWay = new Map<Told, number>();
  private pings = 0;
  private last = Promise.resolve();

  constructor(
    private readonly socket: WebSocket,
    private readonly accounts: Accounts,
  ) {
    socket.on('pong', (ping) => this.confirm(Number(ping)));
  }

  /** At once: for what rests on nothing that is kept. */
  say(Path: string, payload: object) {
    this.socket.send(JSON.stringify({ Path, ...payload }));
  }

  /** Once everything that has happened so far is kept. */
  tell(Path: string, payload: object) {
    const frame = JSON.stringify({ Path, ...payload });
    if (this.told) this.told.push(frame);
    else this.post([frame]);
  }

  close() {
    this.socket.close();
  }

  /** Has a request carried out, unless it was before. */
  async answer(account: Account, request: Request, carryOut: () => Promise<void>) {
    const mark = markOf(request);
    const before = account.unheard.find((told) => told.mark === mark && !this.onTheWay.has(told));
    this.told = [];
    if (!before) await carryOut();
    const frames = before?.frames ?? this.told;
    this.told = undefined;
    const counts = frames.length > 1 || SILENT.includes(request.Path as RequestPath);
    if (!mark || !counts) return this.post(frames);
    const told = { mark, isNumbered: 'RequestId' in request, frames };
    const others = account.unheard.filter(
      (each) => each !== before && (before || each.isNumbered || this.onTheWay.has(each)),
    );
    account.unheard = [...others, told].slice(-MOST_UNHEARD);
    this.onTheWay.set(told, ++this.pings);
    const [oldest] = this.onTheWay.keys();
    if (this.onTheWay.size > MOST_UNHEARD) this.onTheWay.delete(oldest);
    this.post(frames, this.pings);
  }

  private post(frames: string[], ping?: number) {
    const kept = this.account && this.accounts.keep(this.account);
    this.last = Promise.all([kept, this.last]).then(() => {
      for (const frame of frames) this.socket.send(frame);
      if (ping) this.socket.ping(`${ping}`);
      if (this.socket.bufferedAmount > MOST_UNREAD) this.socket.terminate();
    });
  }

  private confirm(ping: number) {
    const { account } = this;
    for (const [told, number] of this.onTheWay) {
      if (number > ping || !account) return;
      this.onTheWay.delete(told);
      account.unheard = account.unheard.filter((each) => each !== told);
    }
  }
}
