import { dayOf } from '../rules/day';
import type { Session } from '../socket/Session';
import type { Player } from './Player';

/** The game shows each word for longer than that, however quick the player is. */
const QUICKEST_WORD = 500;
/** A player who comes back to a half-played set the next day has not played all night. */
const LONGEST_MS = 30 * 60_000;

/** Nobody has studied before they came. */
const lastStudy = ({ studiedUntil, createTime }: Player) => studiedUntil ?? createTime;

export const quickest = (words: number) => words * QUICKEST_WORD;

/**
 * Whether so many milliseconds were there for a set since the last one, or since this one began: it may have been left
 * half done. A clock that was set back in between tells nothing. Ask before the set is counted as study.
 */
export function hadTime({ player, now }: Session, needed: number, startedAt?: number) {
  const isEnough = (since: number) => since > now() || now() - since >= needed;
  return isEnough(lastStudy(player)) || (startedAt !== undefined && isEnough(startedAt));
}

/**
 * Ends a set, and gives what counts of the time that it took. Today grows by that, but never by more than has passed
 * since the last set.
 */
export function countStudy({ player, now }: Session, time: number) {
  const day = dayOf(now());
  const counted = Math.min(Math.max(time, 0), LONGEST_MS);
  const passed = Math.max(now() - lastStudy(player), 0);
  player.studiedUntil = now();
  player.studied[day] = (player.studied[day] ?? 0) + Math.min(counted, passed);
  return counted;
}
