import type { Owner } from '../engine/owner';
import { MessageManager } from '../net/MessageManager';

/** A login tells everything anew. */
const LOGIN = 'ACCOUNT_INIT_RESPONSE_MSG';

/** What screens show of the player, with all messages after which it may be different. */
const NEWS = {
  /** Coins, diamonds, soul stones, stamina and tickets. */
  purse: [
    ...[LOGIN, 'ACCOUNT_INFO_RESPONSE_MSG', 'COIN_DIAMOND_RESPONSE_MSG'],
    ...['Account_StaminaChange', 'Account_RaffleInfo'],
  ],
  bag: [LOGIN, 'PROP_SHOW_RESPONSE_MSG', 'PROP_CHANGE_NOTIFY_MSG'],
  /** Their forms, and how close they are to the player. */
  pets: [LOGIN, 'PET_UP_RESPONSE_MSG', 'Pet_AddFriendliness'],
} as const;

/**
 * Draws at once, and whenever one of these has changed, until its owner goes:
 *
 * `follow(this, ['purse', 'bag'], this.showNeeds);`
 */
export function follow<O extends Owner>(owner: O, shown: (keyof typeof NEWS)[], draw: (this: O) => void) {
  const redraw = () => draw.call(owner);
  for (const news of new Set(shown.flatMap((each) => [...NEWS[each]])))
    MessageManager.addMessage(news, owner, redraw);
  redraw();
}
