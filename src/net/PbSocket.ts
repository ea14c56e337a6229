import { GameData } from '../core/GameData';
import { wallClock } from '../engine/time/clock';
import { type SocketResponse, takeIn } from './answers';
import { DebugManager } from './DebugManager';
import { Pb } from './Pb';
import { type Frame, isDoneOnce, isLasting } from './protocol';
import { alertAndReload, withLoss } from './shell';
import { errorText } from './socket/errorText';
import { readFrame, unpackData } from './socket/frame';
import { type Asked, type End, PendingRequests } from './socket/pendingRequests';
import { ServerLink } from './socket/serverLink';

const GREETING = 'Account.Init';
const SLOW = 5_000;
const SWEEP_EVERY = 60_000;
/** The server keeps the last 50 answers for who has to ask again. */
const MOST_AT_ONCE = 16;
/** The server closes the line on a longer request, in bytes. That one would come back again and again. */
const LONGEST = 1 << 20;

/** These end the login, whatever was asked. */
const LOGIN_ENDED = new Map([
  [304, '连接断开，请检查账号是否在其他设备登录，点击确定重新连接！'],
  [402, '登录状态已过期，请重新登录！'],
]);

/** The line to the game server. It pairs each answer with its request: answers of one path come in order. */
class GameSocket extends ServerLink {
  private readonly pending = new PendingRequests();
  /** Numbers of requests go on rising when the page is loaded anew. */
  private lastId = Date.now();
  private unsaved = 0;
  /** Changes that are on their way. The others go out as answers come in. */
  private changing = 0;
  private readonly queue: { go: () => void; changes?: boolean }[] = [];

  constructor() {
    super();
    wallClock.every(SWEEP_EVERY, this.reportUnanswered, this);
  }

  /**
   * Sends now, or as soon as there is a connection. `end` hears what came of it, exactly once. What changes nothing is
   * sent again only while `isWanted`: else all that was opened and closed on a lost line would be asked for after it.
   */
  request(wish: Asked, end?: End, isWanted = () => true) {
    if (!isLasting(wish.Path)) return this.ask(wish, end);
    if (isDoneOnce(wish.Path)) this.change({ RequestId: ++this.lastId, ...wish }, end);
    else this.queue.push({ go: () => (isWanted() ? this.ask(wish, end, isWanted) : end?.(undefined, true)) });
    this.sendOn();
    if (this.queue.length) this.hurry();
  }

  private change(asked: Asked, end?: End) {
    const ended: End = (answer, isLost) => {
      this.unsaved--;
      this.changing--;
      this.sendOn();
      end?.(answer, isLost);
    };
    this.unsaved++;
    const go = () => {
      this.changing++;
      this.ask(asked, ended);
    };
    this.queue.push({ go, changes: true });
  }

  /** A question about what was changed before it must not overtake the change. */
  private sendOn() {
    while (this.queue.length && !(this.queue[0].changes && this.changing >= MOST_AT_ONCE))
      this.queue.shift()?.go();
  }

  /** What pays or counts is still on its way. */
  get hasUnsaved() {
    return this.unsaved > 0 && !GameData.offLineRes;
  }

  /** One that is sent again keeps its number. */
  private ask(asked: Asked, end?: End, isWanted = () => true) {
    const again = () => (isWanted() ? this.ask(asked, end, isWanted) : end?.(undefined, true));
    if (this.getStatus() && (asked.Path === GREETING || !this.hasLasting)) this.send(asked, again, end);
    else if (!GameData.MEMBER_TOKEN || GameData.offLineRes) end?.(undefined, true);
    else if (isLasting(asked.Path)) this.outlast(again);
    else this.ensureConnected(again, reportNoConnection, () => end?.(undefined, true));
  }

  protected receive(text: string) {
    if (text === 'null' || text === '1') return;
    let frame: SocketResponse | null | undefined;
    try {
      frame = readFrame(text, frameKey());
      if (frame) this.handle(frame, text);
    } catch (error) {
      const failure = `数据解密失败: ${errorText(error)}`;
      Pb.log(error);
      DebugManager.reportError(failure, '解密失败', { data: text });
      if (frame === undefined) this.pending.answered(pathIn(text)).end?.(undefined, true);
    }
  }

  protected ended() {
    this.pending.loseAll();
  }

  private send(asked: Asked, again: () => void, end?: End) {
    const text = JSON.stringify(asked);
    if (new Blob([text]).size > LONGEST) return end?.(undefined, true);
    try {
      this.pending.add(asked, end, isLasting(asked.Path) ? again : undefined);
      this.connection?.send(text);
    } catch (error) {
      DebugManager.reportError(error);
      this.handleDisconnect(`发送请求失败: ${errorText(error)}`);
    }
  }

  private handle(frame: SocketResponse, text: string) {
    try {
      unpackData(frame);
    } catch (error) {
      const report = `【接收压缩数据】解压失败: ${errorText(error)}`;
      DebugManager.reportError(report, '解压缩失败', { data: text });
    }
    const ended = LOGIN_ENDED.get(frame.Code);
    if (ended) endLogin(frame.Code, ended);
    else if (frame.Path === 'Client.HeartBeat') this.connection?.alive();
    else if (frame.Path) this.pass(frame);
  }

  private pass(frame: SocketResponse) {
    const { Path, RequestTime, RespTime } = frame;
    const { asked, end, duration } = this.pending.answered(Path);
    if (duration > SLOW) {
      const details = { interface: Path, duration, RequestTime, RespTime };
      DebugManager.reportError(`接口响应过慢: ${Path}, 耗时: ${duration}ms`, '慢请求统计', details);
    }
    const { connection } = this;
    let answer: Frame | undefined;
    try {
      answer = takeIn(frame, asked);
    } finally {
      // Also when somebody who heard of it has failed.
      end?.(answer);
    }
    if (Path === GREETING && connection === this.connection && !connection?.ready) this.readWelcome(frame);
  }

  /** Comes after the services have read the player's data, so who waited for the connection finds it there. */
  private readWelcome({ Code, Data }: SocketResponse) {
    if (Code === 200 && (Data as { User?: object } | undefined)?.User) this.welcomed();
    else this.handleDisconnect(`Account.Init响应失败: ${Code ?? '未知'}`);
  }

  private reportUnanswered() {
    const requests = this.pending.takeUnanswered();
    if (requests.length)
      DebugManager.reportError(`发现 ${requests.length} 个请求超时未响应`, '请求超时统计', { requests });
  }
}

/** Encrypted messages come only after the first greeting, which brings what opens them. */
function frameKey() {
  const { IS_DECRYPT, Key, userInfoModule } = GameData;
  return IS_DECRYPT && Key && userInfoModule ? { accountId: userInfoModule.accountId, iv: Key } : undefined;
}

/** The path of a message that can't be read, where that much of it is sound. */
const pathIn = (text: string) => /^\s*{\s*"Path"\s*:\s*"([^"]+)"/.exec(text)?.[1] ?? '';

function endLogin(code: number, text: string) {
  const told = withLoss(text);
  GameData.offLineRes = code;
  if (code === 304) DebugManager.reportError('收到304，被踢下线', '网络异常');
  alertAndReload(told);
}

const reportNoConnection = (error: Error) =>
  DebugManager.reportError(`重新连接失败: ${error.message}`, '网络异常');

export const PbSocket = new GameSocket();
