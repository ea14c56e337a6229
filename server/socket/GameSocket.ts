import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type RawData, type WebSocket, WebSocketServer } from 'ws';
import type { Account } from '../Accounts';
import { countTime } from '../player/week';
import { answer } from './answer';
import type { World } from './handlers';
import { Session } from './Session';

const MB = 1 << 20;
const LOGGED_IN_ELSEWHERE = 304;
const LOGIN_EXPIRED = 402;

/** The game connections: one for each player, opened with the member token of the login. */
export class GameSocket {
  private readonly sockets = new WebSocketServer({ noServer: true, maxPayload: 16 * MB });
  /** Kept when a connection is lost, so that a player who comes back goes on with the same words. */
  private readonly players = new Map<Account, { session: Session; socket: WebSocket; token: string }>();

  constructor(
    private readonly world: World,
    private readonly now: () => number,
  ) {}

  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
    this.sockets.handleUpgrade(request, socket, head, (opened) => this.welcome(opened));
  }

  /** The player that holds this token, when their game is open. */
  sessionOf(memberToken: string) {
    const account = this.world.accounts.byMemberToken(memberToken);
    return account && this.players.get(account)?.session;
  }

  close() {
    for (const account of this.players.keys()) this.world.accounts.keep(account);
    for (const socket of this.sockets.clients) socket.terminate();
    this.sockets.close();
  }

  private welcome(socket: WebSocket) {
    let session: Session | undefined;
    let turn = Promise.resolve();
    // Frames are answered in the order they came, so that replies pair up with their requests.
    socket.on('message', (data, isBinary) => {
      turn = turn
        .then(async () => {
          session = await this.receive(socket, session, isBinary ? undefined : data);
        })
        .catch((error) => console.error('A frame was not answered:', error));
    });
    socket.on('close', () => session && this.world.accounts.keep(session.account));
    socket.on('error', (error) => console.warn(`A game connection failed: ${error.message}`));
  }

  private async receive(socket: WebSocket, session: Session | undefined, data: RawData | undefined) {
    const send = (Path: string, payload: object) => socket.send(JSON.stringify({ Path, ...payload }));
    const sent = read(data);
    if (typeof sent === 'string') {
      send('', { Code: 400, Msg: sent });
      return session;
    }
    const { Path } = sent;
    if (session) countTime(session);
    if (Path === 'Client.HeartBeat') {
      send(Path, { Code: 200 });
      return session;
    }
    const player = Path === 'Account.Init' ? this.open(socket, sent.MemberToken, send) : session;
    if (!player) {
      send(Path, { Code: LOGIN_EXPIRED, Msg: '登录状态已过期，请重新登录！' });
      return;
    }
    const RequestTime = this.now();
    const reply = await answer(player, Path, sent, this.world);
    send(Path, { ...reply, RequestTime, RespTime: this.now() });
    this.world.accounts.keep(player.account);
    return player;
  }

  /** Opens the game of the token's owner. A newer login ends the connection of the one before. */
  private open(socket: WebSocket, token: unknown, send: (path: string, payload: object) => void) {
    const account = typeof token === 'string' ? this.world.accounts.byMemberToken(token) : undefined;
    if (!account) return;
    const before = this.players.get(account);
    const isBack = before?.token === token;
    if (before && before.socket !== socket) {
      if (!isBack) before.socket.send(JSON.stringify({ Path: 'Account.Init', Code: LOGGED_IN_ELSEWHERE }));
      before.socket.close();
    }
    const session = new Session(account, (path, payload) => send(path, { Code: 200, ...payload }), this.now);
    if (before && isBack) session.resume(before.session);
    this.players.set(account, { session, socket, token: token as string });
    return session;
  }
}

/** The request in a frame, or what is wrong with it. */
function read(data: RawData | undefined): { Path: string; MemberToken?: unknown } | string {
  if (!data) return 'A frame must be text';
  const text = data.toString();
  if (text.length > MB) return 'A frame may hold 1 MB';
  try {
    const sent = JSON.parse(text);
    if (typeof sent?.Path === 'string') return sent;
  } catch {
    // Said below.
  }
  return 'A frame must be a JSON record with a Path';
}
