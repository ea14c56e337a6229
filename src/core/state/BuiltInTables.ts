/*
 * Gathers nine imported tables and two plain numbers as fields of one class, so that code holding
 * an instance reaches them without importing each table.
 */
import { customsPassDataModule } from '../tables/customsPassDataModule';
import { dressData } from '../tables/dressData';
import { levelConfig } from '../tables/levelConfig';
import { levelData } from '../tables/levelData';
import { monsterIdToName } from '../tables/monsterIdToName';
import { SortType } from '../tables/SortType';
import { smallGameData } from '../tables/smallGameData';
import { WingIdToAni } from '../tables/WingIdToAni';
import { wordQuantityDataModule } from '../tables/wordQuantityDataModule';

/** Tables that never change. */
export class BuiltInTables {
  /**
   * This field and the eight below refer to the imported tables themselves, not to copies:
   * changing an entry through one instance changes it for all instances and importers.
   */
  levelConfig = levelConfig;
  smallGameData = smallGameData;
  dressData = dressData;
  WingIdToAni = WingIdToAni;
  monsterIdToName = monsterIdToName;
  customsPassDataModule = customsPassDataModule;
  wordQuantityDataModule = wordQuantityDataModule;
  levelData = levelData;
  SortType = SortType;
  /** Their pictures are numbered from 101 on. */
  monsterCount = 216;
  /** The frame of an avatar that has none. */
  defautBox = 800;
}
