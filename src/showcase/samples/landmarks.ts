import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import type { Space } from '../../core/serverRecords';
import { PbServiceManager } from '../../service/PbServiceManager';

/** The requirements tell of the player, whose profile comes with the hub. */
const open =
  (type: number, changed: Partial<Space> = {}, isSelf = true) =>
  async () => {
    await PbServiceManager.accountService.accountInfoRequest();
    return openScreen('HouseFunctionShow', { MySpace: { ...GameData.MySpace, ...changed } }, type, isSelf);
  };

export const samples = {
  HouseFunctionShow: open(1),
  landmarkMine: open(2),
  landmarkTree: open(3),
  landmarkNext: async () => (await open(3)())?.nextArrow.emit('click'),
  landmarkOfFriend: open(1, { HouseId: 3 }, false),
  magicPet: open(4, { MoChong: { MoChongId: 3052 } }),
  magicPetOfFriend: open(4, { MoChong: { MoChongId: 3255 } }, false),
};
