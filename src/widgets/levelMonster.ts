import { GameDataController } from '../core/controller/GameDataController';

/** The monster that lives in a level of the islands, and its figure. Guardians have a still picture there. */
export function levelMonster(island: number, level: number) {
  const id = GameDataController.getCoordsDataModule(island, level)?.monsterID ?? '';
  const { name = '', ani } = GameDataController.getMonsterNameModule(id) ?? {};
  return { id, name, figure: ani && `newspine/unlimit/monster/${ani}.sk` };
}
