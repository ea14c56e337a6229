import { SLOTS } from '../../src/core/rules/equipment';
import { WordMode } from '../../src/core/rules/wordMode';
import type { Player } from '../player/Player';
import { countKnown } from './progress';

/** Combat power: it grows with the level, with every word that is known, and with the pet and its equipment. */
export function powerOf(player: Player, words = countKnown(player.passes, WordMode.Compose)) {
  // The passes aren't touched where somebody knows the words: they may still lie on the disk.
  const { level, pets } = player;
  const [pet] = pets;
  const worn = SLOTS.filter((slot) => pet?.[`Equipment${slot}`]).length;
  return 100 * level + 20 * words + 500 * (pet?.PetLevel ?? 0) + 100 * worn;
}
