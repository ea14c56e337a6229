import type { Reward } from '../../src/core/reward';
import { pay } from '../player/gains';
import { today } from '../player/limits';
import type { Handlers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

/** Three gifts a day for staying, each after its wait in seconds. */
const GIFTS: { wait: number; reward: Reward }[] = [
  { wait: 30, reward: { Coin: 100 } },
  { wait: 300, reward: { Coin: 200, Diamond: 5 } },
  { wait: 900, reward: { Coin: 300, Diamond: 10, Props: [{ PropID: 110, Change: 1 }] } },
];
/** The clocks of two machines never agree to the second. */
const LENIENCE_MS = 3000;

export const onlineAward: Handlers = {
  'OnlineAward.Get'(session) {
    return { Data: GIFTS[today(session).onlineAwards]?.reward ?? {} };
  },

  'OnlineAward.Rec'(session) {
    const day = today(session);
    const gift = GIFTS[day.onlineAwards];
    if (!gift) throw new Refusal('今天的礼包已经领完了');
    const waited = session.now() - session.waitingSince;
    if (waited + LENIENCE_MS < gift.wait * 1000) throw new Refusal('礼包还没有准备好');
    day.onlineAwards++;
    session.waitingSince = session.now();
    pay(session, gift.reward);
    return { Data: gift.reward };
  },
};
