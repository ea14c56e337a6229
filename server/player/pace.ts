import { type WordMode, wordModes } from '../../src/core/rules/wordMode';
import { dayOf, MINUTE_MS } from '../rules/day';
import type { Session } from '../socket/Session';
import type { Player } from './Player';

/** The game shows each word for longer than that, however quick the player is. */
const QUICKEST_WORD = 500;
/** A player who comes back to a half-played set the next day has not played all night. */
const LONGEST_MS = 30 * MINUTE_MS;
/** Time that nothing has taken is there later, for what was left half done or comes late, but only so much. */
const MOST_SAVED = 5 * MINUTE_MS;

/** Nobody has studied before they came. */
const lastStudy = ({ studiedUntil, createTime }: Player) => studiedUntil ?? createTime;

export const quickest = (words: number) => words * QUICKEST_WORD;

/** Who leaves during a pause and comes back goes on at once: of all pauses of a set, some may be missing. */
const OF_THE_PAUSES = 0.8;

/** The same for a unit in one mode: some show each answer for a while before the next word comes. */
export const quickestIn = (mode: WordMode, words: number) =>
  Math.max(quickest(words), OF_THE_PAUSES * wordModes[mode].pause * (words - 1));

/**
 * Takes so many milliseconds for something that was played. When they aren't there, nobody can have played it, and it pays
 * nothing: no moment counts for two. A clock that was set back in between tells nothing.
 */
export function takeTime({ player, now }: Session, needed: number) {
  const at = now();
  const { takenUntil = player.createTime } = player;
  if (takenUntil <= at && at - takenUntil < needed) return false;
  player.takenUntil = Math.min(Math.max(takenUntil, at - MOST_SAVED) + needed, at);
  return true;
}

/** Whether so much time is over. A clock that was set back in between tells nothing. */
export const hasPassed = ({ now }: Session, since: number, needed: number) =>
  since > now() || now() - since >= needed;

/** Gives what counts of the time that a set took. Today grows by that, but never by more than has passed since the last set. */
export function countStudy({ player, now }: Session, time: number) {
  const day = dayOf(now());
  const counted = Math.min(Math.max(time, 0), LONGEST_MS);
  const passed = Math.max(now() - lastStudy(player), 0);
  player.studiedUntil = now();
  player.studied[day] = (player.studied[day] ?? 0) + Math.min(counted, passed);
  return counted;
}

/** In milliseconds, on all days. */
export const timeStudied = ({ studied }: Pick<Player, 'studied'>) =>
  Object.values(studied).reduce((sum, ms) => sum + ms, 0);

/**
 * Counts a set as study, and tells whether it is real: whether what it needs was there since the last set, or since this
 * one began, as it may have been left half done. Sets that were begun together take as long as one after the other.
 */
export function endSet(
  session: Session,
  { needed, time, startedAt }: { needed: number; time: number; startedAt?: number },
) {
  const isEnough = (since: number) => hasPassed(session, since, needed);
  const isPossible = isEnough(lastStudy(session.player)) || (startedAt !== undefined && isEnough(startedAt));
  const isReal = isPossible && takeTime(session, needed);
  // Comes last: from now on, this set is the last one.
  return { isReal, costTime: countStudy(session, time) };
}
