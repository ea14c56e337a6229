import { levelType } from '../../content/words/levels';
import { DEEP_SEA, reachOn, travelOn } from '../../src/core/rules/islandProgress';
import { LevelType } from '../../src/core/rules/levelType';
import { isModeOpen, type WordMode, wordModes } from '../../src/core/rules/wordMode';
import { namesAt, type Passes, passedOf } from './passes';
import type { Place } from './progress';

/** The player's own island, or the one that follows when only reviews are left. */
function placeOf([island, level]: Place) {
  const place = travelOn({ island, level });
  return { ...place, island: Math.max(place.island, 1) };
}

export const reachedIsland = (furthest: Place) => placeOf(furthest).island;

export const isReview = (island: number, level: number) => levelType(island, level) !== LevelType.Ordinary;

/**
 * Whether the game lets a player begin this mode in one of these units. Reviews and the deep sea only ask what was
 * taught elsewhere; in other levels each mode opens the next one.
 */
export function isOffered(
  { passes, furthest }: { passes: Passes; furthest: Place },
  [island, level]: Place,
  units: number[],
  mode: WordMode,
) {
  if (level > reachOn(island, placeOf(furthest), (each) => isReview(island, each))) return false;
  if (island >= DEEP_SEA || isReview(island, level)) return wordModes[mode].canBeLost;
  return units.some((unit) => isModeOpen(mode, passedOf(passes, namesAt(island, level, unit))));
}
