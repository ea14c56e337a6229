import { WordMode } from '../../src/core/rules/wordMode';
import type { Player } from '../player/Player';
import { countKnown } from './progress';

const PIECES = ['Equipment1', 'Equipment2', 'Equipment3', 'Equipment4', 'Equipment5', 'Equipment6'] as const;

/** Combat power: it grows with the level, with every word that is known, and with the pet and its equipment. */
export function powerOf({ level, passes, pets }: Player) {
  const pet = pets[0];
  const worn = pet ? PIECES.filter((piece) => pet[piece]).length : 0;
  return 100 * level + 20 * countKnown(passes, WordMode.Compose) + 500 * (pet?.PetLevel ?? 0) + 100 * worn;
}
