/*
 * Shows the pet dialogs for pets of various models and levels, and for a player who can afford
 * little. Samples that need a certain pet or guide step write it into the shared GameData and then
 * open the dialog, which is handed no pet. The film of an evolution isn't played through: the
 * clock is advanced to the moment wanted.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { assign } from '../../engine/assign';
import { clock, wallClock } from '../../engine/time/clock';
import { PetLvupDesDialog } from '../../features/pets/PetLvupDesDialog';
import { PbServiceManager } from '../../service/PbServiceManager';

/** The film of an evolution, this many milliseconds on. */
const film = (at: number, petModelId: number, petLevel: number) => async () => {
  assign(GameData.getPetModule(), { petModelId, petLevel });
  // The 700 ms waited below count towards the moment, so for 7,950 the clock is advanced by the
  // remaining 7,250.
  await openScreen('PetLvupDialog');
  // Its figures are there by then.
  wallClock.after(700, () => clock.advance(at - 700), samples);
};

export const samples = {
  async PetInfoDialog() {
    const { accountService } = PbServiceManager;
    // The account info is awaited first, so that the dialog opens after the answer.
    await accountService.accountInfoRequest();
    await openScreen('PetInfoDialog');
  },
  async petGuide() {
    // Both are set before the opening, so the guide already stands at step 9 when the dialog
    // comes.
    assign(GameData, { guideStep: 9, startPoint: 'wordwar' });
    await openScreen('PetInfoDialog');
  },
  async petGrown() {
    // A key left out would keep its old value, so upNeedProp is named with undefined.
    assign(GameData.getPetModule(), { petModelId: 103, petLevel: 6, upNeedProp: undefined });
    await openScreen('PetInfoDialog');
  },
  async petLacksAll() {
    // Object.assign is shallow: extend is replaced as a whole, and nothing but Stone is left in
    // it.
    Object.assign(GameData.userInfoModule, { diamond: 20, coin: 3, extend: { Stone: 120 } });
    assign(GameData.getPetModule(), { petModelId: 101, petLevel: 1, closeness: 3 });
    await openScreen('PetInfoDialog');
  },
  PetLovelyDialog: () => openScreen('PetLovelyDialog'),
  petWaysToFood: () =>
    new PetLvupDesDialog({ skin: 'img/petInfo/petMedal1.png', name: '亲密度', num: 3, needNum: 10 }).popup(),
  PetLvupDesDialog: () =>
    new PetLvupDesDialog({
      skin: 'img/common/spiritStone.png',
      name: '魂石',
      num: 120,
      needNum: 600,
    }).popup(),
  PetLvupDialog: film(0, 102, 1),
  evolutionCloser: film(7_950, 101, 2),
  evolutionGlows: film(14_000, 103, 3),
  evolutionBreath: film(19_100, 102, 4),
  evolutionDone: film(23_500, 101, 5),
};
