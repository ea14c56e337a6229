/** Absent where no build tool has prepared the code, as in scripts. */
const given: Record<string, string | undefined> = import.meta.env ?? {};

/** Mostly the game's own server, which brings page, content and answers from one address. */
const here = globalThis.location?.origin ?? 'http://localhost:8700';
const gameServer = given.VITE_GAME_SERVER || here;
const webSite = given.VITE_WEB_SITE || gameServer;

/** What a build may set, as `VITE_...` in its environment. */
export const buildSettings = {
  /** Talks to the development server, and leaves errors to the browser's own tools. */
  debug: given.VITE_DEBUG === 'true',
  gameServer,
  /** Takes reports, and the login while the game server can't. */
  standbyServer: given.VITE_STANDBY_SERVER || gameServer,
  /** The game's site, with its legal pages. */
  webSite,
  /** What parents read about the game. */
  homePage: given.VITE_HOME_PAGE || `${webSite}/${encodeURIComponent('关于我们')}.htm`,
  /** Where phones get the app: a page, and the picture of a code to scan. Not offered where they are missing. */
  androidApp: given.VITE_ANDROID_APP || '',
  appleAppCode: given.VITE_APPLE_APP_CODE || '',
  /** The picture of a code by which parents reach those who help. Not offered where it is missing. */
  serviceCode: given.VITE_SERVICE_CODE || '',
  /** Where friends who were invited open their account. */
  invitePage: given.VITE_INVITE_PAGE || given.VITE_WEB_SITE || here,
  /** Who runs this site, with the numbers under which it is registered. */
  siteOwner: given.VITE_SITE_OWNER || '',
  siteRegister: given.VITE_SITE_REGISTER || 'https://beian.miit.gov.cn/',
  /** Tells the time of Shanghai, whatever the player's clock says. */
  timeServer: given.VITE_TIME_SERVER || gameServer,
  developmentServer: given.VITE_DEVELOPMENT_SERVER || gameServer,
  /** Pictures, voices and videos that are not packed with the game. */
  contentServer: given.VITE_CONTENT_SERVER || gameServer,
  /** What the names of test accounts have in common. */
  testAccountMark: given.VITE_TEST_ACCOUNT_MARK || '',
};
