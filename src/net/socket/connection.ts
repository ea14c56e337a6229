import { wallClock } from '../../engine/time/clock';
import { SocketData } from '../SocketData';
import { closeReason } from './closeReason';
import { errorText } from './errorText';
import { Heartbeat } from './heartbeat';
import { OPEN, webSocket } from './webSocket';

/** Browsers wait for minutes when the other side takes the connection and says nothing. */
const OPENING_LIMIT = 10_000;
const GREETING_LIMIT = 5_000;
const HEARTBEAT = new SocketData();
HEARTBEAT.setData('Path', 'Client.HeartBeat');

/** What one connection tells its owner. The last three come once at most, and nothing comes after them. */
interface ConnectionEvents {
  opened(): void;
  received(text: string): void;
  erred(error: string): void;
  /** The connection never opened. */
  failed(): void;
  /** The other side, or the network, has closed the connection. */
  closed(reason: string): void;
  /** The connection may look open, but it is dead. */
  lost(reason: string): void;
}

/** One web socket with its own timers. */
export class Connection {
  private over = false;
  private heartbeat?: Heartbeat;
  private readonly socket;

  constructor(
    address: string,
    private readonly events: ConnectionEvents,
  ) {
    this.socket = webSocket.open(address);
    this.socket.onopen = () => this.opened();
    this.socket.onmessage = ({ data }) => this.received(String(data));
    this.socket.onerror = (error) => this.erred(error);
    this.socket.onclose = ({ code }) => this.closed(closeReason(code));
    wallClock.after(OPENING_LIMIT, this.erred, this, 'timeout');
  }

  get isOpen() {
    return !this.over && this.socket.readyState === OPEN;
  }

  send(text: string) {
    this.socket.send(text);
  }

  /** The server has five seconds from now to accept the player. */
  awaitWelcome() {
    wallClock.after(GREETING_LIMIT, this.lose, this, 'accountInit请求超时');
  }

  welcomed() {
    wallClock.cancel(this.lose, this);
  }

  /** The server has answered a heartbeat. */
  alive() {
    this.heartbeat?.answered();
  }

  /** Closes the connection without a word to its owner. */
  drop() {
    this.over = true;
    this.heartbeat?.stop();
    wallClock.cancelAll(this);
    this.socket.close();
  }

  private opened() {
    if (this.over) return;
    wallClock.cancel(this.erred, this);
    this.heartbeat = new Heartbeat(
      () => this.beat(),
      () => this.lose('连续心跳失败'),
    );
    this.events.opened();
  }

  private received(text: string) {
    if (this.over) return;
    this.heartbeat?.heard();
    this.events.received(text);
  }

  private erred(error: unknown) {
    if (this.over) return;
    this.events.erred(errorText(error));
    if (!this.heartbeat) this.closed('');
  }

  private closed(reason: string) {
    if (this.over) return;
    const wasOpen = this.heartbeat;
    this.drop();
    if (wasOpen) this.events.closed(reason);
    else this.events.failed();
  }

  private beat() {
    if (!this.isOpen) this.lose('连接已断开');
    else
      try {
        this.send(JSON.stringify(HEARTBEAT.getData()));
      } catch (error) {
        this.lose(`发送心跳包失败: ${errorText(error)}`);
      }
  }

  private lose(reason: string) {
    if (this.over) return;
    this.drop();
    this.events.lost(reason);
  }
}
