/*
 * Picks the player's counters for the current day or month, handing `during` the stored ones, the
 * present period and the values to start with.
 */
import { dayOf } from '../rules/day';
import { during } from '../rules/during';
import type { Session } from '../socket/Session';
import type { Player } from './Player';

/** What the player has had today; each day starts it anew. */
export const today = ({ player, now }: Session) =>
  during(player.today, 'day', dayOf(now()), {
    refills: 0,
    onlineAwards: 0,
    reviewed: 0,
    reviewedInBooks: 0,
    classes: [],
    paidWars: 0,
    beaten: [],
    replays: 0,
  });

export const giftsToday = ({ player, now }: Session) =>
  during(player.dayGifts, 'day', dayOf(now()), { isOpen: true });

/**
 * Takes the time itself, so it works without a session.
 */
export const thisMonth = (player: Player, now: number) =>
  during(player.renamed, 'month', dayOf(now).slice(0, 7), { times: 0 });
