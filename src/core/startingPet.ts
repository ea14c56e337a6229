import { wallClock } from '../engine/time/clock';
import type { Pet } from './serverRecords';

/** The pet that comes with a role. The server makes it, too, but does not send it. */
export const startingPet = (roleId: number): Pet => ({
  PetId: roleId,
  PetModelId: roleId,
  PetLevel: 1,
  CreateTime: wallClock.now(),
  UpNeedProp: {
    Coin: 80000,
    Diamond: 300,
    Level: 2,
    NeedCloseness: 10,
    NeedProps: [{ Num: 15, PropId: 10 }],
    RoleLevel: 1,
    Stone: 260,
  },
});
