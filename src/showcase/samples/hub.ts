/*
 * Pops up the online reward either with a moment 300,000 ms (five minutes) ahead, or with 0 and a
 * gift that has arrived.
 */
import { wallClock } from '../../engine/time/clock';
import { OnlineRewardDialog } from '../../features/tasks/OnlineRewardDialog';

const gift = { Coin: 300, Diamond: 10, Props: [{ PropID: 110, Change: 1 }] };

export const samples = {
  giftToCome: () => new OnlineRewardDialog(wallClock.now() + 300_000).popup(),
  giftReceived: () => new OnlineRewardDialog(0, gift).popup(),
};
