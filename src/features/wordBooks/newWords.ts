import { LevelType } from '../../core/rules/levelType';
import { isUnitClosed, passedModes } from '../../core/rules/wordMode';
import type { BookUnitRecord } from '../../net/protocol/bookRecords';

export const hasNewWords = ({ GameModes }: BookUnitRecord) =>
  !isUnitClosed(passedModes(GameModes), LevelType.Ordinary);

/** Where the words are that come next: in this unit or one after it, else in one before it; -1 when all are learnt. */
export function nextNewWords(units: readonly BookUnitRecord[], from: number) {
  const ahead = units.findIndex((unit, index) => index >= from && hasNewWords(unit));
  return ahead < 0 ? units.findIndex(hasNewWords) : ahead;
}

/** So many units can be seen on every stage after the one to which a list was scrolled. */
const IN_SIGHT = 3;

/** The first unit to show: the last one played, unless that would leave the next new words out of sight. */
export const firstInSight = (last: number, next: number) =>
  next >= 0 && (next < last || next > last + IN_SIGHT) ? next : last;
