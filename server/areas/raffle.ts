/*
 * Runs the prize machine on two counters: tickets are what a player can still draw with, spent is
 * what has been used so far. Drawing moves an amount from one to the other and pays the prizes.
 * Chests open by the height of spent, and opened remembers which ones are gone.
 */
import { pay } from '../player/gains';
import { userOf } from '../player/tell';
import { drawn, isDraw, raffleChests } from '../rules/raffle';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

/** The prize machine, which takes the tickets that reviewing brings. */
export const raffle = {
  'Account.RaffleInfo': ({ account, now }) => ({ Data: userOf(account, now()).Extend }),

  'Account.Raffle'(session, { RaffleNum }) {
    const { raffle } = session.player;
    if (!isDraw(RaffleNum)) throw new Refusal('每次可以抽1次或10次');
    if (raffle.tickets < RaffleNum) throw new Refusal('抽奖券不足，复习单词可以增加抽奖券哦！');
    // Both counters move by the same amount: drawing 10 with 12 tickets and 35 spent leaves 2 and
    // 45.
    raffle.tickets -= RaffleNum;
    raffle.spent += RaffleNum;
    const prizes = drawn(RaffleNum);
    pay(session, prizes);
    return { RaffleNum: raffle.tickets, Data: prizes };
  },

  'Account.RecRaffleNumAward'(session, { RaffleNum }) {
    const { raffle } = session.player;
    // hasOwn keeps names that every object inherits, such as "constructor", from passing as a
    // chest.
    const prizes = Object.hasOwn(raffleChests, RaffleNum) && raffleChests[RaffleNum];
    if (!prizes) throw new Refusal('没有这个宝箱');
    if (raffle.opened.includes(RaffleNum)) throw new Refusal('这个宝箱已经打开过了');
    // Opening a chest doesn't lower spent, so one total counts towards all chests.
    if (raffle.spent < RaffleNum) throw new Refusal(`再用${RaffleNum - raffle.spent}张抽奖券就可以打开啦`);
    raffle.opened.push(RaffleNum);
    pay(session, prizes);
    return { Data: prizes };
  },
} satisfies Answers<'raffle'>;
