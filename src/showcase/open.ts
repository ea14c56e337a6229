import { openScreen } from '../app/openScreen';
import { GameData } from '../core/GameData';
import { startEngine } from '../engine/browser/start';
import { loadAtlasMap, loadVersions } from '../engine/load/load';
import { page } from '../engine/page';
import { PbSocket } from '../net/PbSocket';
import { SCREENS } from '../screens';
import { PbServiceManager } from '../service/PbServiceManager';
import { loadTables } from './loadTables';
import { allSamples } from './samples';

/** The guide is over. Samples that show it set their own step. */
const GUIDE_OVER = 26;

/** Opens one screen by its name, logged in as "demo" or `&as=` somebody else; only in development, for pictures and tries. */
export async function open(name: string) {
  let shown = false;
  const samples = await allSamples();
  const names = Object.keys({ ...SCREENS, ...samples }).sort();
  try {
    await startEngine();
    await new Promise<void>((ready) => loadVersions(() => loadAtlasMap(ready)));
    const player = new URLSearchParams(location.search).get('as') ?? 'demo';
    await Promise.all([logIn(player), loadTables()]);
    GameData.guideStep = GUIDE_OVER;
    if (!names.includes(name)) throw new Error(unknown(name, names));
    // A screen without a sample is opened like one that needs no arguments.
    if (Object.hasOwn(samples, name)) await samples[name]();
    else await openScreen(name as 'BagDialog');
    page.started();
    shown = true;
  } finally {
    // The script that takes the picture waits for this.
    Object.assign(globalThis, { ciyu: { shown, names } });
  }
}

function unknown(name: string, names: string[]) {
  const alike = names.filter((each) => each.toLowerCase().includes(name.toLowerCase()));
  const hint = alike.length ? `There are: ${alike.join(', ')}` : '"npm run shot" lists all';
  return `There is no screen "${name}". ${hint}`;
}

async function logIn(AccountName: string) {
  const body = JSON.stringify({ AccountName, LoginPwd: '123456', SysType: 0, channel_id: 401 });
  const answer = await fetch('/ope/api/account_login', { method: 'POST', body });
  const login = await answer.json();
  GameData.SOCKET_WHOLE_URL = login.WebSocketUrl;
  GameData.SOCEKT_URL = login.WebSocketAddr;
  GameData.WEB_PORT = login.WebPort;
  GameData.MEMBER_TOKEN = login.MemberToken;
  await new Promise<void>((ready, failed) => PbSocket.ensureConnected(ready, failed));
  await PbServiceManager.accountService.accountInfoRequest();
}
