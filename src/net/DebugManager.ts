import { GameData } from '../core/GameData';
import { onUncaught } from '../engine/errors';
import { wallClock } from '../engine/time/clock';
import { dateText } from './dateText';
import { PbHttp } from './PbHttp';
import { redactedJson } from './redact';
import { alertAndReload } from './shell';

const KEPT_ACTIONS = 20;
const CAUGHT_ERRORS = 5;
const STACK_LENGTH = 500;

/** What the operators read of a player's device. */
interface ErrorReport {
  account: number | string;
  /** Milliseconds since the start; debug builds don't count them. */
  runtime: number | null;
  channel: number | string;
  appversion?: string;
  plat: string;
  msg: string;
  baseUrl: string;
  /** The address of the last try to connect. */
  socketUrl?: string;
  stack: unknown;
  actionlist: string;
  extraInfo?: Record<string, unknown>;
}

let caught = 0;

/** Tells the operators what goes wrong on players' devices, with the last things that the player did. */
export const DebugManager = {
  /** The newest first. */
  actionList: [] as string[],
  /** The address of the last try to connect. */
  socketUrl: undefined as string | undefined,

  /** Catches errors that nobody caught. Debug builds leave them to the browser's own tools. */
  init() {
    GameData.enterTime = wallClock.now();
    caught = 0;
    globalThis.onerror = (message, _source, _line, _column, error) => reportUncaught(String(message), error);
    onUncaught((error) => reportUncaught(textOf(error), error));
  },

  addAction(text: string) {
    this.actionList.unshift(`${text}|${dateText(new Date(wallClock.now()))}`);
    this.actionList.length = Math.min(this.actionList.length, KEPT_ACTIONS);
  },

  reportError(text: unknown, category = '主动上报', extraInfo?: Record<string, unknown>) {
    const report: ErrorReport = {
      ...whoAndWhere(),
      msg: `${category}：${textOf(text)}`,
      baseUrl: GameData.IS_DEBUG ? GameData.RC_URL : GameData.RELEASE_URL,
      socketUrl: this.socketUrl,
      stack: text,
      actionlist: trail(),
      extraInfo,
    };
    send(redactedJson(report));
  },
};

/** The first five errors of a run are reported, and the player starts anew. Without its value an error tells nothing. */
function reportUncaught(message: string, error: unknown) {
  if (caught++ >= CAUGHT_ERRORS || !error) return;
  const stack = String((error as Error).stack ?? error).slice(0, STACK_LENGTH);
  const report: Omit<ErrorReport, 'baseUrl'> = { ...whoAndWhere(), msg: message, stack, actionlist: trail() };
  send(redactedJson(report).replaceAll("'", ''));
  alertAndReload('系统出现错误，点击确定将上报错误并重启应用，若该问题反复出现，请联系客服！');
}

const whoAndWhere = () => ({
  account: GameData.accountInfoModule?.accountId ?? '未登录成功',
  runtime: GameData.enterTime === undefined ? null : wallClock.now() - GameData.enterTime,
  channel: GameData.channelId,
  appversion: GameData.appVersion,
  plat: GameData.environment,
});

const trail = () => DebugManager.actionList.join('<---');

const textOf = (value: unknown) =>
  typeof value === 'object' && !(value instanceof Error) ? redactedJson(value) : String(value);

const send = (report: string) =>
  PbHttp.request(
    `${GameData.STANDBY_URL}/${GameData.IS_DEBUG ? 'rc_act_record' : 'act_record'}/`,
    'post',
    report,
  );
