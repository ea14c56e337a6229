/*
 * Plays one story on the login screen: ann's connection breaks just after it opened, then ben taps
 * his own face while the login server is slow. Logins go through loginServer, connections through
 * gameServer, and the test fires the socket events by hand. The greetings kept with each
 * connection show at the end who was let in on which one.
 */
import { expect, it, vi } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { GameData } from '../../../src/core/GameData';
import { type StorageKey, storage } from '../../../src/core/storage';
import { LoginView } from '../../../src/features/login/LoginView';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { webSocket } from '../../../src/net/socket/webSocket';
import '../../../src/service/PbServiceManager';
import { step, useFiles } from '../../support/engine';
import { insideApp } from '../../support/phoneApp';
import { tap } from '../../support/player';
import { standIns } from '../../support/standIn';
import { ACCEPTED, loginServer } from './loginServer';

GameConfig.init();
GameData.IS_DEVELOP = false;
useFiles({ 'json/story.json': [] });
setScreens(standIns('NewMainScene', 'NewStoryView'));

/** Each connection to the game server, with the players whom it was greeted for. */
function gameServer() {
  // Grows by one with each call of open, so its length counts the connections tried.
  const lines: (WebSocket & { greeted: string[] })[] = [];
  vi.spyOn(webSocket, 'open').mockImplementation(() => {
    const greeted: string[] = [];
    const send = (text: string) => greeted.push(JSON.parse(text).MemberToken);
    // The app puts its handlers on this object. Neither send nor close changes readyState; the
    // test alone does.
    const line = { greeted, readyState: 0, send, close() {} } as unknown as (typeof lines)[number];
    lines.push(line);
    return line;
  });
  return lines;
}

it('in the phone app a child whose line breaks on the way in leaves the tablet to the next one, who taps the own face', async () => {
  insideApp('android');
  const ben = { type: '1', name: 'ben', token: 'of ben', nickName: '小本', face: '103', place: 1 };
  const kept = {
    loginType: '1',
    userName: 'ann',
    LoginToken: 'of ann',
    playersBefore: JSON.stringify([ben]),
  };
  // Must be stored before LoginView is built. ann becomes the first cell and ben the second.
  for (const [key, text] of Object.entries(kept)) storage.setItem(key as StorageKey, text);
  const server = loginServer();
  const lines = gameServer();
  const view = new LoginView();
  view.show();

  server.answers.tokenlogin = { ...ACCEPTED, MemberToken: 'ann' };
  tap(view.playerList.shownCells[0]);
  await step(100);
  const [line] = lines;
  // readyState changes before the handler runs, as on a real socket: 1 is open, 3 is closed, and
  // code 1006 means a break without a closing handshake.
  Object.assign(line, { readyState: 1 }).onopen?.({} as Event);
  Object.assign(line, { readyState: 3 }).onclose?.({ code: 1006 } as CloseEvent);
  await step(100);

  let answer = (_: unknown) => {};
  // The executor runs at once, so answer is already the resolver when ben taps.
  server.answers.tokenlogin = new Promise((late) => {
    answer = late;
  });
  tap(view.playerList.shownCells[1]);
  await step(9000);
  // Still 1 after nine seconds: ann's broken line was not opened again while ben's login was
  // pending.
  const whileBenWaits = lines.length;
  answer({ ...ACCEPTED, MemberToken: 'ben' });
  await step(100);
  Object.assign(lines[lines.length - 1], { readyState: 1 }).onopen?.({} as Event);
  expect([whileBenWaits, lines.map(({ greeted }) => greeted)]).toEqual([1, [['ann'], ['ben']]]);
});
