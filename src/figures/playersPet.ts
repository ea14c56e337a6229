import { GameData } from '../core/GameData';
import { PetSkeleton } from './PetSkeleton';

/** Open wings would lie over texts and numbers beside the pet: on these levels it is shown smaller. */
const WINGED: Record<number, number> = { 5: 0.78, 6: 0.72 };

/** The pet that is with the player, alive. */
export function playersPet(scale = 1, { petModelId, petLevel } = GameData.getPetModule()) {
  return new PetSkeleton(petModelId, petLevel, scale * (WINGED[petLevel] ?? 1));
}
