import { dayOf } from '../rules/day';
import type { Session } from '../socket/Session';
import type { Player } from './Player';

/** What the player has had today; each day starts it anew. */
export function today({ player, now }: Session) {
  const day = dayOf(now());
  if (player.today.day !== day) player.today = { day, refills: 0, onlineAwards: 0, reviewed: 0 };
  return player.today;
}

export function thisMonth(player: Player, now: number) {
  const month = dayOf(now).slice(0, 7);
  if (player.renamed.month !== month) player.renamed = { month, times: 0 };
  return player.renamed;
}
