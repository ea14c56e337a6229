import { buildSettings } from '../../core/buildSettings';
import { GameData } from '../../core/GameData';
import { guarded } from '../../engine/errors';
import { wallClock } from '../../engine/time/clock';
import { Pb } from '../../net/Pb';
import { PbHttp } from '../../net/PbHttp';
import { exitApp, hasNativeShell } from '../../phone/bridge';
import { operations } from '../../phone/operations';
import { NOTICE_TITLE, UpdateDialg } from '../dialogs/UpdateDialg';
import { messages } from '../messages';
import { firstNotice, inShanghai, noticeText } from './notice';

/** How long the public clock may take to answer. */
const PATIENCE = 500;

/** Whether the game can be played at all now: asked before each login, and when the connection is lost. */
export const maintenance = {
  /** Tells once whether the server is under maintenance. A server that can't be asked is not. */
  checkIn(callback: (maintained: boolean) => void) {
    GameData.channelId ||= '0';
    GameData.appVersion ||= '0';
    askServer().then((answer) => {
      GameData.CheckInData = answer;
      guarded(() => maintenance.hasMaintenanceBegun(callback));
    });
  },

  /** Tells, by the last answer of the server, whether its maintenance has begun. */
  hasMaintenanceBegun(callback: (begun: boolean) => void) {
    const notice = firstNotice();
    if (!notice) return callback(false);
    publicNow().then((now) => guarded(() => callback(inShanghai(notice.start_time) < now)));
  },

  /** The notice stays up when the work takes longer than announced. */
  showMaintenance() {
    const text = noticeText();
    if (text) new UpdateDialg(2, text, NOTICE_TITLE).popup();
    else messages.alert(firstNotice()?.content || '系统正在维护，请稍后再试。');
  },

  /** True when this version is too old to play: the player is sent to the store. */
  showForeceUpdate() {
    const { version_info } = GameData.CheckInData;
    if (!version_info || !hasNativeShell()) return false;
    if (version_info.is_expire) {
      Pb.log('有强制更新');
      sendToStore();
      return true;
    }
    const { hotfix_version } = version_info;
    if (hotfix_version && hotfix_version !== GameData.hotfix_version) Pb.log('有热更新');
    return false;
  },

  /** Where the login is. */
  getReqUrl: () => (GameData.IS_DEBUG ? GameData.DEBUG_URL : GameData.RELEASE_URL),
};

/** Apps for iOS must not end themselves, so there is no other button. */
function sendToStore() {
  const text = '检测到有版本更新，需更新版本后继续使用。';
  const { skipToAppstore } = operations;
  if (GameData.environment === 'ios') messages.alert(text, skipToAppstore, null, false);
  else messages.confirm(['update', text], skipToAppstore, null, exitApp, '退出应用', '去更新', false, false);
}

function askServer() {
  const { BASE_URL, channelId, appVersion } = GameData;
  const body = JSON.stringify({ channel_id: channelId, client_version: appVersion });
  return new Promise<typeof GameData.CheckInData>((told) => {
    const answered = (text: string) => {
      const { code, data } = parse(text);
      told((Number(code) === 0 && data) || {});
    };
    PbHttp.request(`${BASE_URL}/check_in`, 'post', body, answered, () => told({}));
  });
}

/**
 * The time of a public clock, for players set theirs as they like; the time of the device when that clock is late or
 * silent.
 */
const publicNow = () =>
  new Promise<number>((known) => {
    let now = Number.NaN;
    const answered = (text: string) => {
      now = Date.parse(parse(text).datetime);
    };
    PbHttp.request(`${buildSettings.timeServer}/api/timezone/Asia/Shanghai`, 'get', null, answered);
    wallClock.after(PATIENCE, () => known(Number.isNaN(now) ? wallClock.now() : now), {});
  });

function parse(text: string) {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}
