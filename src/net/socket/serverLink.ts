import { GameData } from '../../core/GameData';
import { guarded } from '../../engine/errors';
import { wallClock } from '../../engine/time/clock';
import { DebugManager } from '../DebugManager';
import { MessageManager } from '../MessageManager';
import { reloadForMaintenance, shell } from '../shell';
import { Connection } from './connection';
import { tellAll } from './tellAll';
import { addressOf, firstTries, type Try, triesAgain, WAIT_BEFORE_GIVING_UP } from './tries';

type GaveUp = (error: Error) => void;

interface Waiting {
  onReady: () => void;
  /** Who gives this doesn't wait for the next round, nor for the next connection. */
  lost?: () => void;
  /** Stays when a connection is lost, too. */
  lasts?: boolean;
}

/** The shortest wait after a connection that had opened. */
const AFTER_LOSS = 1_000;
/** After a round in vain, while something still has to arrive. */
const NEXT_ROUND = 30_000;

/**
 * Keeps one connection to the game server. There is one round of tries at a time, and who asks for a connection
 * between two of them begins it anew. A round ends when the server has accepted the player; an open socket is not
 * enough.
 */
export abstract class ServerLink {
  protected connection?: Connection;
  /** What is left of the round; absent while none is running. */
  private tries?: Try[];
  /** The next try is still to come. */
  private pausing = false;
  private waiting: Waiting[] = [];
  private readonly gaveUp = new Set<GaveUp>();

  protected abstract receive(text: string): void;
  /** What was sent stays unanswered. */
  protected abstract ended(): void;

  /** Where the last try went. */
  get currentSocket() {
    return DebugManager.socketUrl;
  }

  getStatus() {
    return this.connection?.isOpen ?? false;
  }

  /**
   * Runs `onReady` once the server has accepted the player. When a round ends in vain `onFailure` hears it, and
   * `onReady` waits for the next one. Who gives a `lost` doesn't wait: their `onReady` is dropped, and `lost` runs. A
   * connection lost meanwhile drops every `onReady`.
   */
  ensureConnected(onReady: () => void, onFailure?: GaveUp, lost?: () => void) {
    if (this.connection?.isReady) {
      onReady();
      return;
    }
    if (onFailure) this.gaveUp.add(onFailure);
    this.wait({ onReady, lost });
  }

  /** Runs `onReady` once the server has accepted the player, however many connections that takes. */
  protected outlast(onReady: () => void) {
    this.wait({ onReady, lasts: true });
  }

  /** What is asked for next must not overtake it. */
  protected get hasLasting() {
    return this.waiting.some(({ lasts }) => lasts);
  }

  private wait(waiting: Waiting) {
    this.waiting.push(waiting);
    this.hurry();
  }

  /** A player who asks for something doesn't sit out the pause between two tries. */
  hurry() {
    if (this.pausing && !this.connection) this.endTries();
    this.connectIfNeeded();
  }

  private connectIfNeeded() {
    if (this.waiting.length && !this.connection && !this.tries) this.reconnect(firstTries());
  }

  /** Ends the connection, or the tries to get one. Who waits goes on waiting. */
  cleanSocket() {
    // Until all have heard, nobody starts the next round.
    this.tries = [];
    this.endConnection();
    this.endTries();
  }

  /** The server has accepted the player, or there is none yet. */
  protected welcomed() {
    this.connection?.welcomed();
    this.endTries();
    this.gaveUp.clear();
    const ready = this.waiting;
    this.waiting = [];
    tellAll(ready.map(({ onReady }) => onReady));
  }

  /** Gives up a connection that is dead or refused, and tries again unless the server is being mended. */
  protected handleDisconnect(reason: string) {
    reportLoss(reason);
    this.tries ??= triesAgain();
    const dropped = this.waiting.filter(({ lasts }) => !lasts);
    this.waiting = this.waiting.filter(({ lasts }) => lasts);
    this.endConnection();
    tellLost(dropped);
    raiseClosed();
    shell
      .checkIn()
      .catch(() => ({ maintenance: false }))
      .then(({ maintenance }) => {
        if (maintenance) reloadForMaintenance();
        else this.scheduleNextReconnect(AFTER_LOSS);
      });
  }

  private reconnect(tries: Try[]) {
    this.tries = tries;
    this.scheduleNextReconnect();
  }

  private scheduleNextReconnect(atLeast = 0) {
    const next = this.tries?.[0];
    const wait = Math.max(next?.wait ?? WAIT_BEFORE_GIVING_UP, atLeast);
    if (next?.told) shell.tip('正在自动重连...');
    this.pausing = wait > 0;
    if (wait) wallClock.after(wait, this.tryNow, this);
    else this.tryNow();
  }

  private tryNow() {
    this.pausing = false;
    // After a login elsewhere, a new connection would throw out that other device.
    if (this.connection || !this.tries || GameData.offLineRes) return;
    const next = this.tries.shift();
    if (!next) return this.giveUp('重连失败：已达到最大尝试次数');
    const address = addressOf(next);
    if (!address) return this.giveUp('没有有效的WebSocket连接信息');
    DebugManager.socketUrl = address;
    try {
      this.connection = this.open(address);
    } catch {
      this.scheduleNextReconnect();
    }
  }

  private open(address: string) {
    return new Connection(address, {
      opened: () => this.opened(),
      received: (text) => this.receive(text),
      erred: (error) => DebugManager.reportError(`Socket connection error: ${error}`, '网络异常'),
      failed: () => {
        this.connection = undefined;
        this.scheduleNextReconnect();
      },
      closed: (reason) => this.closed(reason),
      lost: (reason) => this.handleDisconnect(reason),
    });
  }

  private opened() {
    if (GameData.MEMBER_TOKEN) {
      this.connection?.awaitWelcome();
      shell.greet(GameData.MEMBER_TOKEN);
    } else this.welcomed();
  }

  /**
   * A connection that was in use is opened again when somebody needs it. What was lost with it waits a moment: a
   * server that can't bear a request would else be called without end.
   */
  private closed(reason: string) {
    if (!this.connection?.ready) {
      this.handleDisconnect(reason);
      return;
    }
    reportLoss(reason);
    this.cleanSocket();
    raiseClosed();
    wallClock.after(AFTER_LOSS, this.connectIfNeeded, this);
  }

  private endConnection() {
    this.connection?.drop();
    this.connection = undefined;
    // What was on its way already comes first.
    const later = this.waiting;
    this.waiting = [];
    this.ended();
    this.waiting.push(...later);
  }

  private endTries() {
    this.tries = undefined;
    this.pausing = false;
    wallClock.cancel(this.tryNow, this);
  }

  private giveUp(reason: string) {
    this.endTries();
    const told = [...this.gaveUp];
    this.gaveUp.clear();
    const dropped = this.waiting.filter(({ lost }) => lost);
    this.waiting = this.waiting.filter(({ lost }) => !lost);
    tellAll(told.map((gaveUp) => () => gaveUp(new Error(reason))));
    tellLost(dropped);
    if (this.hasLasting) wallClock.after(NEXT_ROUND, this.connectIfNeeded, this);
  }
}

const tellLost = (dropped: Waiting[]) => tellAll(dropped.flatMap(({ lost }) => lost ?? []));

const reportLoss = (reason: string) => DebugManager.reportError(`WebSocket断开: ${reason}`, '网络异常');

/** A screen that fails over it must not keep the connection from coming back. */
const raiseClosed = () => guarded(() => MessageManager.sendMessage('SOCKET_CLOSE_MSG'));
