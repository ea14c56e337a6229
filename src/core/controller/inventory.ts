import { GameData } from '../GameData';
import { PropTypeEnum } from '../PbConst';
import type { PropModule } from '../records/prop';
import { lookups } from './lookups';

/** What the player holds. Nothing happens before it is loaded. */
export const inventory = {
  getPropCountById(propId: number | string) {
    const held = GameData.propModuleList?.find((prop) => prop.propId === Number(propId) && prop.total > 0);
    return held?.total ?? 0;
  },

  /** The magic pets that the player owns, also one that lives in no house yet. */
  getMagicPets() {
    const props = GameData.propModuleList ?? [];
    return props.filter(({ moudleId, total }) => moudleId === PropTypeEnum.MoChong && total > 0);
  },

  updatePropModule(prop: PropModule) {
    const held = lookups.getPropModule(prop.propId);
    if (held) held.total = prop.total;
    else GameData.propModuleList?.push(prop);
  },

  /** May go below 0: the server's next count puts it right. */
  reducePropById(propId: number | string, count: number) {
    const held = lookups.getPropModule(propId);
    if (held) held.total -= count;
  },
};
