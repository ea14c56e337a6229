import { DAY_MS } from '../rules/day';
import { printOf } from '../store/secrets';

/** A device that stays logged in has the token; here lies its print. */
export interface LoginToken {
  print: string;
  usedAt: number;
}

/** Devices that stay logged in. */
const DEVICES = 5;
/** So long a device may lie unused: players come back after the summer, also when they were away before it. */
const KNOWN_FOR_MS = 120 * DAY_MS;
/** Older servers kept prints alone. They count as if they had been used at this time. */
const UNDATED = Date.UTC(2026, 11, 26);

export const dated = (token: LoginToken | string) =>
  typeof token === 'string' ? { print: token, usedAt: UNDATED } : token;

export const isKnown = (tokens: LoginToken[], print: string, now: number) =>
  tokens.some((known) => known.print === print && now - known.usedAt < KNOWN_FOR_MS);

export const without = (tokens: LoginToken[], token: string) => {
  const gone = printOf(token);
  return tokens.filter(({ print }) => print !== gone);
};

/** The device with this token is used now. */
export const withUsed = (tokens: LoginToken[], token: string, now: number) =>
  [{ print: printOf(token), usedAt: now }, ...without(tokens, token)].slice(0, DEVICES);
