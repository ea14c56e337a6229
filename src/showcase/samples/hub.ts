import { OnlineRewardDialog } from '../../tasks/OnlineRewardDialog';

const gift = { Coin: 300, Diamond: 10, Props: [{ PropID: 110, Change: 1 }] };

export const samples = {
  giftToCome: () => new OnlineRewardDialog(300).popup(),
  giftReceived: () => new OnlineRewardDialog(0, gift).popup(),
};
