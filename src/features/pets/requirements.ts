import { GameDataController } from '../../core/controller/GameDataController';
import { GameData } from '../../core/GameData';
import { PropEnum } from '../../core/PbConst';
import type { PetModule } from '../../core/records/pet';
import { closenessMedal } from '../../core/rules/closeness';
import { cityFor } from '../../core/rules/evolution';
import { medalOf } from '../../core/tables/adventurerLevels';
import { ImgUtil } from '../../figures/ImgUtil';

export type RequirementName = '主城等级' | '亲密度' | '冒险家等级' | '钻石' | '魂石' | '进化戒指';

/** One thing that evolution asks for, with what the player has of it. */
export interface Requirement {
  skin: string;
  name: RequirementName;
  num: number;
  needNum: number;
}

/** The names of the tiles. */
export type TileName = 'stone' | 'city' | 'diamond' | 'petlove' | 'ring' | 'risk';

type Requirements = Partial<Record<TileName, Requirement>>;

export const isMet = ({ num, needNum }: Requirement) => num >= needNum;

/** Soul stones that are asked for when the server names no number. */
const STONES = 260;

export const medalSkin = (closeness: number) =>
  `img/petInfo/petMedal${Math.max(closenessMedal(closeness), 1)}.png`;

/** Requirements by the names of their tiles. For a pet that can't grow any more only the main city is told. */
export function requirementsOf({ petLevel, closeness, upNeedProp }: PetModule): Requirements {
  const { MySpace, userInfoModule, accountInfoModule } = GameData;
  const one = (name: RequirementName, skin: string, num = 0, needNum = 0): Requirement => ({
    skin,
    name,
    num,
    needNum,
  });
  const city = one('主城等级', 'img/common/cityicon.png', MySpace?.HouseId, cityFor(petLevel));
  if (!upNeedProp) return { city };
  const rings = upNeedProp.NeedProps.find(({ PropId }) => PropId === PropEnum.Ring);
  return {
    city,
    petlove: one('亲密度', 'img/petInfo/petMedal1.png', closeness, upNeedProp.NeedCloseness),
    risk: one(
      '冒险家等级',
      ImgUtil.getAchieveImgUrl(medalOf(upNeedProp.RoleLevel)),
      accountInfoModule?.roleLevel,
      upNeedProp.RoleLevel,
    ),
    diamond: one('钻石', 'img/common/钻石.png', userInfoModule.diamond, upNeedProp.Diamond),
    stone: one(
      '魂石',
      'img/common/spiritStone.png',
      userInfoModule.extend?.Stone,
      upNeedProp.Stone || STONES,
    ),
    ...(rings
      ? {
          ring: one(
            '进化戒指',
            'img/common/ring.png',
            GameDataController.getPropCountById(PropEnum.Ring),
            rings.Num,
          ),
        }
      : {}),
  };
}

/** Whether the player has all that the next form asks for, the coins too. */
export const canEvolve = (pet: PetModule) =>
  !!pet.upNeedProp &&
  Object.values(requirementsOf(pet)).every(isMet) &&
  GameData.userInfoModule.coin >= pet.upNeedProp.Coin;
