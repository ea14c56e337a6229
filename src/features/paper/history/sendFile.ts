import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { compareVersion } from '../../../core/rules/compareVersion';
import { page } from '../../../engine/page';

/** The first apps that pass files on. */
const SENDS_SINCE = { ios: '1.17', android: '3.9.15' };

function appSends() {
  const { environment, appVersion } = GameData;
  return environment !== 'web' && compareVersion(appVersion || '0', SENDS_SINCE[environment]) >= 0;
}

/** Gives the player the file. An app that is too old for that can only show its code. */
export function sendFile(address: string, name: string, showCode: () => void) {
  if (!Tool.hasNativeShell()) page.open(address);
  else if (appSends()) Tool.downloadAndSendFile(address, `${name}.pdf`);
  else showCode();
}
