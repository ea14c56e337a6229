import { GameData } from '../core/GameData';
import { PetSkeleton } from './PetSkeleton';

/** The pet that is with the player, alive. */
export function playersPet(scale = 1) {
  const { petModelId, petLevel } = GameData.getPetModule();
  return new PetSkeleton(petModelId, petLevel, scale);
}
