import { randomInt } from 'node:crypto';
import { pay } from '../player/gains';
import type { Player } from '../player/Player';
import type { Handlers } from '../socket/handlers';

/** The game takes its breaks 40 minutes apart; the clocks of two machines never agree to the second. */
const APART_MS = 39 * 60_000;
const SNACKS = [2001, 2002, 2003];

const rested = new WeakMap<Player, number>();

/** What a child gets for resting the eyes. */
export const eyeBreak = {
  'Account.LockedAwards'(session) {
    const { player } = session;
    const last = rested.get(player);
    if (last !== undefined && Math.abs(session.now() - last) < APART_MS) return { Data: {} };
    rested.set(player, session.now());
    const reward = {
      Coin: 50,
      Diamond: 20,
      Props: [{ PropID: SNACKS[randomInt(SNACKS.length)], Change: 1 }],
    };
    pay(session, reward);
    return { Data: reward };
  },
} satisfies Handlers;
