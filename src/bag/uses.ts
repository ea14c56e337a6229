import { GameDataController } from '../core/controller/GameDataController';
import { GameData } from '../core/GameData';
import { PropTypeEnum } from '../core/PbConst';
import type { PropModule } from '../core/records/prop';
import type { Reward } from '../core/reward';
import type { PropSwitch } from '../net/protocol/prop';

const { Wings, House, Skin, MoChong, Dress } = PropTypeEnum;
const GOLDEN_EGG = 104;
const FOOD = [110, 111, 112];
/** Maps and what monsters leave behind. */
const FINDS = [105, 106, 107, 108, 200, 201, 202, 203, 204, 205, 206, 207];
/** Prizes that a teacher hands out. */
const FROM_TEACHERS = [3, 5];

type Held = Pick<PropModule, 'propId' | 'moudleId'>;

const isLook = ({ moudleId }: Held) => moudleId === Wings || moudleId === Skin || moudleId === Dress;

export const isWorn = ({ propId, moudleId }: Held) =>
  Object.values(GameData.DressUp ?? {}).some((piece) => Number(piece) === propId) ||
  (moudleId === Wings && Number(GameData.userInfoModule.WingId) === propId);

/** Only clothes and wings say so in the grid. */
export const hasBadge = (prop: Held) => prop.moudleId !== Skin && isLook(prop) && isWorn(prop);

/** What the button says; props without a use of their own have none. */
export function actionOf(prop: Held) {
  const { propId, moudleId } = prop;
  if (isLook(prop)) return isWorn(prop) ? '卸下' : '穿戴';
  const isUsed = [GOLDEN_EGG, ...FOOD, ...FINDS].includes(propId);
  return isUsed || moudleId === House || moudleId === MoChong ? '使用' : undefined;
}

/** What the player is asked before; finds are sold at once. */
export function questionOf(prop: Held) {
  if (isLook(prop)) return '是否确认切换装扮？';
  if (prop.moudleId === House) return '是否确认切换房屋？';
  if (prop.moudleId === MoChong) return '是否确认切换魔宠？';
  if (FOOD.includes(prop.propId)) return '是否确认使用它增加体力？';
}

export const isFind = ({ propId }: Held) => FINDS.includes(propId);

export const needsTeacher = ({ propType }: Pick<PropModule, 'propType'>) => FROM_TEACHERS.includes(propType);

/** What came of it: a text, or what was won. */
export function outcomeOf(propId: number, change: PropSwitch = {}): string | Reward | undefined {
  if (change.GoldChange) return { Coin: Number(change.GoldChange) };
  if (change.Awards) return { Props: change.Awards };
  if (FOOD.includes(propId)) return '增加体力成功';
  if (change.ModelId) return '切换装扮成功!';
  if (change.WingId) return '切换翅膀成功!';
  if (change.HouseId) return '房屋替换成功!';
  if (change.DressUpChange) return '装扮切换成功!';
  if (GameDataController.getMochongSkById(propId)) return '魔宠切换成功!';
}
