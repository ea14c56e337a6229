import { GameDataController } from '../../core/controller/GameDataController';
import { PropTypeEnum } from '../../core/PbConst';
import { isWearable, Shelf, soldOn } from '../../core/rules/goods';

/** A place where a prop is to be had. */
export interface Way {
  moduleId: string;
  way: string;
}

const SHOP = '6';

const { MoChong, Skin } = PropTypeEnum;

/** Of what things of a kind are made. */
const MADE: Record<number, string | undefined> = {
  [MoChong]: '魔宠碎片合成',
  [Skin]: '套装碎片合成',
};

const SOLD: Record<number, string | undefined> = soldOn;

export function waysTo(propId: number): Way[] {
  const told = GameDataController.getPropMsgById(propId);
  if (told?.MoudleId) {
    const modules = told.MoudleId.split(',');
    const texts = modules.length > 1 ? told.Remark.split('、') : [told.Remark];
    return modules.map((moduleId, i) => ({ moduleId, way: texts[i] ?? '' }));
  }
  // Props that can only be made stand in no catalogue.
  const sold = GameDataController.getPropDataModule(propId);
  const held = GameDataController.getPropModule(propId);
  const kind = sold?.moduleId ?? held?.moudleId ?? -1;
  const shelf = sold?.propType ?? held?.propType ?? Shelf.None;
  const way = (shelf !== Shelf.Fragments && MADE[kind]) || SOLD[shelf];
  if (way) return [{ moduleId: SHOP, way }];
  // Some clothes and wings are only given away.
  return isWearable(kind) ? [{ moduleId: '', way: '礼包获得' }] : [];
}
