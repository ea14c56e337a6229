import { GameDataController } from '../../core/controller/GameDataController';
import { PropTypeEnum } from '../../core/PbConst';
import { Shelf } from '../../core/rules/goods';

/** A place where a prop is to be had. */
export interface Way {
  moduleId: string;
  way: string;
}

const SHOP = '6';

const { House, MoChong, Headbox, Wings, Skin } = PropTypeEnum;
/** Also a kind of goods. */
const { Fragments } = Shelf;

/** Ways to props for which the table names none. */
const BY_KIND: Record<number, string> = {
  [Fragments]: '商城碎片区购买',
  [House]: '商城钻石区购买',
  [MoChong]: '魔宠碎片合成',
  [Headbox]: '商城金币区购买',
  [Wings]: '商城金币区购买',
  [Skin]: '套装碎片合成',
};

export function waysTo(propId: number): Way[] {
  const told = GameDataController.getPropMsgById(propId);
  if (told?.MoudleId) {
    const modules = told.MoudleId.split(',');
    const texts = modules.length > 1 ? told.Remark.split('、') : [told.Remark];
    return modules.map((moduleId, i) => ({ moduleId, way: texts[i] ?? '' }));
  }
  // Props that can only be made stand in no catalogue.
  const sold = GameDataController.getPropDataModule(propId);
  const kind = sold?.moduleId ?? GameDataController.getPropModule(propId)?.moudleId ?? -1;
  const way = BY_KIND[sold?.propType === Fragments ? Fragments : kind];
  return way ? [{ moduleId: SHOP, way }] : [];
}
