import { DAY_MS } from '../rules/day';
import { printOf } from '../store/secrets';

/** A device that stays logged in has the token; here lies its print. */
export interface LoginToken {
  print: string;
  usedAt: number;
  /** Print of the member token that the device got with its last login. */
  memberToken?: string;
}

/** Devices that stay logged in. */
const DEVICES = 5;
/** So long a device may lie unused: players come back after the summer, also when they were away before it. */
const KNOWN_FOR_MS = 120 * DAY_MS;
/** Older servers kept prints alone. They count as if they had been used at this time. */
export const UNDATED = Date.UTC(2026, 11, 26);

/** Nor did they note which device has the game open: it's the one that was used last. */
export const complete = (tokens: (LoginToken | string)[], memberToken?: string) =>
  tokens.map(
    (token, i): LoginToken => ({
      ...(i ? {} : { memberToken }),
      ...(typeof token === 'string' ? { print: token, usedAt: UNDATED } : token),
    }),
  );

export const isKnown = (tokens: LoginToken[], print: string, now: number) =>
  tokens.some((known) => known.print === print && now - known.usedAt < KNOWN_FOR_MS);

export const without = (tokens: LoginToken[], token: string) => {
  const gone = printOf(token);
  return tokens.filter(({ print }) => print !== gone);
};

/** Those of the device on which the game was opened with this member token. */
export const playingWith = (tokens: LoginToken[], memberToken: string) =>
  tokens.filter((token) => token.memberToken === memberToken);

/** The device with this token is used now. */
export const withUsed = (tokens: LoginToken[], token: string, memberToken: string, usedAt: number) =>
  [{ print: printOf(token), usedAt, memberToken }, ...without(tokens, token)].slice(0, DEVICES);
