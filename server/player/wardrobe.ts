import { garments } from '../../content/tables/dress';
import type { Good } from '../../content/tables/goods';
import { PropTypeEnum } from '../../src/core/PbConst';
import { modelInSkin } from '../../src/core/rules/outfit';
import type { DressUp } from '../../src/core/serverRecords';
import { hasSkin } from '../../src/core/tables/skinSuits';
import type { PropSwitch } from '../../src/net/protocol/bag';
import { Refusal } from '../socket/Refusal';
import type { Player } from './Player';

const { Wings, House, Skin, MoChong, Dress } = PropTypeEnum;
const wardrobe = garments();

/** Whether this role can wear the thing. Things that aren't worn fit everybody. */
export function fits({ PropId, ModuleId }: Pick<Good, 'PropId' | 'ModuleId'>, role: number) {
  if (ModuleId === Dress) return wardrobe[PropId]?.RoleId === role;
  return ModuleId !== Skin || hasSkin(role, PropId);
}

/**
 * Puts a thing on, or moves into a house. Gives what has changed, or nothing when this is no prop to wear or to live
 * with.
 */
export function putOn(player: Player, good: Good): PropSwitch | undefined {
  const { PropId: id, ModuleId } = good;
  if (!fits(good, player.roleId)) throw new Refusal('这件装扮是其他角色的，你的角色穿不上哦~');
  switch (ModuleId) {
    case Wings:
      player.wingId = id;
      return { WingId: id };
    case Skin:
      player.modelId = modelInSkin(player.roleId, id);
      return { ModelId: player.modelId, DressUpChange: dress(player, { Skin: id }) };
    case House:
      // A house that is chosen once more makes room again for the house of the city's level.
      player.housePicture = player.housePicture === id ? 0 : id;
      return { HouseId: player.housePicture };
    case MoChong:
      player.home.magicPet = id;
      return {};
    case Dress: {
      const { DressUpType } = wardrobe[id];
      const change: DressUp = { [DressUpType]: id };
      // A skin would cover all but the face.
      if (player.dressUp.Skin && DressUpType !== 'Face') change.Skin = 0;
      return { DressUpChange: dress(player, change) };
    }
  }
}

function dress(player: Player, change: DressUp) {
  player.dressUp = { ...player.dressUp, ...change };
  if (!player.dressUp.Skin) player.modelId = 0;
  return change;
}

/** The piece of clothes that is missing now; of wings nothing is told. */
export function takeOff(player: Player, id: number) {
  if (player.wingId === id) {
    player.wingId = 0;
    return {};
  }
  const worn = Object.entries(player.dressUp).find(([, piece]) => piece === id);
  if (!worn) throw new Refusal('现在没有穿戴这件装扮');
  const [DressUpType] = worn;
  dress(player, { [DressUpType]: 0 });
  return { DressUpChange: { DressUpType, PropId: 0 } };
}

/** Whether the player wears the thing, or lives with it. */
export const isInUse = ({ dressUp, wingId, avatarBox, housePicture, home }: Player, id: number) =>
  [...Object.values(dressUp), wingId, avatarBox, housePicture, home.magicPet].includes(id);
