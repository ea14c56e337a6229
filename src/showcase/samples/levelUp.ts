/*
 * Opens the level-up dialog with fixed gifts, and the egg dialog for a given pet. Both helpers
 * return a function, so nothing is set or opened until the sample is called.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';

const levelUp = (CurrentLevel: number) => () => {
  const gifts = { AddStamina: 10, Awards: { Coin: 200, Diamond: 10 } };
  return openScreen('LevelUpDialog', { CurrentLevel, CurrentExp: 3, AddExp: 12, UpFlag: 1, ...gifts });
};

const hatch = (eggState: number, petId: number) => () => {
  // Set before opening, as the dialog itself is handed only the pet's id.
  GameData.eggState = eggState;
  return openScreen('EggHatchDialog', petId);
};

export const samples = {
  LevelUpDialog: levelUp(28),
  levelUpFirst: levelUp(3),
  EggHatchDialog: hatch(-1, 102),
  eggCracks: hatch(1, 103),
};
