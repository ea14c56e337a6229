import type { Account, Accounts } from '../Accounts';
import type { Player } from './Player';

/** A friend whom the player has brought. */
export interface Invited {
  /** The player has had the gift for this friend. */
  isPaid?: boolean;
  /** The friend learns, too. */
  learns?: boolean;
}

/** An invited player counts from their first role on, also when the account goes later. */
export function countInvited({ id, player }: Account, accounts: Accounts) {
  const inviter = player.invitedBy && accounts.byId(player.invitedBy);
  if (!inviter || id in inviter.player.invited) return;
  inviter.player.invited[id] = {};
  accounts.keep(inviter);
}

/** A friend who only looks in learns on one day at most. */
const LEARNING_DAYS = 2;

const learns = ({ passes, diary }: Player) =>
  Object.keys(passes).length > 0 && Object.keys(diary).length >= LEARNING_DAYS;

/** Notes friends who have begun to learn since the player looked last. */
export function noteLearners({ player }: Account, accounts: Accounts) {
  for (const [id, invited] of Object.entries(player.invited)) {
    const friend = accounts.byId(Number(id));
    if (friend && learns(friend.player)) invited.learns = true;
  }
}
