import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import { type Connection, connectionOf } from '../http/Connection';
import { houseOf } from '../http/visitors';
import { logFor } from '../log';
import { staminaOf } from '../player/gains';
import { countDay, countTime, weekOfTasks } from '../player/week';
import { FrameTurns } from '../turns/FrameTurns';
import { Turns } from '../turns/Turns';
import { answer } from './answer';
import { expectLogin } from './expectLogin';
import type { World } from './handlers';
import { forget, inTurn } from './inTurn';
import { Line } from './Line';
import { LOGIN_EXPIRED, UNKEPT } from './Refusal';
import { LONGEST, readRequest } from './readRequest';
import { Session } from './Session';

const LOGGED_IN_ELSEWHERE = 304;
const EXPIRED = { Code: 402, Msg: LOGIN_EXPIRED };
/** In bytes: so much is read at once where more has come. */
const PIECE = 64 << 10;
/** A client that doesn't answer meanwhile has gone without a word. */
const SILENT_MS = 15_000;

/** The game connections: one for each player, opened with the member token of the login. */
export class GameSocket {
  readonly sockets = new WebSocketServer({
    noServer: true,
    maxPayload: 2 * LONGEST,
    // Browsers send half a MB in fifteen. Of a byte each, they would take a hundred times as much.
    maxFragments: 64,
    // Ten thousand frames fit into one piece. Of each line one is taken at a time, and in between all others are heard.
    allowSynchronousEvents: false,
  });
  /** Who hasn't answered yet since all were called the last time. */
  private readonly silent = new WeakSet<WebSocket>();
  private readonly calling = setInterval(() => this.call(), SILENT_MS).unref();
  private readonly turns = new FrameTurns();
  private readonly reading = new Turns();
  private readonly leaving = new Turns();

  constructor(
    private readonly world: World,
    private readonly now: () => number,
  ) {}

  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer, site: string) {
    this.sockets.handleUpgrade(request, socket, head, (opened) => {
      // Each piece of a long frame may wait for its turn. Node would write a warning for every such line.
      opened.setMaxListeners(0);
      const line = new Line(opened, this.world.accounts, site, houseOf(request));
      this.welcome(opened, socket, connectionOf(request) as Connection, line);
    });
  }

  close() {
    clearInterval(this.calling);
    this.world.online.leaveAll();
    for (const socket of this.sockets.clients) socket.terminate();
    this.sockets.close();
  }

  private welcome(socket: WebSocket, way: Duplex, connection: Connection, line: Line) {
    socket.on('error', ({ message }) => logFor(line.house, `A game connection failed: ${message}`));
    const { online } = this.world;
    const isOneTooMany = expectLogin(socket, way, connection, line);
    const isBehind = inTurn(socket, connection, async (data) => {
      if (isOneTooMany()) return;
      await line.untilHeard();
      // A newer line of the player may ask for it again.
      if (line.isLetGo) return;
      connection.played = online.playedIn(line.house);
      await this.turns.next(connection, line, data?.length ?? 0);
      await this.receive(line, data);
      if (line.session) connection.player = line.session.account;
    });
    way.on('data', async ({ length }: Buffer) => {
      if (!line.session || length < PIECE) return;
      // Of a thousand recordings that come at once, little is read at one moment, and first of those who have studied.
      socket.pause();
      await this.reading.next(performance.now() - 1000 * line.session.account.standing.minutes, socket);
      if (!isBehind()) socket.resume();
    });
    socket.on('message', () => connection.speak());
    socket.on('pong', () => this.silent.delete(socket));
    socket.on('close', async () => {
      // The player may come back for minutes.
      forget(socket);
      const { session } = line;
      if (!session) return;
      // A thousand players can leave at one moment. Those who are back already don't wait.
      if (online.isLast(session)) await this.leaving.next();
      online.leave(session);
    });
  }

  /** Ends the lines of those who have gone without a word, and forgets who was away for long. */
  private call() {
    for (const socket of this.sockets.clients) {
      // Whom we don't read can't answer.
      if (this.silent.has(socket) && !socket.isPaused) socket.terminate();
      this.silent.add(socket);
      socket.ping();
    }
    this.world.online.forgetAbsent();
  }

  private async receive(line: Line, data: Buffer | undefined) {
    const { accounts, online } = this.world;
    const { session } = line;
    const isLoggedOut = session && !(await accounts.isLoggedIn(session.account));
    // The player has a newer connection: requests that still come over this one were given up, and may come there
    // again.
    if (session && !online.isLast(session)) return;
    const { Path, request, fault } = readRequest(data, !!session);
    if (isLoggedOut) {
      line.say(Path, EXPIRED);
      line.close();
      return;
    }
    if (!request) return line.say(Path, { Code: 400, Msg: fault });
    if (session) {
      countTime(session);
      // A player who is there past midnight may have come into a new week. Later it would be old news: a login tells it
      // anyway.
      if (countDay(session)) line.say('Account.WeekTask', { Code: 200, WeekTask: weekOfTasks(session) });
    }
    if (Path === 'Client.HeartBeat') return line.say(Path, { Code: 200 });
    // Replies keep the order of their requests: who has one to come waits with the next.
    if (accounts.isStuck) await line.quiet();
    if (accounts.isStuck) return line.say(Path, { Code: 500, Msg: UNKEPT });
    const player = Path === 'Account.Init' ? await this.open(line, request.MemberToken) : session;
    if (!player) return line.say(Path, EXPIRED);
    const carryOut = async () => {
      const RequestTime = this.now();
      const reply = await answer(player, Path, request, this.world);
      line.tell(Path, { ...reply, RequestTime, RespTime: this.now() });
    };
    const isRepeated = await line.answer(request, carryOut);
    if (line.isLetGo) return;
    // What is told again names stamina as it stood then: much may have grown back since.
    if (isRepeated || (player !== session && line.catchUp()))
      line.sayInTurn('Account.StaminaChange', staminaOf(player));
  }

  /** Opens the game of the token's owner. A newer login ends the connection of the one before. */
  private async open(line: Line, token: unknown) {
    if (typeof token !== 'string') return;
    const { accounts, online } = this.world;
    const account = accounts.byMemberToken(token);
    if (!account || !(await accounts.isLoggedIn(account))) return;
    // The greeting of a new day ends nothing that the player waits for.
    if (line.session?.memberToken === token) return line.session;
    // Where an older server has kept the player last, nobody may have come to their standing yet.
    if (!account.standing) accounts.keep(account);
    const before = online.gameOf(account);
    const session = new Session(
      account,
      // A recording that was sent before the connection broke may be paid after it.
      (path, payload, afterwards) =>
        (online.gameOf(account)?.line ?? line).tell(path, { Code: 200, ...payload }, afterwards),
      this.now,
      line.site,
      token,
    );
    if (before) session.playedMs = before.session.playedMs;
    if (before && before.line !== line) {
      if (before.session.memberToken !== token)
        before.line.say('Account.Init', { Code: LOGGED_IN_ELSEWHERE });
      before.line.close();
      line.follow(before.line);
    }
    line.session = session;
    online.enter(session, line);
    return session;
  }
}
