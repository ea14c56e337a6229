import type { Account, Accounts } from '../Accounts';

/** A friend whom the player has brought. */
export interface Invited {
  /** The player has had the gift for this friend. */
  isPaid?: boolean;
  /** The friend has passed some words, too. */
  learns?: boolean;
}

/** An invited player counts from their first role on, also when the account goes later. */
export function countInvited({ id, player }: Account, accounts: Accounts) {
  const inviter = player.invitedBy && accounts.byId(player.invitedBy);
  if (!inviter || id in inviter.player.invited) return;
  inviter.player.invited[id] = {};
  accounts.keep(inviter);
}

/** Notes friends who have begun to learn since the player looked last. */
export function noteLearners({ player }: Account, accounts: Accounts) {
  for (const [id, invited] of Object.entries(player.invited))
    if (Object.keys(accounts.byId(Number(id))?.player.passes ?? {}).length) invited.learns = true;
}
