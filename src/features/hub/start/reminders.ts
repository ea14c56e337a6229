import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { timeToStartOver } from '../../../core/resetWindow';
import { compareVersion } from '../../../core/rules/compareVersion';
import { storage } from '../../../core/storage';

/** The last versions of the app that lack something. */
const OUTDATED = { android: '3.9.4', ios: '1.12' };

/** The reminder that the account can start over goes on where the last run left it. */
export function resumeResetReminder() {
  if (timeToStartOver() && !storage.getItem('skipResetTip')) GameData.startResetTimer();
}

export function warnOfOldVersion() {
  const { environment, appVersion } = GameData;
  if (environment === 'web' || !appVersion || compareVersion(appVersion, OUTDATED[environment]) > 0) return;
  Tool.alert('当前版本过低，部分功能可能无法正常使用，请及时前往应用商店或者官网更新至最新版本。');
}
