/*
 * Plays one account against the test server over a real `ws` connection. The login result fills
 * `GameData`, the socket connects with it, two requests go out, and a second client then plays as
 * the same player. The callbacks given to the shell collect the alerts and tips, so the test can
 * compare what the player is told.
 */
import { afterAll, expect, test } from 'vitest';
import { WebSocket } from 'ws';
import { GameData } from '../../src/core/GameData';
import { PbSocket } from '../../src/net/PbSocket';
import { setShell } from '../../src/net/shell';
import { type Socket, webSocket } from '../../src/net/socket/webSocket';
import { PbServiceManager } from '../../src/service/PbServiceManager';
import { Client, closeAll, logIn, serve } from '../server/client';
import { waitFor } from '../support/waitFor';

afterAll(async () => {
  PbSocket.cleanSocket();
  await closeAll();
});

test('a player logs in, asks, and is sent away by a login elsewhere', async () => {
  const alerts: string[] = [];
  const tips: string[] = [];
  setShell({ alert: (text) => alerts.push(text), tip: (text) => tips.push(text) });
  webSocket.open = (address) => new WebSocket(address) as unknown as Socket;
  const server = await serve();
  const login = await logIn(server.url, 'player');
  // Must stand in `GameData` before `ensureConnected`, which is given neither address nor token.
  Object.assign(GameData, {
    STANDBY_URL: server.url,
    SOCKET_WHOLE_URL: login.WebSocketUrl,
    MEMBER_TOKEN: login.MemberToken,
    IS_DEVELOP: false,
  });

  await new Promise<void>((ready) => PbSocket.ensureConnected(ready));
  const { accountId } = GameData.userInfoModule;
  expect(accountId).toBeGreaterThan(0);
  const info = await PbServiceManager.accountService.accountInfo({}, { AccountId: accountId });
  expect(info).toMatchObject({ Code: 200, UserInfo: { AccountId: accountId } });

  // Only other servers offer it.
  expect(await PbServiceManager.accountService.addCoin({}, { Coin: 500 })).toBeUndefined();
  expect(tips).toEqual(['没有这个操作']);

  await Client.play(server, 'player');
  // The news comes over the player's own connection, which `Client.play` doesn't wait for, so the
  // check repeats.
  await waitFor(() => expect(alerts).toHaveLength(1));
  expect(GameData.offLineRes).toBe(304);
});
