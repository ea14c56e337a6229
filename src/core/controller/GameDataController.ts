import { cardWar } from '../rules/cardWar';
import { compareVersion } from '../rules/compareVersion';
import { looks } from '../rules/looks';
import { monsters } from '../rules/monsters';
import { titles } from '../rules/titles';
import { unlockLevels } from '../rules/unlockLevels';
import { exampleSentence } from './exampleSentence';
import { inventory } from './inventory';
import { lookups } from './lookups';
import { passes } from './passes';
import { petEquipment } from './petEquipment';
import { phonics } from './phonics';

/** The rules over the game's data under one name. */
export const GameDataController = {
  ...lookups,
  ...inventory,
  ...petEquipment,
  ...passes,
  ...monsters,
  ...unlockLevels,
  ...titles,
  ...cardWar,
  ...phonics,
  ...looks,
  ...exampleSentence,
  compareVersion,
};
