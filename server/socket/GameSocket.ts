import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import type { Account } from '../Accounts';
import { FairTurns, FOR_PLAYERS } from '../FairTurns';
import { type Connection, connectionOf } from '../http/connections';
import { placeOf } from '../http/visitors';
import { logFor } from '../log';
import { staminaOf } from '../player/gains';
import { timeStudied } from '../player/pace';
import { countDay, countTime, weekOfTasks } from '../player/week';
import { MINUTE_MS } from '../rules/day';
import { Turns } from '../Turns';
import { answer } from './answer';
import type { Online, World } from './handlers';
import { forget, inTurn } from './inTurn';
import { Line } from './Line';
import { LOGIN_EXPIRED, UNKEPT } from './Refusal';
import { LONGEST, readRequest } from './readRequest';
import { Session } from './Session';

const LOGGED_IN_ELSEWHERE = 304;
const EXPIRED = { Code: 402, Msg: LOGIN_EXPIRED };
/** The game logs in at once, and gives up sooner than this. */
const LOGIN_MS = 30_000;
/** In bytes: who hasn't logged in has only a token to send. */
const MOST_BEFORE = 16 << 10;
/** In bytes: only recordings have more. They take long to read. */
const LONG = 16 << 10;
/** The game logs in with its first frame, and answers when it is called. */
const MOST_FRAMES_BEFORE = 4;
/**
 * In ms: who hasn't studied yet waits as if they had taken so much more, and who is only coming in, a little longer. For who
 * has, it is less by one for each minute that they, or all who play at the same address, have studied. It holds back accounts
 * that a script has just opened, not those with which it has also played.
 */
const [LATER, LAST] = [50, 55];
/** A client that doesn't answer meanwhile has gone without a word. */
const SILENT_MS = 15_000;
/** Who stays away for longer begins anew: by then, all that was still being done for them has ended. */
const AWAY_MS = 10 * 60_000;

const playedBy = ({ player }: Session) => MINUTE_MS + timeStudied(player);

/** The game connections: one for each player, opened with the member token of the login. */
export class GameSocket implements Online {
  readonly sockets = new WebSocketServer({
    noServer: true,
    maxPayload: 2 * LONGEST,
    // Browsers send half a MB in fifteen. Of a byte each, they would take a hundred times as much.
    maxFragments: 64,
    // Ten thousand frames fit into one piece. Of each line one is taken at a time, and in between all others are heard.
    allowSynchronousEvents: false,
  });
  /** Who plays, and who has just lost the connection: a player who comes back goes on where it ended. */
  private readonly players = new Map<Account, { session: Session; line: Line; leftAt?: number }>();
  /** How long they have studied altogether who play in a house; who begins, a minute. */
  private readonly played = new Map<string, number>();
  /** Who hasn't answered yet since all were called the last time. */
  private readonly silent = new WeakSet<WebSocket>();
  private readonly calling = setInterval(() => this.call(), SILENT_MS).unref();

  /** Who plays waits for no strangers, and nobody for long frames of others. */
  private readonly turns = { players: new FairTurns(FOR_PLAYERS), strangers: new Turns(), long: new Turns() };

  private readonly world: World;

  constructor(
    around: Omit<World, 'online'>,
    private readonly now: () => number,
  ) {
    this.world = { ...around, online: this };
  }

  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer, site: string) {
    this.sockets.handleUpgrade(request, socket, head, (opened) => {
      const line = new Line(opened, this.world.accounts, site, placeOf(request));
      this.welcome(opened, socket, connectionOf(request) as Connection, line);
    });
  }

  /** The player that holds this token, when their game is open. */
  sessionOf(memberToken: string) {
    const account = this.world.accounts.byMemberToken(memberToken);
    return account && this.players.get(account)?.session;
  }

  /** Who has just lost the connection may come back. */
  get isPlayed() {
    return this.players.size > 0;
  }

  has = (account: Account) => !!this.players.get(account)?.line.isOpen;

  /** It is asked for each request, so it isn't reckoned then. */
  playedIn = (house: string) => this.played.get(house) ?? 0;

  /** Who plays in the browser with this name, or has before. Anybody can open accounts: who hasn't studied yet counts only at play. */
  playerIn = (device: string) =>
    this.world.accounts
      .lastIn(device)
      .find((account) => account.standing.minutes > 0 || this.players.has(account));

  private countPlayed() {
    this.played.clear();
    for (const { session, line } of this.players.values())
      this.played.set(line.house, this.playedIn(line.house) + playedBy(session));
  }

  isOn = (session: Session) =>
    this.has(session.account) && this.players.get(session.account)?.session === session;

  tell: Online['tell'] = (account, path, payload) => {
    if (this.has(account)) this.players.get(account)?.line.say(path, { Code: 200, ...payload });
  };

  close() {
    clearInterval(this.calling);
    for (const { session } of this.players.values()) this.leave(session);
    for (const socket of this.sockets.clients) socket.terminate();
    this.sockets.close();
  }

  private welcome(socket: WebSocket, way: Duplex, connection: Connection, line: Line) {
    socket.on('error', ({ message }) => logFor(line.house, `A game connection failed: ${message}`));
    let session: Session | undefined;
    let framesBefore = 0;
    const isOneTooMany = () => !session && ++framesBefore > MOST_FRAMES_BEFORE;
    /** Thousands can send so much at one moment that it would take long to look at it. */
    const sendAway = () => {
      socket.terminate();
      forget(socket);
    };
    for (const frame of ['ping', 'pong'] as const) socket.on(frame, () => isOneTooMany() && sendAway());
    inTurn(socket, connection, async (data) => {
      if (isOneTooMany()) return sendAway();
      if (session && data && data.length > LONG) await this.turns.long.next();
      else if (connection.isPlayed) {
        const { player, device } = connection;
        const minutes = player?.standing.minutes ?? 0;
        const studied = minutes && Math.max(minutes, this.playedIn(line.house) / MINUTE_MS);
        const later = session || studied ? Math.max(LATER - studied, 0) : LAST;
        // Nobody has more turns by many lines than by one.
        await this.turns.players.next(player ?? device ?? connection, undefined, later);
      } else await this.turns.strangers.next();
      session = await this.receive(line, session, data);
      if (session) Object.assign(connection, { player: session.account, isPlayed: true });
    });
    // Else hundreds of strangers could each make us hold half of a long frame. A proxy has asked for much else there before.
    const most = connection.came + MOST_BEFORE;
    way.on('data', () => session || connection.came <= most || sendAway());
    socket.on('message', () => connection.speak());
    socket.on('pong', () => this.silent.delete(socket));
    const patience = setTimeout(() => session || socket.terminate(), LOGIN_MS).unref();
    socket.on('close', () => {
      clearTimeout(patience);
      if (session) this.leave(session);
    });
  }

  private leave(session: Session) {
    const { account, player, heardAt } = session;
    player.seenAt = heardAt;
    this.world.accounts.keep(account);
    const playing = this.players.get(account);
    if (playing?.session === session) playing.leftAt = performance.now();
  }

  /** Ends the lines of those who have gone without a word, and lets go who was away for long. */
  private call() {
    for (const socket of this.sockets.clients) {
      if (this.silent.has(socket)) socket.terminate();
      this.silent.add(socket);
      socket.ping();
    }
    for (const [account, playing] of this.players) {
      // Who leaves while their game is still being opened is only found here.
      if (!playing.line.isOpen) playing.leftAt ??= performance.now();
      if (performance.now() - (playing.leftAt ?? Number.POSITIVE_INFINITY) > AWAY_MS)
        this.players.delete(account);
    }
    this.countPlayed();
  }

  private async receive(line: Line, session: Session | undefined, data: Buffer | undefined) {
    const isOver = session && !(await this.world.accounts.isLoggedIn(session.account));
    // The player has a newer connection: requests that still come over this one were given up, and may come there
    // again.
    if (session && this.players.get(session.account)?.session !== session) return session;
    const { Path, request, fault } = readRequest(data, !!session);
    if (isOver) {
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
    if (this.world.accounts.isStuck) await line.quiet();
    if (this.world.accounts.isStuck) {
      line.say(Path, { Code: 500, Msg: UNKEPT });
      return session;
    }
    const player = Path === 'Account.Init' ? await this.open(line, request.MemberToken) : session;
    if (!player) {
      line.say(Path, EXPIRED);
      return;
    }
    const carryOut = async () => {
      const RequestTime = this.now();
      const reply = await answer(player, Path, request, this.world);
      line.tell(Path, { ...reply, RequestTime, RespTime: this.now() });
    };
    const isRepeated = await line.answer(request, carryOut);
    // What is told again names stamina as it stood then: much may have grown back since.
    if (isRepeated || (player !== session && line.catchUp()))
      line.sayInTurn('Account.StaminaChange', staminaOf(player));
    return player;
  }

  /** Opens the game of the token's owner. A newer login ends the connection of the one before. */
  private async open(line: Line, token: unknown) {
    if (typeof token !== 'string') return;
    const { accounts } = this.world;
    const account = accounts.byMemberToken(token);
    if (!account || !(await accounts.isLoggedIn(account))) return;
    const before = this.players.get(account);
    const isBack = before?.session.memberToken === token;
    // The greeting of a new day ends nothing that the player waits for.
    if (isBack && before?.line === line) return before.session;
    const session = new Session(
      account,
      // A recording that was sent before the connection broke may be paid after it.
      (path, payload, afterwards) =>
        (this.players.get(account)?.line ?? line).tell(path, { Code: 200, ...payload }, afterwards),
      this.now,
      line.site,
      token,
    );
    if (before) session.follow(before.session);
    if (before && before.line !== line) {
      if (!isBack) before.line.say('Account.Init', { Code: LOGGED_IN_ELSEWHERE });
      before.line.close();
      line.follow(before.line);
    }
    line.account = account;
    this.players.set(account, { session, line });
    // Until all are counted again. To do so for each would take long when a thousand come back at once.
    this.played.set(line.house, Math.max(this.playedIn(line.house), playedBy(session)));
    return session;
  }
}
