import { createServer, type IncomingMessage, type RequestListener, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { resolve } from 'node:path';
import type { Duplex } from 'node:stream';
import { fileURLToPath } from 'node:url';
import type { Maintenance } from '../src/core/state/Environment';
import { assign } from '../src/engine/assign';
import { Accounts } from './Accounts';
import { Wars } from './cardWar/Wars';
import { ContentServer } from './content/ContentServer';
import { Films } from './content/films';
import { connectionOf } from './http/Connection';
import { deviceOf, givenName } from './http/devices';
import { send } from './http/exchange';
import { refuse } from './http/guard';
import { inHouse } from './http/house';
import { receive } from './http/receive';
import { pathOf, serveRoutes } from './http/routes';
import { tellBrowsers } from './http/siteHeaders';
import { houseOf, mayAct, type Reach, siteOf } from './http/visitors';
import { LoginApi } from './login/LoginApi';
import { PhoneCodes } from './login/PhoneCodes';
import { PaperLists } from './paper/PaperLists';
import { addFirst } from './player/firstAccounts';
import { dataFolder, listen, passwordIn, sitesIn } from './settings';
import { GameSocket } from './socket/GameSocket';
import { OnlinePlayers } from './socket/OnlinePlayers';
import { SpeechApi } from './speech/SpeechApi';
import { Store } from './store/Store';
import { takeOver } from './takeOver';
import { FairPlaces } from './turns/FairPlaces';
import { PlayersFirst } from './turns/PlayersFirst';
import { WorldBoss } from './worldBoss/WorldBoss';

export interface ServerOptions {
  /** Where accounts are kept. */
  folder?: string;
  /** Where voices and pictures are kept that were made before. */
  cache?: string;
  /** Who can come. All but this machine itself need other passwords than the one that everybody knows. */
  reach?: Reach;
  /** The password of the two accounts that are there from the start: "player" and "demo". On the web nobody has them unasked. */
  password?: string;
  /** Origins of pages that may play here beside the server's own: a site that was built apart, a phone app's shell. */
  sites?: string[];
  /** Entries by any name; it may be changed while the server runs. */
  maintenance?: Record<string, Maintenance>;
  now?: () => number;
}

const root = fileURLToPath(new URL('..', import.meta.url));

async function createGameServer(options: ServerOptions) {
  const {
    folder = dataFolder,
    cache = resolve(root, '.cache'),
    reach = 'machine',
    password = passwordIn(process.env.CIYU_PASSWORD, reach),
    sites = sitesIn(process.env.CIYU_SITES),
    maintenance = {},
    now = Date.now,
  } = options;
  const store = new Store(folder);
  const accounts = new Accounts(store, now);
  await addFirst(accounts, now(), reach, password);
  const codes = new PhoneCodes(now);
  const papers = new PaperLists(folder, accounts, now);
  const online = new OnlinePlayers(accounts);
  const places = new FairPlaces(online.playedIn);
  const films = new Films(cache, places);
  const wars = new Wars();
  const worldBoss = new WorldBoss(store, now);
  const world = { accounts, online, codes, papers, films, wars, worldBoss, reach };
  const game = new GameSocket(world, now);
  // Names from before somebody has started the server anew don't count any more, and a page that stays open asks for no other.
  game.sockets.on('headers', (headers, request) => {
    if (request.headers.cookie && !givenName(request))
      headers.push(`Set-Cookie: ${deviceOf(request, sites, now()).cookie}`);
  });
  const logins = new LoginApi(accounts, codes, now);
  const speech = new SpeechApi(online.sessionOf, accounts);
  const content = new ContentServer(cache, places);
  const turns = new PlayersFirst();

  const answer = serveRoutes({ ...world, content, logins, speech, sites, maintenance, now });
  // Before all are there, nobody can tell whose files are left.
  takeOver(accounts).then(async (areAllThere) => {
    if (areAllThere) await papers.tidyAll();
  });

  /** Done when it can be answered; never when who has asked goes before. */
  const noteAndWait = (request: IncomingMessage) => {
    const connection = connectionOf(request);
    if (connection) {
      const house = houseOf(request);
      const { device } = givenName(request) ?? {};
      // Who comes back is known before their game is open, also when it has just ended for all.
      const player = device ? online.playerIn(device) : undefined;
      const played = online.playedIn(house);
      assign(connection, { house, device, player, played });
      // A new game line counts as silent until its first frame. A child's tablet may need a moment for that.
      if (connection.isNearPlayers) connection.speak();
    }
    return turns.next(request);
  };

  return {
    films,
    content,
    /** Somebody plays, or did some minutes ago. What a full disk hasn't taken yet is only in memory. */
    isPlayed: () => online.isAnybodyThere || store.isStuck,
    /** Answers what belongs to the game server. False: the request is for another handler. */
    async handle(request: IncomingMessage, response: ServerResponse) {
      await noteAndWait(request);
      // They also go with what the page beside the game answers.
      if (reach === 'web') tellBrowsers(request, response, sites);
      // What the page asks for next comes with a name. By a link from elsewhere, browsers don't bring the one they have.
      const isOpened =
        pathOf(request) === '/' && ['none', 'same-origin'].includes(`${request.headers['sec-fetch-site']}`);
      if (isOpened && !givenName(request))
        response.setHeader('Set-Cookie', deviceOf(request, sites, now()).cookie);
      return answer(request, response);
    },
    /** Takes the connections on which the game is played. False: this one is for another handler. */
    async upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
      await noteAndWait(request);
      // The page's own development connection names a protocol of its own.
      if (pathOf(request) !== '/' || request.headers['sec-websocket-protocol']) return false;
      if (mayAct(request, sites)) {
        const site = siteOf(request, sites);
        game.upgrade(request, socket, head, reach === 'house' ? inHouse(site) : site);
      } else refuse(socket, '403 Forbidden');
      return true;
    },
    /** Ends all connections; done once everything is on the disk. */
    async close() {
      wars.close();
      game.close();
      await papers.settle();
      await store.close();
    },
  };
}

/** What is served beside the game, on the same address. */
export interface Page {
  answer: RequestListener;
  /** Takes the connections that aren't the game's. A page that wants none has them closed. */
  upgrade?: (request: IncomingMessage, socket: Duplex, head: Buffer) => void;
  close?: () => Promise<void>;
}

interface StartOptions extends ServerOptions {
  /** Any free one when it is 0. */
  port?: number;
  /** Who asks for it waits until it is ready. Who plays already goes on meanwhile. */
  page?: Page | Promise<Page>;
}

const nothing: Page = {
  answer: (_request, response) => send(response, 404, 'text/plain', 'Nothing is here'),
};

/** The game and its page on one address. Only this machine reaches it, unless the whole house may come. */
export async function startServer({ port = 0, page = nothing, ...options }: StartOptions = {}) {
  const open = async () => {
    const game = await createGameServer(options);
    const http = createServer();
    http.on('upgrade', async (request, socket, head) => {
      if (await game.upgrade(request, socket, head)) return;
      const { upgrade } = await page;
      if (upgrade) upgrade(request, socket, head);
      else refuse(socket);
    });
    await listen(http, port, options.reach === 'house' ? '0.0.0.0' : undefined);
    receive(http, async (request, response) => {
      if (await game.handle(request, response)) return;
      const { answer } = await page;
      answer(request, response);
    });
    return { game, http };
  };
  const [{ game, http }, { close }] = await Promise.all([open(), page]);
  return {
    http,
    films: game.films,
    content: game.content,
    isPlayed: game.isPlayed,
    port: (http.address() as AddressInfo).port,
    async close() {
      http.close();
      http.closeAllConnections();
      await Promise.all([close?.(), game.close()]);
    },
  };
}
