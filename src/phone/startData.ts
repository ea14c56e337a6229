import { GameData } from '../core/GameData';
import { compareVersion } from '../core/rules/compareVersion';
import { assign } from '../engine/assign';
import { Pb } from '../net/Pb';

/** From these versions on, the app's server answers encrypted. */
const ENCRYPTS_SINCE = { ios: '1.16', android: '3.9.13' };

/** Takes over what the app tells of itself at start. */
export function takeStartData(
  isWxInstall: unknown,
  appVersion: string,
  channelId?: string,
  platformSrc?: string,
  adToken?: string,
) {
  Pb.log(`isWxInstall:${isWxInstall}`);
  const { environment } = GameData;
  assign(GameData, {
    // "0" or "1", or any other text for yes.
    isWxInstall: !!isWxInstall && Number(isWxInstall) !== 0,
    appVersion,
    channelId: channelId || '',
    platformSrc: platformSrc || '',
    adToken: adToken || '',
    IS_DECRYPT: environment !== 'web' && compareVersion(appVersion, ENCRYPTS_SINCE[environment]) !== -1,
    withEngine: true,
  });
}
