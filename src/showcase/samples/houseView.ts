import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';

export const samples = {
  MyHouseView: () => openScreen('MyHouseView', GameData.userInfoModule.accountId),
};
