import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';

const open = (accountId: () => number) => () => openScreen('MyHouseView', accountId());

export const samples = {
  MyHouseView: open(() => GameData.userInfoModule.accountId),
  /** Of two who live on the islands. */
  houseOfFriend: open(() => 9002),
  houseOfNewcomer: open(() => 9007),
};
