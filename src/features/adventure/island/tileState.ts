import { lightsOf } from '../../../core/rules/stars';
import { isUnitClosed, type LevelKind, passedModes } from '../../../core/rules/wordMode';
import type { LevelPart, LevelStatus } from '../../../net/protocol/adventure';
import { reviewOf } from '../../../widgets/levelPanel/won';

/** What a unit's tile shows: 0 to 2 and 4 are lamps that are lit, 5 is all done. There is no 3. */
export type TileState = 0 | 1 | 2 | 4 | 5;

const STATES: readonly TileState[] = [0, 1, 2, 4, 5];

/** One unit of an ordinary level. */
export const unitState = ({ GameModes }: LevelPart): TileState => STATES[lightsOf(passedModes(GameModes))];

/** A quiz or final review has one tile for all its units. */
export function reviewState(units: readonly LevelPart[], level: number, kind: LevelKind): TileState {
  const { done, isWon } = reviewOf(units, level, kind);
  return isWon ? 5 : STATES[Math.min(done, 2)];
}

/**
 * Where the player goes on: the first open unit near the furthest level, and when none is left there, what was left out
 * before. Quizzes on the way may have been passed over; a quiz that shows as beaten calls nobody back.
 */
export const nextTile = (levels: readonly LevelStatus[], furthest: number) =>
  openTile(levels.slice(Math.max(0, furthest - 3), furthest)) ?? openTile(levels.slice(0, furthest));

function openTile(levels: readonly LevelStatus[]) {
  for (const { SmallId, SmallType, Micros } of levels) {
    if (SmallType && reviewOf(Micros, SmallId, SmallType).isWon) continue;
    const open = Micros.find(({ GameModes }) => !isUnitClosed(passedModes(GameModes), SmallType));
    if (open) return { level: SmallId, unit: SmallType ? undefined : open.MicroId };
  }
  return undefined;
}
