import { wallClock } from '../engine/time/clock';
import { evolutionNeeds } from './rules/evolution';
import type { Pet } from './serverRecords';

/** The pet that comes with a role. The server makes it, too, but does not send it. */
export const startingPet = (roleId: number): Pet => ({
  PetId: roleId,
  PetModelId: roleId,
  PetLevel: 1,
  CreateTime: wallClock.now(),
  UpNeedProp: evolutionNeeds[1],
});
