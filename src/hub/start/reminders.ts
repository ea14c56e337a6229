import { GameData } from '../../core/GameData';
import { compareVersion } from '../../core/rules/compareVersion';
import { storage } from '../../core/storage';
import { wallClock } from '../../engine/time/clock';
import { Tool } from '../../util/Tool';

/** The last versions of the app that lack something. */
const OUTDATED = { android: '3.9.4', ios: '1.12' };

/** For an hour after the newbie guide the account can be reset. The reminder goes on where the last run left it. */
export function resumeResetReminder() {
  const end = Number(storage.getItem('guideEndTime'));
  if (!end) return;
  const passed = wallClock.now() - end;
  if (passed >= GameData.ResetEndTime) storage.removeItem('guideEndTime');
  else if (passed < GameData.ResetTipTime && !storage.getItem('skipResetTip')) GameData.startResetTimer();
}

export function warnOfOldVersion() {
  const { environment, appVersion } = GameData;
  if (environment === 'web' || !appVersion || compareVersion(appVersion, OUTDATED[environment]) > 0) return;
  Tool.alert('当前版本过低，部分功能可能无法正常使用，请及时前往应用商店或者官网更新至最新版本。');
}
