import { SLOTS } from '../../src/core/rules/equipment';
import { WordMode } from '../../src/core/rules/wordMode';
import type { Player } from '../player/Player';
import { countKnown } from './progress';

/** Combat power: it grows with the level, with every word that is known, and with the pet and its equipment. */
export function powerOf({ level, passes, pets }: Player, words = countKnown(passes, WordMode.Compose)) {
  const pet = pets[0];
  const worn = SLOTS.filter((slot) => pet?.[`Equipment${slot}`]).length;
  return 100 * level + 20 * words + 500 * (pet?.PetLevel ?? 0) + 100 * worn;
}
