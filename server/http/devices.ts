import { createHmac, randomBytes, randomUUID } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import { siteOf } from './visitors';

/** Nobody else dates a name. After a restart, browsers that come count as new ones. */
const key = randomBytes(32);
const sealed = (dated: string) => `${dated}.${createHmac('sha256', key).update(dated).digest('base64url')}`;

const COOKIE = /(?:^|; )device=(([\da-f-]{36})(?:\.(\d+)\.[\w-]+)?)(?:;|$)/;

/**
 * The name that a browser was given when it first looked at the game, and brings along by itself. It opens nothing: it
 * only tells one child's device from that of a classmate. Anybody can make up names, but not when they were given.
 */
export function deviceOf(request: IncomingMessage, sites: string[], now: number) {
  const [, brought, device = randomUUID(), date] = COOKIE.exec(request.headers.cookie ?? '') ?? [];
  const isGiven = brought === sealed(`${device}.${date}`);
  const name = isGiven ? brought : sealed(`${device}.${now}`);
  // A browser that comes by http keeps no secure one.
  const isPlain = sites.includes(`http://${request.headers.host}`);
  const secure = !isPlain && siteOf(request, sites).startsWith('https:') ? '; Secure' : '';
  return {
    device,
    since: isGiven ? Number(date) : undefined,
    cookie: `device=${name}; Path=/; Max-Age=31536000; HttpOnly; SameSite=Strict${secure}`,
  };
}
