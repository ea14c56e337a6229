/*
 * Starts the game's client inside a test, in the order that its parts need: tools and settings
 * first, then a socket from `ws` and the addresses, then the login, and last the files and tables
 * that are loaded from the server.
 */
import { WebSocket } from 'ws';
import { connectTool } from '../../src/app/connect';
import { GameData } from '../../src/core/GameData';
import { loadAtlasMap, loadVersions } from '../../src/engine/load/load';
import { GameConfig } from '../../src/features/start/GameConfig';
import { PbSocket } from '../../src/net/PbSocket';
import { type Socket, webSocket } from '../../src/net/socket/webSocket';
import '../../src/service/PbServiceManager';
import { loadTables } from '../../src/showcase/loadTables';
import { logIn } from '../server/client';
import { hearSounds } from './engine';

/** All of the game but its page: this player is connected to the server, and the tables are there. `wait` lets time pass. */
export async function startGame(url: string, player: string, wait: (ms: number) => Promise<void>) {
  connectTool();
  GameConfig.init();
  hearSounds();
  webSocket.open = (address) => new WebSocket(address) as unknown as Socket;
  Object.assign(GameData, { ASSETS_URL: url, STANDBY_URL: url, BASE_URL: url });
  await connect(url, player);
  // Loading begins before time passes and is awaited after it; awaited first, it would hang if it
  // needs the time that only `wait` lets pass.
  const versions = new Promise<void>((ready) => loadVersions(() => loadAtlasMap(ready)));
  await wait(100);
  await versions;
  const tables = loadTables();
  await wait(1000);
  await tables;
}

/**
 * Logs in for the socket's address and token, which must be in GameData before the connection is
 * opened.
 */
export async function connect(url: string, player: string) {
  const { WebSocketUrl, MemberToken } = await logIn(url, player);
  Object.assign(GameData, { SOCKET_WHOLE_URL: WebSocketUrl, MEMBER_TOKEN: MemberToken });
  await new Promise<void>((ready) => PbSocket.ensureConnected(ready));
}
