import type { Account, Accounts } from '../Accounts';
import { remembered } from '../rules/raffle';
import type { Player } from './Player';

/** A friend whom the player has brought. */
export interface Invited {
  /** The player has had the gift for this friend. */
  isPaid?: boolean;
  /** The friend learns, too. */
  learns?: boolean;
}

/** Anybody can register as somebody's friend, thousands of times. */
const MOST = 200;

/**
 * An invited player counts from their first role on, also when the account goes later. Of too many, who has
 * studied least gives way.
 */
export function countInvited({ id, player }: Account, accounts: Accounts) {
  const inviter = player.invitedBy && accounts.byId(player.invitedBy);
  if (!inviter || id in inviter.player.invited) return;
  const { invited } = inviter.player;
  const all = Object.keys(invited).map(Number);
  if (all.length >= MOST) {
    const minutesOf = (each: number) => accounts.byId(each)?.standing?.minutes ?? 0;
    const [least] = all.filter((each) => !invited[each].learns).sort((a, b) => minutesOf(a) - minutesOf(b));
    if (least === undefined) return;
    delete invited[least];
  }
  invited[id] = {};
  accounts.keep(inviter);
}

/** So many words a friend has known on a later day. Who only looks in never comes to that. */
const REMEMBERED = 30;

const learns = ({ raffle }: Player) => remembered(raffle) >= REMEMBERED;

/** Notes friends who have begun to learn since the player looked last. */
export function noteLearners({ player }: Account, accounts: Accounts) {
  for (const [id, invited] of Object.entries(player.invited)) {
    const friend = accounts.byId(Number(id));
    if (friend && learns(friend.player)) invited.learns = true;
  }
}
