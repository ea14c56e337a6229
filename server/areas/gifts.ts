/*
 * Pays gifts of three sorts: one by day number, one for invited friends who have begun to learn,
 * and a suit for a player who was invited. A claim checks the player's own record, throws a
 * Refusal if nothing is due, marks the gift as taken and then calls pay. The friends' state is
 * refreshed by noteLearners before it is shown and again before it is claimed, so both rest on
 * current flags.
 */
import type { Reward } from '../../src/core/reward';
import { assign } from '../../src/engine/assign';
import { pay } from '../player/gains';
import { noteLearners } from '../player/invitations';
import { giftsToday } from '../player/limits';
import { clothesOf } from '../player/newcomers';
import { DAY_GIFTS, dayGifts, giftOf } from '../rules/dayGifts';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';

/** Coins and fragments for each friend who has begun to learn, but only for so many. */
const FOR_A_FRIEND = { Coin: 30_000, fragments: 10 };
const MOST_PAID = 10;
const FRAGMENT = 20;
/** The kind of reward that is claimed for friends. */
const FOR_FRIENDS = 100;
const WELCOME_SUIT = '星河精灵套装';

const suitFor = ({ player }: Session, suit: string) =>
  clothesOf(player.roleId, suit).map((PropID) => ({ PropID, Change: 1 }));

/** Gifts for players who come back each day, who bring friends, or whom friends have brought. */
export const gifts = {
  'Act.RecAwards'(session, { ActId, DetailId }) {
    const gifts = giftsToday(session);
    // DetailId counts from 1, so gift 3 sits at index 2; 0 or a number past the end finds nothing
    // and is refused below.
    const day = dayGifts(gifts).ActDetails[DetailId - 1];
    if (ActId !== DAY_GIFTS || !day) throw new Refusal('没有这份礼物');
    if (day.RecFlag === 2) throw new Refusal('这份礼物已经领过了');
    if (day.RecFlag === 0) throw new Refusal('这份礼物还没到时间，明天再来看看吧');
    const { shown, suit } = giftOf(DetailId);
    const paid: Reward = suit ? { Props: suitFor(session, suit) } : shown;
    assign(gifts, { count: DetailId, isOpen: false });
    pay(session, paid);
    return { Data: paid };
  },

  'InviteStatus.GetInviteStatus'({ account, player }, _fields, { accounts }) {
    noteLearners(account, accounts);
    return {
      invite_data: Object.values(player.invited).map(({ learns, isPaid }) => ({
        status: learns ? 1 : 0,
        inviter_reward_status: isPaid ? 1 : 0,
      })),
    };
  },

  'InviterReward.ClaimReward'(session, { rewardType }, { accounts }) {
    noteLearners(session.account, accounts);
    const friends = Object.values(session.player.invited);
    const had = friends.filter(({ isPaid }) => isPaid).length;
    // The cap covers all claims together: with 8 friends paid and 5 ready, slice(0, 2) takes two.
    // The paid count must not pass MOST_PAID, because a negative end would make slice count from
    // the back.
    const due = friends.filter(({ learns, isPaid }) => learns && !isPaid).slice(0, MOST_PAID - had);
    if (rewardType !== FOR_FRIENDS || !due.length) throw new Refusal('现在没有可以领取的奖励');
    for (const friend of due) friend.isPaid = true;
    const { Coin, fragments } = FOR_A_FRIEND;
    pay(session, {
      Coin: Coin * due.length,
      Props: [{ PropID: FRAGMENT, Change: fragments * due.length }],
    });
    return {};
  },

  'InviteeReward.GetInviteeRewards': ({ player }) => ({
    Data: { is_claimed: player.invitedBy && !player.isWelcomed ? 0 : 1 },
  }),

  'InviteeReward.ClaimReward'(session) {
    const { player } = session;
    if (!player.invitedBy || player.isWelcomed) throw new Refusal('这份礼物已经领过了');
    // Checked before the flag is set, since the clothes depend on the role and the welcome would
    // otherwise be used up without one.
    if (!player.roleId) throw new Refusal('先选择一个角色吧');
    player.isWelcomed = true;
    pay(session, { Props: suitFor(session, WELCOME_SUIT) });
    return { isSuccess: true };
  },
} satisfies Answers<'gifts'>;
