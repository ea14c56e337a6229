import type { Session } from '../socket/Session';

/** The game shows each word for longer than that, however quick the player is. */
const QUICKEST_WORD = 500;

export const quickest = (words: number) => words * QUICKEST_WORD;

/**
 * Whether so many milliseconds were there for a set since the last one, or since this one began: it may have been left
 * half done. A clock that was set back in between tells nothing.
 */
export function hadTime({ player, now }: Session, needed: number, startedAt?: number) {
  const isEnough = (since: number) => since > now() || now() - since >= needed;
  return isEnough(player.studiedUntil ?? 0) || (startedAt !== undefined && isEnough(startedAt));
}
