import type { Reward } from '../../src/core/reward';
import { onlineGiftWaits } from '../../src/core/tables/onlineGiftWaits';
import { pay } from '../player/gains';
import { today } from '../player/limits';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

/** Three a day for staying, each after its wait. */
const GIFTS: Reward[] = [
  { Coin: 100 },
  { Coin: 200, Diamond: 5 },
  { Coin: 300, Diamond: 10, Props: [{ PropID: 110, Change: 1 }] },
];
/** The clocks of two machines never agree to the second. */
const LENIENCE_MS = 3000;

export const onlineAward = {
  'OnlineAward.Get'(session) {
    return { Data: GIFTS[today(session).onlineAwards] ?? {} };
  },

  'OnlineAward.Rec'(session, _fields, { films }) {
    const day = today(session);
    const gift = GIFTS[day.onlineAwards];
    if (!gift) throw new Refusal('今天的礼包已经领完了');
    const waited = session.now() - session.player.waitingSince;
    if (waited + LENIENCE_MS < onlineGiftWaits[day.onlineAwards] * 1000)
      throw new Refusal('礼包还没有准备好');
    day.onlineAwards++;
    session.player.waitingSince = session.now();
    pay(session, gift);
    // A player who stays that long will soon rest the eyes.
    films.soonNeeded('/assets/videos/eyeDefend.mp4');
    return { Data: gift, OnlineAwardState: day.onlineAwards };
  },
} satisfies Answers<'onlineAward'>;
