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
/**
 * So long a device may lie unused while its player comes back on others: also one that is used in the holidays only.
 */
const KNOWN_FOR_MS = 120 * DAY_MS;
/** Older servers kept prints alone. They count as if they had been used at this time. */
const UNDATED = Date.UTC(2026, 11, 26);

/** Nor did they note which device has the game open: it's the one that was used last. */
export const complete = (tokens: (LoginToken | string)[], memberToken?: string) =>
  tokens.map(
    (token, i): LoginToken => ({
      ...(i ? {} : { memberToken }),
      ...(typeof token === 'string' ? { print: token, usedAt: UNDATED } : token),
    }),
  );

export const isKnown = (tokens: LoginToken[], print: string, now: number) =>
  tokens.some(
    (known) => known.print === print && Math.min(now, tokens[0].usedAt) - known.usedAt < KNOWN_FOR_MS,
  );

export const without = (tokens: LoginToken[], token: string) => {
  const gone = printOf(token);
  return tokens.filter(({ print }) => print !== gone);
};

/** Those of the device on which the game was opened with this member token. */
export const playingWith = (tokens: LoginToken[], memberToken: string) =>
  tokens.filter((token) => token.memberToken === memberToken);

/**
 * The device with this token is used now. When its player wasn't seen for longer than a device may lie unused, that time
 * counts for none of the others: either nobody came, or the clock is wrong.
 */
export function withUsed(tokens: LoginToken[], token: string, memberToken: string, now: number) {
  const last = tokens[0]?.usedAt ?? now;
  const usedAt = Math.max(now, last);
  const pause = usedAt - last < KNOWN_FOR_MS ? 0 : usedAt - last;
  const others = without(tokens, token).map((other) => ({ ...other, usedAt: other.usedAt + pause }));
  return [{ print: printOf(token), usedAt, memberToken }, ...others].slice(0, DEVICES);
}

export const withDevice = (devices: string[] = [], device: string) =>
  [device, ...devices.filter((other) => other !== device)].slice(0, DEVICES);
