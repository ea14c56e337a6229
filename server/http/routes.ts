/*
 * Answers the requests of the game by the pattern of their path. The table of routes is built once
 * from the parts of the server, and each request goes to the first route that matches its decoded
 * path. Before a handler runs, the visitor is judged by the method and the request. What a handler
 * throws or rejects with ends in `fail`, which makes a plain answer of it or cuts the connection.
 * A path that no route knows is left to the caller with nothing written.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { MOST_IN_CODE } from '../../content/art/qrCode';
import { GivenUp } from '../../content/pack/soonestFirst';
import type { Maintenance } from '../../src/core/state/Environment';
import type { ContentServer } from '../content/ContentServer';
import { drawCode } from '../content/codeOf';
import { FILMS } from '../content/films';
import { lessonFrame, lessonPage } from '../content/grammarPages';
import { LEGAL_PAGES, legalPage } from '../content/legalPages';
import { logFor, reportLine } from '../log';
import type { LoginApi } from '../login/LoginApi';
import { text, textsIn } from '../plainJson';
import { isoText } from '../rules/day';
import type { World } from '../socket/handlers';
import type { SpeechApi } from '../speech/SpeechApi';
import { deviceOf } from './devices';
import { HttpRefusal, readJson, send, sendJson, sendJsonInTurn, whileThere } from './exchange';
import { inHouse } from './house';
import { houseOf, isForUs, isHere, LOOKS, mayAct, siteOf } from './visitors';

interface Parts extends Pick<World, 'accounts' | 'films' | 'papers' | 'reach'> {
  content: ContentServer;
  logins: LoginApi;
  speech: SpeechApi;
  sites: string[];
  maintenance: Record<string, Maintenance>;
  /**
   * Called anew for each request: the table lives as long as the server, so a fixed time would
   * grow old in it.
   */
  now: () => number;
}

/** In bytes: more than any login has. Thousands may be held until their passwords are judged. */
const LONGEST_LOGIN = 4 << 10;

const STRANGER = 'Only the own page of this server plays here, and sites that CIYU_SITES names';

/**
 * `rest` is what the first group of the pattern caught, or empty where it has none. What a handler
 * gives back is only waited for, so one that works on must return its promise, or its failure is
 * missed.
 */
type Handler = (request: IncomingMessage, response: ServerResponse, rest: string) => unknown;

/** Everything that is asked over HTTP: the pattern of its path, and the handler that answers. */
const routesOf = ({
  accounts,
  content,
  films,
  logins,
  speech,
  papers,
  sites,
  reach,
  maintenance,
  now,
}: Parts): [RegExp, Handler][] => [
  [FILMS, (_request, response, name) => films.answer(name, response)],
  [
    LEGAL_PAGES,
    (_request, response, name) => send(response, 200, 'text/html; charset=utf-8', legalPage(name)),
  ],
  [
    /^\/assets\/html\/(videoMain|\d+)\.html$/,
    (_request, response, name) => {
      // The wider pattern for assets below matches these paths too, so this route must stand above
      // it.
      const page = name === 'videoMain' ? lessonFrame() : lessonPage(Number(name));
      if (!page) throw new HttpRefusal(404, 'There is no such lesson');
      send(response, 200, 'text/html; charset=utf-8', page);
    },
  ],
  [/^\/assets\/(.+)$/, (_request, response, rest) => content.answer(rest, response)],
  [/^\/lists\/([\w-]{22})$/, (_request, response, key) => papers.answer(key, response)],
  [/^\/audio\/(.+)$/, (request, response, rest) => speech.answer(rest, request, response)],
  // This server sends no weekly reports, so the game offers no subscription.
  [/^\/v1\/api\/getseceneimg$/, (_request, response) => sendJson(response, { Code: 501 })],
  [
    // Leads a friend to the page where accounts are opened, which learns there who has invited them.
    /^\/qrcode\/invite_register$/,
    async (request, response) => {
      const { url, inviter_id } = await readJson(request, LONGEST_LOGIN);
      const inviter = accounts.byId(Number(inviter_id));
      const address = text(url);
      // Chinese names of thousands of signs take long to read.
      if (!inviter || address.length > MOST_IN_CODE || !/^https?:/.test(address) || !URL.canParse(address))
        throw new HttpRefusal(400, 'An invitation needs a page and a player');
      const page = new URL(reach === 'house' ? inHouse(address) : address);
      page.searchParams.set('inviter_id', `${inviter.id}`);
      if (page.href.length > MOST_IN_CODE) throw new HttpRefusal(400, 'The address is too long for a code');
      const data = await content.draw(response, () => drawCode(page.href));
      sendJson(response, { Code: 200, data, url: page.href });
    },
  ],
  [
    /^\/check_in$/,
    (request, response) => {
      // Each check-in starts the year of the cookie anew, but the date under its seal stays that
      // of the first one. The header must be set before the answer is sent, which writes the head.
      response.setHeader('Set-Cookie', deviceOf(request, sites, now()).cookie);
      const version_info = { is_expire: false, hotfix_version: '1.1' };
      sendJson(response, { code: 0, data: { maintenance_info: maintenance, version_info } });
    },
  ],
  [
    /^\/api\/timezone\/Asia\/Shanghai$/,
    (_request, response) => sendJson(response, { datetime: isoText(now()) }),
  ],
  [
    /^\/(?:rc_)?act_record\/(?:user_act)?$/,
    async (request, response) => {
      const report = await readJson(request);
      logFor(houseOf(request), `Report: ${reportLine(report)}`);
      sendJson(response, { Code: 200 });
    },
  ],
  [
    /^\/rc_ope\/select_server$/,
    (request, response) => {
      sendJson(response, { available_server: { 本机: `${siteOf(request, sites)}/rc_ope` } });
    },
  ],
  [
    /^\/(?:rc_|dev_)?ope\/api\/(\w+)$/,
    async (request, response, name) => {
      const body = textsIn(await readJson(request, LONGEST_LOGIN));
      const house = houseOf(request);
      // The two cookie members are taken out, so that `browser` brings the login just the device,
      // its date and its players.
      const { cookie, cookieWith, ...browser } = deviceOf(request, sites, now());
      const isAtHome = reach !== 'web' && isHere(house);
      const visitor = { site: siteOf(request, sites), house, ...browser, isAtHome, reach };
      // When the visitor leaves, this rejects at once, and no cookie or answer is made for them.
      const answer = await whileThere(response, 0, (need) => logins.answer(name, body, { ...visitor, need }));
      if (!answer) throw new HttpRefusal(404, 'There is no such login');
      const { LoginToken } = answer;
      // The player who logs in moves to the front and keeps a place they had: with "A~1.B~2", a
      // login of B that tells place 5 gives "B~2.A~1".
      response.setHeader(
        'Set-Cookie',
        LoginToken ? [cookie, cookieWith(LoginToken, text(body.Place))] : cookie,
      );
      await sendJsonInTurn(response, answer);
    },
  ],
];

/** Gives a handler that answers the requests of the game and says false to all others. */
export function serveRoutes(parts: Parts) {
  // All requests share these patterns, so none may have the flag g or y: `test` would then move
  // the point from which the next search starts.
  const routes = routesOf(parts);
  return (request: IncomingMessage, response: ServerResponse) => {
    const path = pathOf(request);
    const route = routes.find(([pattern]) => pattern.test(path));
    if (!route) return false;
    const [pattern, answer] = route;
    // Being async, it also turns what a handler throws at once into a rejection, which `fail`
    // gets.
    const served = async () => {
      const isWelcome = LOOKS.includes(request.method ?? '') ? isForUs : mayAct;
      // Judged before the handler, so that no body is read for who is refused.
      if (!isWelcome(request, parts.sites)) throw new HttpRefusal(403, STRANGER);
      if (request.method === 'OPTIONS') return allow(response);
      return answer(request, response, pattern.exec(path)?.[1] ?? '');
    };
    // Not awaited: the caller hears at once that the request is taken, long before the answer may
    // be ready.
    served().catch((error) => fail(response, path, error));
    return true;
  };
}

/** The decoded path; an empty one, which nobody serves, when it can't be decoded. */
export function pathOf({ url = '' }: IncomingMessage) {
  try {
    // The query goes before decoding, so an encoded question mark stays in the path:
    // "/assets/a%3Fb?x=1" gives "/assets/a?b".
    return decodeURIComponent(url.replace(/\?.*$/s, ''));
  } catch {
    return '';
  }
}

/** A page of another address asks first whether it may post. */
function allow(response: ServerResponse) {
  response.writeHead(204, {
    'Access-Control-Allow-Origin': '*',
    'Access-Control-Allow-Headers': '*',
    'Access-Control-Allow-Methods': 'GET, HEAD, POST',
  });
  response.end();
}

const GONE = ['ECONNRESET', 'ERR_STREAM_PREMATURE_CLOSE'];

function fail(response: ServerResponse, path: string, error: unknown) {
  // The client has gone, or had to give way to others.
  const hasGone = error instanceof GivenUp || GONE.includes(`${(error as NodeJS.ErrnoException).code}`);
  if (hasGone) return void response.destroy();
  const isRefused = error instanceof HttpRefusal;
  // Only a refusal tells the visitor its own message. Any other error goes to the log, and they
  // just get a 500.
  if (!isRefused) logFor(houseOf(response.req), `${path} failed:`, error);
  const { status, message } = isRefused ? error : new HttpRefusal(500, 'The server failed');
  // Once the head is out, the status can't change any more: a cut connection shows that the answer
  // isn't whole.
  if (response.headersSent) response.destroy();
  else send(response, status, 'text/plain', message);
}
