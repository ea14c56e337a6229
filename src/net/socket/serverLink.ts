import { GameData } from '../../core/GameData';
import { guarded } from '../../engine/errors';
import { wallClock } from '../../engine/time/clock';
import { DebugManager } from '../DebugManager';
import { MessageManager } from '../MessageManager';
import { reloadForMaintenance, shell } from '../shell';
import { Connection } from './connection';
import { PendingRequests } from './pendingRequests';
import { tellAll } from './tellAll';
import { addressOf, firstTries, type Try, triesAgain, WAIT_BEFORE_GIVING_UP } from './tries';

/*
 *         next try        opened          accepted
 *   idle ──────────▶ trying ────▶ greeting ────▶ ready
 *    ▲▲ ◀── failed ────┘              │ refused   │ │
 *    │└────────── checking ◀──────────┴─── dead ──┘ │
 *    └──────────────────────────────── closed ──────┘
 *
 * While it is idle, the next try may come by itself after a pause. Whoever asks for something doesn't sit that out.
 * Checking means to ask whether the server is being mended: then it is left alone.
 */
type State = 'idle' | 'trying' | 'greeting' | 'ready' | 'checking';

type GaveUp = (error: Error) => void;

interface Waiting {
  onReady: () => void;
  /** A caller who gives this doesn't wait for the next round. */
  lost?: () => void;
}

/** The shortest wait after a connection that had opened. */
const AFTER_LOSS = 1_000;
/** After a round in vain, while something still has to arrive. */
const NEXT_ROUND = 30_000;

/** Keeps one connection to the game server, and tries to get one in rounds while somebody needs it. */
export abstract class ServerLink {
  protected state: State = 'idle';
  protected connection?: Connection;
  protected readonly pending = new PendingRequests();
  /** The tries that are left of the round. A refused player goes on with them. */
  private tries: Try[] = [];
  private waiting: Waiting[] = [];
  private readonly gaveUp = new Set<GaveUp>();

  protected abstract receive(text: string): void;
  /** Sends waiting requests, as far as that is possible now. */
  protected abstract sendOn(): void;

  /** The address of the last try. */
  get currentSocket() {
    return DebugManager.socketUrl;
  }

  getStatus() {
    return this.connection?.isOpen ?? false;
  }

  protected get isReady() {
    return this.state === 'ready' && this.getStatus();
  }

  /**
   * Runs `onReady` once the server has accepted the player. When a round ends in vain `onFailure` hears it, and
   * `onReady` waits for the next one. A caller who gives a `lost` doesn't wait: their `onReady` is dropped, and `lost`
   * runs. A connection lost meanwhile drops every `onReady`.
   */
  ensureConnected(onReady: () => void, onFailure?: GaveUp, lost?: () => void) {
    if (this.isReady) return onReady();
    if (onFailure) this.gaveUp.add(onFailure);
    this.waiting.push({ onReady, lost });
    this.hurry();
  }

  /** Ends the pause between two tries. */
  hurry() {
    this.startRound();
  }

  /** Whatever waits doesn't sit out the pause either. */
  networkIsBack() {
    if (this.waiting.length || !this.pending.isEmpty) this.hurry();
  }

  /** Ends the connection, or the tries to get one. Callers who wait go on waiting. */
  cleanSocket() {
    this.disconnect('idle');
  }

  private startRound(pause = 0) {
    if (this.state !== 'idle') return;
    this.tries = firstTries();
    this.tryAfter(pause);
  }

  /** The next try has its own wait, which may be longer. */
  private tryAfter(pause = 0) {
    this.state = 'idle';
    const [next] = this.tries;
    if (next?.told) shell.tip('正在自动重连...');
    const wait = Math.max(next?.wait ?? WAIT_BEFORE_GIVING_UP, pause);
    if (wait) wallClock.after(wait, this.tryNow, this);
    else this.tryNow();
  }

  private tryNow() {
    wallClock.cancel(this.tryNow, this);
    // After a login elsewhere, a new connection would throw out that other device.
    if (GameData.offLineRes) return;
    const next = this.tries.shift();
    if (!next) return this.giveUp('重连失败：已达到最大尝试次数');
    const address = addressOf(next);
    if (!address) return this.giveUp('没有有效的WebSocket连接信息');
    DebugManager.socketUrl = address;
    this.state = 'trying';
    try {
      this.connection = this.open(address);
    } catch {
      this.tryAfter();
    }
  }

  private open(address: string) {
    return new Connection(address, {
      opened: () => this.greet(),
      received: (text) => this.receive(text),
      erred: (error) => DebugManager.reportError(`Socket connection error: ${error}`, '网络异常'),
      failed: () => {
        this.connection = undefined;
        this.tryAfter();
      },
      closed: (reason) => this.closed(reason),
      lost: (reason) => this.handleDisconnect(reason),
    });
  }

  private greet() {
    this.state = 'greeting';
    if (!GameData.MEMBER_TOKEN) return this.welcomed();
    this.connection?.awaitWelcome();
    shell.greet(GameData.MEMBER_TOKEN);
  }

  /** The server has accepted the player, or there is none yet. */
  protected welcomed() {
    this.state = 'ready';
    this.connection?.welcomed();
    this.gaveUp.clear();
    this.sendOn();
    const ready = this.waiting;
    this.waiting = [];
    tellAll(ready.map(({ onReady }) => onReady));
  }

  /**
   * A connection that was in use is opened again when somebody needs it. Requests that were lost with it wait a moment:
   * a server that can't bear one of them would else be called without end.
   */
  private closed(reason: string) {
    if (this.state !== 'ready') return this.handleDisconnect(reason);
    reportLoss(reason);
    this.disconnect('idle');
    if (this.waiting.length || !this.pending.isEmpty) this.startRound(AFTER_LOSS);
    raiseClosed();
  }

  /** Gives up a connection that is dead or refused, and tries again unless the server is being mended. */
  protected handleDisconnect(reason: string) {
    reportLoss(reason);
    if (this.state === 'ready') this.tries = triesAgain();
    this.disconnect('checking');
    this.drop(this.waiting);
    raiseClosed();
    shell
      .checkIn()
      .catch(() => ({ maintenance: false }))
      .then(({ maintenance }) => {
        if (maintenance) reloadForMaintenance();
        else if (this.state === 'checking') this.tryAfter(AFTER_LOSS);
      });
  }

  private disconnect(state: State) {
    wallClock.cancel(this.tryNow, this);
    this.connection?.drop();
    this.connection = undefined;
    this.state = state;
    this.pending.disconnected();
  }

  private giveUp(reason: string) {
    const told = [...this.gaveUp];
    this.gaveUp.clear();
    if (!this.pending.isEmpty) DebugManager.reportError(`重新连接失败: ${reason}`, '网络异常');
    tellAll(told.map((gaveUp) => () => gaveUp(new Error(reason))));
    this.drop(this.waiting.filter(({ lost }) => lost));
    if (!this.pending.isEmpty) this.startRound(NEXT_ROUND);
  }

  /** Neither these callers nor fleeting requests wait for another connection. */
  private drop(dropped: Waiting[]) {
    this.waiting = this.waiting.filter((each) => !dropped.includes(each));
    this.pending.loseFleeting();
    tellAll(dropped.flatMap(({ lost }) => lost ?? []));
  }
}

const reportLoss = (reason: string) => DebugManager.reportError(`WebSocket断开: ${reason}`, '网络异常');

/** A screen that fails over this message must not keep the connection from coming back. */
const raiseClosed = () => guarded(() => MessageManager.sendMessage('SOCKET_CLOSE_MSG'));
