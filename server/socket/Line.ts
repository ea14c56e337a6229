import { EventEmitter, once } from 'node:events';
import { setTimeout } from 'node:timers/promises';
import type { WebSocket } from 'ws';
import { isDoneOnce, MOST_AT_ONCE } from '../../src/net/protocol';
import type { Accounts } from '../Accounts';
import type { Told } from '../player/Player';
import type { Session } from './Session';

/** More than anybody hears of while a lost connection still looks sound. */
const MOST_UNHEARD = 50;
/**
 * In characters. Short answers, as that something was bought, are held however many long ones follow: all that is held is
 * written again with each answer, also for a client that never tells what it has heard.
 */
const SHORT = 500;
const MOMENT_MS = 50;

/** The last answers, for which a client may ask again, the last news, and of older ones those that are short. */
function lastOf(all: Told[]) {
  const lastWith = (isAnswer: boolean) => all.filter(({ mark }) => !!mark === isAnswer).slice(-MOST_AT_ONCE);
  const last = new Set([...lastWith(true), ...lastWith(false)]);
  const isShort = ({ frames }: Told) => frames.join('').length < SHORT;
  return all.filter((told, i) => last.has(told) || (all.length - i <= MOST_UNHEARD && isShort(told)));
}

type Request = { Path: string } & Record<string, unknown>;

const markOf = ({ Path, RequestId }: Request) =>
  isDoneOnce(Path) && Number.isSafeInteger(RequestId) ? `${Path} ${RequestId}` : undefined;

/**
 * The way to one client. What a player is told leaves once it is on the disk, so no crash takes it back. It can still
 * get lost with its connection: a player who comes back hears again what came unasked, a client that asks again is told
 * the same again, and nothing happens twice.
 */
export class Line {
  /** Until it is closed: it weighs more than all else here, and players may come back for minutes. */
  private socket?: WebSocket;
  /** The player's, once the client has logged in. */
  session?: Session;
  /** What was told since the request that is being carried out. */
  private told?: string[];
  /** News that follow the answer. */
  private readonly afterwards: string[] = [];
  /** What the client has not confirmed yet, by the number of its ping. */
  private readonly onTheWay = new Map<Told, number>();
  private pings = 0;
  private last = Promise.resolve();
  /** Done once the last request was carried out. */
  private idle: Promise<unknown> = Promise.resolve();
  /** The same for a line before, as long as nothing has begun here. */
  private before?: Promise<unknown>;
  /**
   * A newer line took over, the login ended, or it closed before one: nobody needs what waits here. After a mere loss of the
   * connection it is still done.
   */
  isLetGo = false;
  /** Emits 'close' then: what a script leaves behind thousands of times would be held until its turn. */
  readonly visitor = new EventEmitter();
  private readonly end = once(this.visitor, 'close');

  constructor(
    socket: WebSocket,
    private readonly accounts: Accounts,
    /** The address under which the client reaches this server. */
    readonly site: string,
    /** The network address that the client comes from. */
    readonly house: string,
  ) {
    this.socket = socket;
    socket.on('pong', (ping) => this.confirm(Number(ping)));
    socket.on('close', () => {
      this.socket = undefined;
      this.onTheWay.clear();
      if (!this.session) this.letGo();
    });
  }

  get isOpen() {
    return !!this.socket && this.socket.readyState === this.socket.OPEN;
  }

  private get account() {
    return this.session?.account;
  }

  /** Says something at once: for news that rest on nothing that is kept. */
  say(Path: string, payload: object) {
    this.socket?.send(JSON.stringify({ Path, ...payload }));
  }

  /** Tells something once everything that has happened so far is kept. */
  tell(Path: string, payload: object, afterwards = false) {
    const frame = JSON.stringify({ Path, ...payload });
    if (this.told) (afterwards ? this.afterwards : this.told).push(frame);
    else this.postNews([frame]);
  }

  /** Says something after all that was told so far. A client that misses it hears something newer with its next greeting. */
  sayInTurn(Path: string, payload: object) {
    this.post([JSON.stringify({ Path, ...payload })]);
  }

  /** Done once everything that was told has left. */
  quiet = () => this.last;

  /** Done once the client has confirmed enough: what it may not have heard yet is written again with each answer. */
  async untilHeard() {
    while (this.isOpen && this.onTheWay.size >= MOST_AT_ONCE) {
      // What it confirms may stand behind requests for which the reading was stopped.
      this.socket?.resume();
      await setTimeout(MOMENT_MS);
    }
  }

  private letGo() {
    this.isLetGo = true;
    this.visitor.emit('close');
  }

  /** The client listens to another line now. */
  close() {
    this.letGo();
    this.onTheWay.clear();
    this.socket?.close();
    // The client's goodbye isn't read as long as it waits for an answer.
    this.socket?.resume();
  }

  /** The player has left that line. What is still carried out there may be asked again here, and is known by then. */
  follow(line: Line) {
    this.before = line.before ?? line.idle;
  }

  /**
   * Has a request carried out, unless it was before: then its old answer is told again, and this gives true. News that
   * follow the answer count as unasked.
   */
  async answer(request: Request, carryOut: () => Promise<void>) {
    // A script can come back thousands of times while its first request is carried out.
    if (this.before) await Promise.race([this.before, this.end]);
    if (this.isLetGo) return false;
    this.before = undefined;
    const answered = this.answerOnce(request, carryOut);
    this.idle = answered.catch(() => {});
    return answered;
  }

  private async answerOnce(request: Request, carryOut: () => Promise<void>) {
    const mark = markOf(request);
    const before = mark && this.account?.player.unheard.find((told) => told.mark === mark);
    if (before) {
      this.postUntilHeard(before);
      return true;
    }
    const frames: string[] = [];
    this.told = frames;
    try {
      await carryOut();
    } catch (error) {
      this.postNews([...frames, ...this.afterwards.splice(0)]);
      throw error;
    } finally {
      this.told = undefined;
    }
    if (mark) this.postUntilHeard({ mark, frames });
    else {
      // Nobody asks again for what has come in meanwhile, as the pay for a recording.
      this.postNews(frames.splice(0, frames.length - 1));
      this.post(frames);
    }
    // A client that has heard the answer and nothing more doesn't ask again.
    this.postNews(this.afterwards.splice(0));
    return false;
  }

  /** A player who is back may have missed what came unasked. Gives whether there was any. */
  catchUp() {
    const missed =
      this.account?.player.unheard.filter((told) => !told.mark && !this.onTheWay.has(told)) ?? [];
    for (const told of missed) this.postUntilHeard(told);
    return missed.length > 0;
  }

  private postNews(news: string[]) {
    for (const frame of news) this.postUntilHeard({ frames: [frame] });
  }

  private postUntilHeard(told: Told) {
    const { account, onTheWay } = this;
    if (account) {
      const others = account.player.unheard.filter((each) => each !== told);
      account.player.unheard = lastOf([...others, told]);
    }
    onTheWay.set(told, ++this.pings);
    const [oldest] = onTheWay.keys();
    if (onTheWay.size > MOST_UNHEARD) onTheWay.delete(oldest);
    this.post(told.frames, this.pings);
  }

  private post(frames: string[], ping?: number) {
    const kept = this.account && this.accounts.keep(this.account);
    this.last = Promise.all([kept, this.last]).then(([isKept]) => {
      if (isKept === false) return this.socket?.terminate();
      for (const frame of frames) this.socket?.send(frame);
      if (ping) this.socket?.ping(`${ping}`);
    });
  }

  private confirm(ping: number) {
    const { account } = this;
    for (const [told, number] of this.onTheWay) {
      if (number > ping || !account) return;
      this.onTheWay.delete(told);
      account.player.unheard = account.player.unheard.filter((each) => each !== told);
      // Or it would be news again for who comes back after a crash.
      this.accounts.keep(account);
    }
  }
}
