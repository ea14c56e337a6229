import type { Pet } from '../../core/serverRecords';
import { answerEvent, int, op, reply, unused } from './schema';

export const pet = {
  Pet_Up: op('Pet.Up', { PetId: int }, reply<{ Data: Pet }>()),
  Pet_AddFriendliness: op(
    'Pet.AddFriendliness',
    { PetId: int, PropId: int },
    answerEvent<{ Data: { Closeness: number; Friendliness: number; UpgradeLevel: number } }>(),
  ),
  Pet_Create: unused('Pet.Create'),
};
