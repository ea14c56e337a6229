/*
 * Adds two helpers to the login view: one counts taps on `testBox` and calls back at the third,
 * the other fills `serverList` from a web request and points the game's addresses at the tapped
 * row. Their state lives in local variables that the handlers share.
 */
import { GameData } from '../../core/GameData';
import { wallClock } from '../../engine/time/clock';
import { PbHttp } from '../../net/PbHttp';
import type { LoginViewUI } from './LoginViewUI';

const TAPS = 3;
const WITHIN = 1000;

/** Three quick taps on a hidden place let testers in while the server is under maintenance. */
export function hearTester({ testBox }: LoginViewUI, testing: () => void) {
  let taps = 0;
  const forget = () => {
    taps = 0;
  };
  const count = () => {
    wallClock.after(WITHIN, forget, testBox);
    if (++taps < TAPS) return;
    // Back to zero first, so another call of `testing` takes three more taps.
    forget();
    testing();
  };
  testBox.on('click', count, testBox);
}

/** Debug builds choose among the servers that are up, the newest first. */
export function offerServers(view: LoginViewUI) {
  const { serverList } = view;
  let servers: [name: string, address: string][] = [];
  serverList.onCellTap = (index) => {
    serverList.selectedIndex = index;
    GameData.DEBUG_URL = servers[index][1];
    GameData.WEB_URL = `${GameData.DEBUG_URL}/api/account_login`;
  };
  PbHttp.request(`${GameData.STANDBY_URL}/rc_ope/select_server`, 'get', null, (text) => {
    // The answer may arrive after the view has closed.
    if (view.isClose) return;
    servers = Object.entries(readServers(text)).reverse();
    if (!servers.length) return;
    serverList.show(servers, ({ nameTxt, chosen }, [name], index) => {
      nameTxt.text = name;
      chosen.visible = index === serverList.selectedIndex;
    });
    serverList.selectedIndex = 0;
    serverList.visible = true;
  });
}

/**
 * Text that isn't JSON, or has no `available_server`, gives an empty record, and the caller then
 * doesn't show the list.
 */
function readServers(text: string): Record<string, string> {
  try {
    return JSON.parse(text).available_server ?? {};
  } catch {
    return {};
  }
}
