import { buildSettings } from '../buildSettings';
import { channelData } from '../tables/channelData';

/** What the operators announce; an entry that has begun keeps players out. */
export interface Maintenance {
  start_time: string;
  end_time: string;
  content: string;
}

/** How the game was built, and where it runs. */
export class Environment {
  IS_DEVELOP = true;
  IS_DEBUG = buildSettings.debug;
  /** Answers may come encrypted. */
  IS_DECRYPT = false;
  /** Word modes answer their own questions. */
  IS_AUTO_ANSWER?: boolean;
  /** Accounts with this text in their name try things out. Empty: there are none. */
  testAccountMark = buildSettings.testAccountMark;

  environment: 'web' | 'ios' | 'android' = 'web';
  appVersion?: string;
  hotfix_version = '1.1';
  /** May come as a text or a number: ask `isChannel`. */
  channelId: string | number = '0';
  channelData = channelData;

  isWxInstall = false;
  /** The app around the game can judge speech. */
  withEngine = false;
  /** Stores that allow only a part of the game set both. */
  isXiaoMiPlat = false;
  isZozezePlat = false;
  platformSrc = '';
  adToken = '';
  AndriodDeviceId = '';
  UmId = '';

  /** The last answer of the maintenance check. */
  CheckInData: {
    maintenance_info?: Record<string, Maintenance>;
    version_info?: { is_expire?: unknown; hotfix_version?: string };
  } = {};
  enterTime?: number;
}
