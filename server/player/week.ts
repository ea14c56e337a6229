import { Goal } from '../../src/core/rules/weekGoals';
import type { WeekBox, WeekTask, WeekTasks } from '../../src/core/serverRecords';
import { DAY_MS, dayOf, MINUTE_MS } from '../rules/day';
import { during } from '../rules/during';
import { weekChests, weekGoals, weekOf } from '../rules/week';
import type { Session } from '../socket/Session';
import { sendRewards } from './mail';
import type { Player } from './Player';

const idsOf = <Id extends number>(table: Record<Id, unknown>) => Object.keys(table).map(Number) as Id[];

/** What the player did this week; each Monday starts it anew. A letter brings what was earned and not claimed by then. */
export const thisWeek = ({ player, now }: Session) =>
  during(player.week, 'start', weekOf(now()), { done: {}, claimed: [], opened: [], privileges: 1 }, (ended) =>
    sendRewards(player, now(), {
      text: '你做完的任务还有奖励没领，我给你送来啦！',
      rewards: claimAll(ended),
    }),
  );

const activityIn = ({ claimed }: Player['week']) =>
  claimed.reduce((sum, id) => sum + weekGoals[id].activity, 0);

export const activityOf = (session: Session) => activityIn(thisWeek(session));

const isReached = ({ done }: Player['week'], id: Goal) => (done[id] ?? 0) >= weekGoals[id].total;

/** The rewards of all reached goals, and the chests that these open. */
function claimAll(week: Player['week']) {
  const { claimed, opened } = week;
  const goals = idsOf(weekGoals).filter((id) => isReached(week, id) && !claimed.includes(id));
  claimed.push(...goals);
  const chests = idsOf(weekChests).filter(
    (id) => activityIn(week) >= weekChests[id].activity && !opened.includes(id),
  );
  opened.push(...chests);
  return [...goals.map((id) => weekGoals[id].reward), ...chests.map((id) => weekChests[id].reward)];
}

export function taskOf(session: Session, id: Goal): WeekTask {
  const week = thisWeek(session);
  const { total, activity, reward } = weekGoals[id];
  return {
    Id: id,
    Curr: Math.min(week.done[id] ?? 0, total),
    Total: total,
    Finish: isReached(week, id) ? 1 : 0,
    Take: week.claimed.includes(id) ? 1 : 0,
    LiveNum: activity,
    Coin: reward.Coin ?? 0,
    Diamond: reward.Diamond ?? 0,
    Exp: reward.Exp ?? 0,
    Props: reward.Props ?? [],
  };
}

export const chestOf = (session: Session, id: number): WeekBox => ({
  Id: id,
  NeedLiveNum: weekChests[id].activity,
  Take: thisWeek(session).opened.includes(id) ? 1 : 0,
  Awards: weekChests[id].reward,
});

const each = <T>(table: Record<number, unknown>, tell: (id: number) => T) =>
  Object.fromEntries(idsOf(table).map((id) => [id, tell(id)]));

export const weekOfTasks = (session: Session): WeekTasks => ({
  Tasks: each(weekGoals, (id) => taskOf(session, id)),
  Boxs: each(weekChests, (id) => chestOf(session, id)),
  LiveNum: activityOf(session),
  Progress: thisWeek(session).claimed.length,
});

/** The first time at play on a day counts for the week. Says whether this was the first time. */
export function countDay(session: Session) {
  const { studied } = session.player;
  const day = dayOf(session.now());
  if (day in studied) return false;
  studied[day] = 0;
  step(session, Goal.Days);
  return true;
}

/**
 * On how many days in a row the player came, up to today or yesterday. The days stand for themselves, so no leap of the
 * clock ends their row: after a clock was set back, the days that follow belong to it, too.
 */
export function daysInARow({ studied }: Player, now: number) {
  const came = (daysAgo: number) => dayOf(now - daysAgo * DAY_MS) in studied;
  let first = came(0) ? 0 : 1;
  let end = first;
  while (came(end)) end++;
  while (came(first - 1)) first--;
  return end - first;
}

/** The game is heard of at least every ten seconds; a longer silence is no play. */
const SILENCE_MS = 15_000;

/** Counts the time that the game is open, also past midnight. */
export function countTime(session: Session) {
  const silence = session.now() - session.heardAt;
  session.heardAt += silence;
  // The clock was set back: a player who waits for a gift waits no longer for it.
  if (silence < 0) session.player.waitingSince += silence;
  if (silence < 0 || silence > SILENCE_MS) return;
  session.playedMs += silence;
  if (session.playedMs < MINUTE_MS) return;
  session.playedMs -= MINUTE_MS;
  advance(session, Goal.Minutes);
}

/** One more step towards a goal of the week. The player hears of it until the goal is reached. */
export function advance(session: Session, id: Goal | undefined) {
  if (id && step(session, id)) session.push('Account.TaskUpdate', { Data: taskOf(session, id) });
}

function step(session: Session, id: Goal) {
  const week = thisWeek(session);
  if (isReached(week, id)) return false;
  week.done[id] = (week.done[id] ?? 0) + 1;
  return true;
}
