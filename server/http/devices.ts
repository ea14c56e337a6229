import { createHmac, randomBytes, randomUUID } from 'node:crypto';
import type { IncomingMessage } from 'node:http';

/** Nobody else dates a name. After a restart, browsers that come count as new ones. */
const key = randomBytes(32);
const sealed = (dated: string) => `${dated}.${createHmac('sha256', key).update(dated).digest('base64url')}`;

const COOKIE = /(?:^|; )device=(([\da-f-]{36})(?:\.(\d+)\.[\w-]+)?)(?:;|$)/;

/**
 * The name that a browser was given when it first looked at the game, and brings along by itself. It opens nothing: it
 * only tells one child's device from that of a classmate. Anybody can make up names, but not when they were given.
 */
export function deviceOf({ headers: { cookie = '' } }: IncomingMessage, now: number) {
  const [, brought, device = randomUUID(), date] = COOKIE.exec(cookie) ?? [];
  const isGiven = brought === sealed(`${device}.${date}`);
  return {
    device,
    since: isGiven ? Number(date) : undefined,
    cookie: `device=${isGiven ? brought : sealed(`${device}.${now}`)}; Path=/; Max-Age=31536000; HttpOnly; SameSite=Strict`,
  };
}
