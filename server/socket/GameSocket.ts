import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import { type Connection, connectionOf } from '../http/Connection';
import { houseOf } from '../http/visitors';
import { logFor } from '../log';
import { staminaOf } from '../player/gains';
import { countDay, countTime, weekOfTasks } from '../player/week';
import { Turns } from '../Turns';
import { answer } from './answer';
import { FrameTurns } from './FrameTurns';
import type { World } from './handlers';
import { forget, inTurn } from './inTurn';
import { Line } from './Line';
import type { OnlinePlayers } from './OnlinePlayers';
import { LOGIN_EXPIRED, UNKEPT } from './Refusal';
import { LONGEST, readRequest } from './readRequest';
import { Session } from './Session';

const LOGGED_IN_ELSEWHERE = 304;
const EXPIRED = { Code: 402, Msg: LOGIN_EXPIRED };
/** The game logs in at once, and gives up sooner than this. */
const LOGIN_MS = 30_000;
/** In bytes: who hasn't logged in has only a token to send. */
const MOST_BEFORE = 16 << 10;
/** In bytes: so much is read at once where more has come. */
const PIECE = 64 << 10;
/** The game logs in with its first frame, and answers when it is called. */
const MOST_FRAMES_BEFORE = 4;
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
    private readonly world: World & { online: OnlinePlayers },
    private readonly now: () => number,
  ) {}

  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer, site: string) {
    this.sockets.handleUpgrade(request, socket, head, (opened) => {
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
    let session: Session | undefined;
    let framesBefore = 0;
    const isOneTooMany = () => !session && ++framesBefore > MOST_FRAMES_BEFORE;
    /** Thousands can send so much at one moment that it would take long to look at it. */
    const sendAway = () => {
      socket.terminate();
      forget(socket);
    };
    for (const frame of ['ping', 'pong'] as const) socket.on(frame, () => isOneTooMany() && sendAway());
    const isBehind = inTurn(socket, connection, async (data) => {
      if (isOneTooMany()) return sendAway();
      await line.untilHeard();
      // A newer line of the player may ask for it again.
      if (line.isLetGo) return;
      connection.played = online.playedIn(line.house);
      const frame = { visitor: line.visitor, isLoggedIn: !!session, length: data?.length ?? 0 };
      await this.turns.next(connection, frame);
      session = await this.receive(line, session, data);
      if (session) connection.player = session.account;
    });
    // Else hundreds of strangers could each make us hold half of a long frame. A proxy has asked for much else there before.
    const most = connection.came + MOST_BEFORE;
    way.on('data', async ({ length }: Buffer) => {
      if (!session && connection.came > most) return sendAway();
      if (!session || length < PIECE) return;
      // Of a thousand recordings that come at once, little is read at one moment, and first of those who have studied.
      socket.pause();
      await this.reading.next(performance.now() - 1000 * session.account.standing.minutes, socket);
      if (!isBehind()) socket.resume();
    });
    socket.on('message', () => connection.speak());
    socket.on('pong', () => this.silent.delete(socket));
    const patience = setTimeout(() => session || socket.terminate(), LOGIN_MS).unref();
    socket.on('close', async () => {
      clearTimeout(patience);
      // The player may come back for minutes.
      forget(socket);
      if (!session) return;
      // A thousand players can leave at one moment. Those who are back already don't wait.
      if (online.gameOf(session.account)?.session === session) await this.leaving.next();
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

  private async receive(line: Line, session: Session | undefined, data: Buffer | undefined) {
    const { accounts, online } = this.world;
    const isLoggedOut = session && !(await accounts.isLoggedIn(session.account));
    // The player has a newer connection: requests that still come over this one were given up, and may come there
    // again.
    if (session && online.gameOf(session.account)?.session !== session) return session;
    const { Path, request, fault } = readRequest(data, !!session);
    if (isLoggedOut) {
      line.say(Path, EXPIRED);
      line.close();
      return session;
    }
    if (!request) {
      line.say(Path, { Code: 400, Msg: fault });
      return session;
    }
    if (session) {
      countTime(session);
      // A player who is there past midnight may have come into a new week. Later it would be old news: a login tells it
      // anyway.
      if (countDay(session)) line.say('Account.WeekTask', { Code: 200, WeekTask: weekOfTasks(session) });
    }
    if (Path === 'Client.HeartBeat') {
      line.say(Path, { Code: 200 });
      return session;
    }
    // Replies keep the order of their requests: who has one to come waits with the next.
    if (accounts.isStuck) await line.quiet();
    if (accounts.isStuck) {
      line.say(Path, { Code: 500, Msg: UNKEPT });
      return session;
    }
    const player = Path === 'Account.Init' ? await this.open(line, request.MemberToken) : session;
    if (!player) {
      line.say(Path, EXPIRED);
      return session;
    }
    const carryOut = async () => {
      const RequestTime = this.now();
      const reply = await answer(player, Path, request, this.world);
      line.tell(Path, { ...reply, RequestTime, RespTime: this.now() });
    };
    const isRepeated = await line.answer(request, carryOut);
    if (line.isLetGo) return player;
    // What is told again names stamina as it stood then: much may have grown back since.
    if (isRepeated || (player !== session && line.catchUp()))
      line.sayInTurn('Account.StaminaChange', staminaOf(player));
    return player;
  }

  /** Opens the game of the token's owner. A newer login ends the connection of the one before. */
  private async open(line: Line, token: unknown) {
    if (typeof token !== 'string') return;
    const { accounts, online } = this.world;
    const account = accounts.byMemberToken(token);
    if (!account || !(await accounts.isLoggedIn(account))) return;
    const before = online.gameOf(account);
    const isBack = before?.session.memberToken === token;
    // The greeting of a new day ends nothing that the player waits for.
    if (isBack && before?.line === line) return before.session;
    const session: Session = new Session(
      account,
      // A recording that was sent before the connection broke may be paid after it.
      (path, payload, afterwards) =>
        (online.gameOf(account)?.line ?? line).tell(path, { Code: 200, ...payload }, afterwards),
      this.now,
      line.site,
      token,
      () => online.isOn(session),
    );
    if (before) session.follow(before.session);
    if (before && before.line !== line) {
      if (!isBack) before.line.say('Account.Init', { Code: LOGGED_IN_ELSEWHERE });
      before.line.close();
      line.follow(before.line);
    }
    line.account = account;
    online.enter(session, line);
    return session;
  }
}
