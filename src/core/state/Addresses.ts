import { buildSettings } from '../buildSettings';

const { debug, gameServer, standbyServer, developmentServer, contentServer } = buildSettings;

/** Where the servers are, and what the login says about the connection. */
export class Addresses {
  BASE_URL = debug ? developmentServer : gameServer;
  STANDBY_URL = debug ? developmentServer : standbyServer;
  /** Bases of the login: of releases, of debug builds, and the one that debug builds put into reports. */
  RELEASE_URL = `${gameServer}/ope`;
  DEBUG_URL = `${developmentServer}/rc_ope`;
  RC_URL = `${developmentServer}/rc_ope`;
  WEB_URL = `${debug ? this.DEBUG_URL : this.RELEASE_URL}/api/account_login`;
  /** Paths below it begin with "/assets/imgs/", "/assets/sounds/" or "/assets/videos/". */
  ASSETS_URL = contentServer;

  SOCEKT_URL = '';
  SOCKET_PORT = 0;
  /** A whole address, which goes before host and port. */
  SOCKET_WHOLE_URL?: string;
  WEB_PORT = 0;
  /** Says to the server who plays. Like the next two it belongs in no log and no report. */
  MEMBER_TOKEN = '';
  /** Lets the player of this page in the next time. Another one may have logged in on the device since. */
  LOGIN_TOKEN = '';
  Key?: string;
  Mobile: string | number = '';
  /** What the server's clock showed at the login, and the device's at that moment. */
  ServerTime: string | number = 0;
  serverTimeHeard = 0;
  /** Why the server ended the login: 304 for a login elsewhere, 402 when it ran out. */
  offLineRes?: number;
  Op_Code?: string;
  Total_Time?: unknown;
  Last_Time?: unknown;
}
