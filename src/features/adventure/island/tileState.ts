import type { LevelType } from '../../../core/rules/levelType';
import { lightsOf } from '../../../core/rules/stars';
import { passedModes } from '../../../core/rules/wordMode';
import type { LevelPart } from '../../../net/protocol/adventure';
import { reviewOf } from '../../../widgets/levelPanel/won';

/** What a unit's tile shows: 0 to 2 and 4 are lamps that are lit, 5 is all done. There is no 3. */
export type TileState = 0 | 1 | 2 | 4 | 5;

const STATES: readonly TileState[] = [0, 1, 2, 4, 5];

/** One unit of an ordinary level. */
export const unitState = ({ GameModes }: LevelPart): TileState => STATES[lightsOf(passedModes(GameModes))];

/** A quiz or final review has one tile for all its units. */
export function reviewState(units: readonly LevelPart[], level: number, kind: LevelType): TileState {
  const { done, isWon } = reviewOf(units, level, kind);
  return isWon ? 5 : STATES[Math.min(done, 2)];
}
