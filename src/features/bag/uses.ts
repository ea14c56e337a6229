import { GameDataController } from '../../core/controller/GameDataController';
import { PropTypeEnum } from '../../core/PbConst';
import type { PropModule } from '../../core/records/prop';
import type { Reward } from '../../core/reward';
import { isWearable } from '../../core/rules/goods';
import { soldFor, staminaOf, TREASURE_MAP } from '../../core/tables/propUses';
import type { Asked } from '../../core/tables/questions';
import { isWorn } from '../../core/worn';
import type { PropSwitch } from '../../net/protocol/bag';

const { House, Skin, MoChong } = PropTypeEnum;
/** Prizes that a teacher hands out. */
const FROM_TEACHERS = [3, 5];

type Held = Pick<PropModule, 'propId' | 'moudleId'>;

/** Only clothes and wings say in the grid that they are worn. */
export const hasBadge = (prop: Held) =>
  prop.moudleId !== Skin && isWearable(prop.moudleId) && isWorn(prop.propId);

/** What the button says; props without a use of their own have none. */
export function actionOf(prop: Held) {
  const { propId, moudleId } = prop;
  if (isWearable(prop.moudleId)) return isWorn(propId) ? '卸下' : '穿戴';
  return propId in staminaOf || isFind(prop) || moudleId === House || moudleId === MoChong
    ? '使用'
    : undefined;
}

/** The question before a prop is used; finds are sold at once. */
export function questionOf(prop: Held): Asked | undefined {
  if (isWearable(prop.moudleId)) return ['dress', '是否确认切换装扮？'];
  if (prop.moudleId === House) return '是否确认切换房屋？';
  if (prop.moudleId === MoChong) return '是否确认切换魔宠？';
  if (prop.propId in staminaOf) return ['stamina', '是否确认使用它增加体力？'];
}

export const isFind = ({ propId }: Held) => propId in soldFor || propId === TREASURE_MAP;

export const needsTeacher = ({ propType }: Pick<PropModule, 'propType'>) => FROM_TEACHERS.includes(propType);

/** What the use of a prop brought: a text, or a reward. */
export function outcomeOf(propId: number, change: PropSwitch = {}): string | Reward | undefined {
  if (change.GoldChange) return { Coin: Number(change.GoldChange) };
  if (change.Awards) return { Props: change.Awards };
  if (propId in staminaOf) return '增加体力成功';
  if (change.ModelId) return '切换装扮成功!';
  if (change.WingId) return '切换翅膀成功!';
  if (change.HouseId !== undefined) return '房屋替换成功!';
  if (change.DressUpChange) return '装扮切换成功!';
  if (GameDataController.getMochongSkById(propId)) return '魔宠切换成功!';
}
