/*
 * Opens the landmark screen for one of four types, for the player or for a friend. The helper
 * returns a sample that first requests the account info, then either changes the player's own
 * record or builds a friend's house from a copy of it. Other samples go on from there by a click,
 * or reach a landmark through goTo.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import type { House, Space } from '../../core/serverRecords';
import { assign } from '../../engine/assign';
import { PbServiceManager } from '../../service/PbServiceManager';
import { goTo } from '../../widgets/goTo';

const FRIEND = 1;

/** The requirements tell of the player, whose profile comes with the hub. */
const open =
  (type: number, changed: Partial<Space> = {}, AccountId?: number) =>
  async () => {
    await PbServiceManager.accountService.accountInfoRequest();
    if (!AccountId) {
      // The change goes into the shared GameData.MySpace, so it stays after this sample.
      assign(GameData.MySpace, changed);
      return openScreen('HouseFunctionShow', type);
    }
    // The friend's space is the player's with the changes laid over it: HouseId becomes 3, the
    // rest is kept. Spreading makes a new object, so the player's own record keeps its fields.
    const house = { MySpace: { ...GameData.MySpace, ...changed }, UserInfo: { AccountId } };
    return openScreen('HouseFunctionShow', type, house as House);
  };

export const samples = {
  HouseFunctionShow: open(1),
  landmarkMine: open(2),
  landmarkTree: open(3),
  landmarkForTask: () => goTo('mine'),
  landmarkNext: async () => (await open(3)())?.nextArrow.emit('click'),
  landmarkOfFriend: open(1, { HouseId: 3 }, FRIEND),
  magicPet: open(4, { MoChong: { MoChongId: 3052 } }),
  magicPetToChoose: open(4, { MoChong: undefined }),
  magicPetOfFriend: open(4, { MoChong: { MoChongId: 3255 } }, FRIEND),
};
