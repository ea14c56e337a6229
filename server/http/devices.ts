import { createHmac, randomBytes, randomUUID } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import { apart } from '../plainJson';
import { siteOf } from './visitors';

/** Nobody else dates a name. `keepUp` has the key while it runs: after any other restart, browsers count as new ones. */
const { BROWSER_KEY: key = randomBytes(32) } = process.env;
const sealed = (dated: string) => `${dated}.${createHmac('sha256', key).update(dated).digest('base64url')}`;

const NAME = /(?:^|; )device=(([\da-f-]{36})(?:\.(\d+)\.[\w-]+)?)(?:;|$)/;
/** More than a class has. All others come back with a password, should the page forget them. */
const MOST_PLAYERS = 60;
const PLAYERS = /(?:^|; )players=([\w.~-]{1,4000})/;

const placeIn = (told = '') => (/^\d{1,2}$/.test(told) ? Number(told) : undefined);
const placed = (player: string) => {
  const [token, place] = player.split('~');
  return [token, placeIn(place)] as const;
};

/** The name that a browser was given, and when. Nothing where it brings none, or has made it up. */
export function givenName({ headers }: IncomingMessage) {
  const [, brought, device, date] = NAME.exec(headers.cookie ?? '') ?? [];
  return brought && brought === sealed(`${device}.${date}`)
    ? { device: apart(device), since: Number(date) }
    : undefined;
}

/**
 * The name that a browser was given when it first looked at the game, and brings along by itself. It opens nothing: it
 * only tells one child's device from that of a classmate. Anybody can make up names, but not when they were given.
 *
 * The page keeps the tokens of its players. They stand in a cookie, too: some browsers empty a page that nobody has
 * visited for a week, but keep what its server has set. With each stands the place that the page has given to the player,
 * as "token~2": siblings go by the colour of theirs.
 */
export function deviceOf(request: IncomingMessage, sites: string[], now: number) {
  const { cookie = '' } = request.headers;
  const [, , device = randomUUID()] = NAME.exec(cookie) ?? [];
  const [, list] = PLAYERS.exec(cookie) ?? [];
  const players = list ? apart(list).split('.', MOST_PLAYERS) : [];
  const known = new Map(players.map((player) => placed(player)));
  const since = givenName(request)?.since;
  // A browser that comes by http keeps no secure one.
  const isPlain = sites.includes(`http://${request.headers.host}`);
  const secure = !isPlain && siteOf(request, sites).startsWith('https:') ? '; Secure' : '';
  const terms = `Max-Age=31536000; HttpOnly; SameSite=Strict${secure}`;
  return {
    device: apart(device),
    since,
    players: known as ReadonlyMap<string, number | undefined>,
    cookie: `device=${sealed(`${device}.${since ?? now}`)}; Path=/; ${terms}`,
    /** Without a path, browsers bring it to the login alone. */
    cookieWith(token: string, told: string) {
      const others = [...known].filter(([other]) => other !== token);
      const all = [[token, known.get(token) ?? placeIn(told)], ...others].slice(0, MOST_PLAYERS);
      return `players=${all.map((player) => player.join('~')).join('.')}; ${terms}`;
    },
  };
}
