import { cardWar } from './cardWar';
import { compareVersion } from './compareVersion';
import { exampleSentence } from './exampleSentence';
import { inventory } from './inventory';
import { looks } from './looks';
import { lookups } from './lookups';
import { monsters } from './monsters';
import { passes } from './passes';
import { petEquipment } from './petEquipment';
import { phonics } from './phonics';
import { progress } from './progress';

/** The rules over the game's data under one name. */
export const GameDataController = {
  ...lookups,
  ...inventory,
  ...petEquipment,
  ...passes,
  ...monsters,
  ...progress,
  ...cardWar,
  ...phonics,
  ...looks,
  ...exampleSentence,
  compareVersion,
};
