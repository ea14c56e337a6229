/*
 * Two requests for pets: only the asker hears the `Pet` that `Pet.Up` returns, while everybody
 * hears the whole answer to a feeding.
 */
import type { Pet } from '../../core/serverRecords';
import { answerEvent, int, lasting, op, reply } from './schema';

export const pet = {
  upRequest: lasting(op('Pet.Up', { PetId: int }, reply<{ Data: Pet }>())),
  /** Feeds a pet with a food prop. */
  addFriendliness: lasting(
    op(
      'Pet.AddFriendliness',
      { PetId: int, PropId: int },
      answerEvent<{ Data: { Closeness: number; Friendliness: number; UpgradeLevel: number } }>(),
    ),
  ),
};
