import { levelsOf, levelType } from '../../content/words/levels';
import { DEEP_SEA, reachOn, travelOn } from '../../src/core/rules/islandProgress';
import { LevelType } from '../../src/core/rules/levelType';
import { isModeOpen, type WordMode, wordModes } from '../../src/core/rules/wordMode';
import { modesAt, type Passes } from './passes';
import { isLevelPassed, type Place } from './progress';

interface Traveller {
  passes: Passes;
  furthest: Place;
}

export const isReview = (island: number, level: number) => levelType(island, level) !== LevelType.Ordinary;

const onFrom = ([island, level]: Place) => travelOn({ island, level });

const openOn = (island: number, furthest: Place) =>
  reachOn(island, onFrom(furthest), (level) => isReview(island, level));

/** How far a player has come: where lessons have moved, won levels may lie behind the one that was the furthest. */
export function reached({ passes, furthest }: Traveller): Place {
  const { island, level } = onFrom(furthest);
  const next = levelsOf(island)
    .slice(level, openOn(island, furthest))
    .findLast((each) => isLevelPassed(passes, island, each));
  return next ? reached({ passes, furthest: [island, next] }) : furthest;
}

/** The player's own island, or the one that follows when only reviews are left. */
export const placeOf = (player: Traveller) => onFrom(reached(player));

/**
 * Whether the game lets a player begin this mode in one of these units. Reviews and the deep sea only ask what was
 * taught elsewhere; in other levels each mode opens the next one.
 */
export function isOffered(player: Traveller, [island, level]: Place, units: number[], mode: WordMode) {
  if (level > openOn(island, reached(player))) return false;
  if (island >= DEEP_SEA || isReview(island, level)) return wordModes[mode].canBeLost;
  return units.some((unit) => isModeOpen(mode, modesAt(player.passes, island, level, unit)));
}
