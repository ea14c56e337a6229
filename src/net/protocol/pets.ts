/*
 * Both requests cost something, so repeating one with the same ids while it is on its way is still
 * one wish.
 */
import type { Pet } from '../../core/serverRecords';
import { answerEvent, int, reply, spend } from './schema';

export const pets = {
  upRequest: spend('Pet.Up', { PetId: int }, reply<{ Data: Pet }>()),
  /** Feeds a pet with a food prop. */
  addFriendliness: spend(
    'Pet.AddFriendliness',
    { PetId: int, PropId: int },
    answerEvent<{ Data: { Closeness: number; Friendliness: number; UpgradeLevel: number } }>(),
  ),
};
