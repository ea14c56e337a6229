import type { LevelType } from '../../core/rules/levelType';
import { isUnitClosed, passedModes } from '../../core/rules/wordMode';
import type { LevelPart } from '../../net/protocol/adventure';
import type { IslandUnit } from './unit';

/** The reviews of the first levels are beaten with one unit. */
const EASY_LEVELS = 8;

/** How many units of a quiz or final review are passed, and whether that beats it. */
export function reviewOf(units: readonly LevelPart[], level: number, kind: LevelType) {
  const done = units.filter(({ GameModes }) => isUnitClosed(passedModes(GameModes), kind)).length;
  return { done, isWon: done >= (level <= EASY_LEVELS ? 1 : units.length) };
}

/** Nothing holds the player at a unit that is won: new words wait elsewhere, and what is left here is practice. */
export function isWon({ smallId, levelData: { SmallType, Micros }, GameModes }: IslandUnit) {
  if (SmallType) return reviewOf(Micros, smallId, SmallType).isWon;
  return isUnitClosed(passedModes(GameModes), SmallType);
}
