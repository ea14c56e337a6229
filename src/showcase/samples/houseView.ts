/*
 * Opens the house screen for the player's own house and for two other accounts. The samples of the
 * own house share one path: befriend SUGAR, open the screen, wait for the message with the house's
 * data, and only then act on it.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { MessageManager } from '../../net/MessageManager';
import { PbServiceManager } from '../../service/PbServiceManager';

/** Two who live on the islands. */
const [CAPTAIN, SUGAR] = [9002, 9007];

const { houseService, friendService } = PbServiceManager;

/** With a friend, so that somebody comes by. */
async function ownHouse() {
  await friendService.friendApplyTo(samples, { FriendId: SUGAR });
  const house = await openScreen('MyHouseView', GameData.userInfoModule.accountId, true);
  // The returned promise settles only when MySpace_Info arrives, so callers can touch what depends
  // on that message. Without a screen there is nothing to wait for.
  if (house)
    await new Promise<void>((come) => MessageManager.addMessage('MySpace_Info', house, () => come()));
  return house;
}

export const samples = {
  MyHouseView: ownHouse,
  async houseAtWork() {
    await houseService.Mining(samples);
    await houseService.Hunt(samples);
    await ownHouse();
  },
  async houseQuiz() {
    const house = await ownHouse();
    // Only the first visible bubble is tapped; with no house or no visible bubble nothing happens.
    house?.bubbleBox.children.find(({ visible }) => visible)?.emit('click');
  },
  houseOfFriend: () => openScreen('MyHouseView', CAPTAIN),
  houseOfNewcomer: () => openScreen('MyHouseView', SUGAR),
};
