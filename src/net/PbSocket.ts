import { GameData } from '../core/GameData';
import { withErrorsTo } from '../engine/errors';
import { type SocketResponse, takeIn } from './answers';
import { DebugManager } from './DebugManager';
import { Pb } from './Pb';
import type { Frame } from './protocol';
import { InterfacePath } from './protocol/InterfacePath';
import type { SocketData } from './SocketData';
import { alertAndReload, withLoss } from './shell';
import { AnswerTimes } from './socket/answerTimes';
import { errorText } from './socket/errorText';
import { readFrame, unpackData } from './socket/frame';
import { type End, isLoggedIn, type Pending } from './socket/pendingRequests';
import { ServerLink } from './socket/serverLink';

const GREETING = InterfacePath.Account_Init;
/** The server closes the line on a longer request, in bytes. Such a request would come back again and again. */
const LONGEST = 1 << 20;

/** Codes that end the login, whatever was asked. */
const LOGIN_ENDED = new Map([
  [304, '连接断开，请检查账号是否在其他设备登录，点击确定重新连接！'],
  [402, '登录状态已过期，请重新登录！'],
]);

/** The line to the game server: requests go out, and answers find their askers. */
class GameSocket extends ServerLink {
  private readonly times = new AnswerTimes();

  /**
   * Sends now, or as soon as there is a connection and nothing waits before this request. `end` hears the outcome,
   * exactly once.
   */
  request(record: Pick<SocketData, 'getData'>, end?: End, isWanted?: () => boolean) {
    const asked = record.getData();
    const request = this.pending.add(asked, end, isWanted);
    if (this.getStatus()) {
      if (asked.Path === GREETING || request === this.pending.next) this.send(request);
    } else if (isLoggedIn()) this.hurry();
    else this.pending.lose([request]);
  }

  /** A request that pays or counts is still on its way. */
  get hasUnsaved() {
    return this.pending.hasChanges && !GameData.offLineRes;
  }

  protected sendOn() {
    while (this.isReady && this.pending.next) this.send(this.pending.next);
  }

  private send(request: Pending) {
    const text = JSON.stringify(request.asked);
    if (!request.isWanted() || new Blob([text]).size > LONGEST) return this.pending.lose([request]);
    request.isSent = true;
    this.times.sent(request.asked.Path);
    try {
      this.connection?.send(text);
    } catch (error) {
      DebugManager.reportError(error);
      this.handleDisconnect(`发送请求失败: ${errorText(error)}`);
    }
  }

  protected receive(text: string) {
    if (text === 'null' || text === '1') return;
    let frame: SocketResponse | null | undefined;
    const report = (error: unknown) =>
      DebugManager.reportError(`数据解密失败: ${errorText(error)}`, '解密失败', { data: text });
    // A screen that fails over news is no reason to start the game anew.
    const screenFailed = (error: unknown) => {
      console.error(error);
      report(error);
    };
    try {
      const read = readFrame(text, frameKey());
      frame = read;
      if (read) withErrorsTo(screenFailed, () => this.handle(read, text));
    } catch (error) {
      Pb.log(error);
      report(error);
      if (frame === undefined) this.pending.answered(pathIn(text))?.end?.(undefined, true);
    }
    this.sendOn();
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
    const request = this.pending.answered(frame.Path);
    this.times.answered(frame);
    let answer: Frame | undefined;
    try {
      answer = takeIn(frame, request?.asked);
    } finally {
      // The asker hears the answer also when somebody who heard of it has failed.
      request?.end?.(answer);
    }
    if (frame.Path === GREETING && this.state === 'greeting') this.readWelcome(frame);
  }

  /**
   * The welcome is told after the services have read the player's data, so callers who waited for the connection find
   * it there.
   */
  private readWelcome({ Code, Data }: SocketResponse) {
    if (Code === 200 && (Data as { User?: object } | undefined)?.User) this.welcomed();
    else this.handleDisconnect(`Account.Init响应失败: ${Code ?? '未知'}`);
  }
}

/** Encrypted messages come only after the first greeting, which brings their key. */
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

export const PbSocket = new GameSocket();
