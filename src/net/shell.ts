import { assign } from '../engine/assign';
import { warn } from '../engine/log';
import { page } from '../engine/page';
import { wallClock } from '../engine/time/clock';

const TO_READ = 2_000;

/**
 * All that the connection needs of services and screens above it. They hand it in at start, tests hand in a recorder.
 */
interface Shell {
  /** `untilRead`: no later alert answers this one. */
  alert(text: string, done?: () => void, untilRead?: boolean): void;
  tip(text: string): void;
  checkIn(): Promise<{ maintenance: boolean }>;
  /** Starts the game anew, once all requests on their way have arrived. */
  reload(): void;
  /** Sends "Account.Init": called after each opening of the connection. */
  greet(memberToken: string): void;
}

export const shell: Shell = {
  alert: warn,
  tip: warn,
  checkIn: async () => ({ maintenance: false }),
  reload: () => page.reload(),
  greet: () => warn('No service sends the greeting.'),
};

let reloads = false;

export function setShell(parts: Partial<Shell>) {
  assign(shell, parts);
  reloads = false;
}

/**
 * For an end of the run that several notice at once. A second alert would close the first one and so load the game
 * again before anybody could read it: the first reason is the one that shows.
 */
export function alertAndReload(text: string, reload = () => shell.reload()) {
  if (reloads) return;
  reloads = true;
  shell.alert(text, reload, true);
}

/** For an end after which nothing arrives any more. */
export const withLoss = (text: string) => (page.hasUnsaved() ? `${text}刚才的成绩可能没来得及保存。` : text);

export const reloadForMaintenance = () =>
  alertAndReload(withLoss('系统正在维护，刷新查看详细内容。'), () => page.reload());

export const reloadToConnect = () =>
  alertAndReload('连接断开，请检查当前网络环境是否稳定，点击确定重新连接！');

/** For a page that has lost its files to a new game: there is nothing to decide. */
export function reloadRenewed() {
  if (reloads) return;
  reloads = true;
  shell.tip('游戏更新啦，马上接着玩！');
  wallClock.after(TO_READ, shell.reload, shell);
}
