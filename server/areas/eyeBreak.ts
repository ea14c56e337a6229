import { oneOf } from '../../src/engine/random';
import { pay } from '../player/gains';
import { dayOf, MINUTE_MS } from '../rules/day';
import type { Answers } from '../socket/handlers';

/** The game takes its breaks 40 minutes apart; the clocks of two machines never agree to the second. */
const APART_MS = 39 * MINUTE_MS;
/** Four hours of play: no reward should ask a child for more. The dialog tells this number. */
const MOST_A_DAY = 6;
/** Those of a week: so far back a clock may leap, and come to their hours again. */
const KEPT = 40;
const SNACKS = [2001, 2002, 2003];

/** What a child gets for resting the eyes. */
export const eyeBreak = {
  'Account.LockedAwards'(session) {
    const { player } = session;
    const now = session.now();
    // A clock that leaps to and fro comes to the same hours again.
    if (player.rests.some((rest) => Math.abs(now - rest) < APART_MS)) return { Data: {} };
    if (player.rests.filter((rest) => dayOf(rest) === dayOf(now)).length >= MOST_A_DAY) return { Data: {} };
    player.rests = [now, ...player.rests].slice(0, KEPT);
    const reward = {
      Coin: 50,
      Diamond: 20,
      Props: [{ PropID: oneOf(SNACKS), Change: 1 }],
    };
    pay(session, reward);
    return { Data: reward };
  },
} satisfies Answers<'eyeBreak'>;
