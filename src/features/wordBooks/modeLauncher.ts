import { nameOf } from '../../core/rules/bookNames';
import type { WordMode } from '../../core/rules/wordMode';
import type { UnitWordRecord } from '../../core/wordRecords';
import type { UnitStatusRecord } from '../../net/protocol/bookRecords';
import { openUnit, type PlayedUnit } from '../../widgets/playing/openUnit';
import { lastUnit } from './lastUnit';

/**
 * Opens the screen of a mode with a unit of a textbook, as the server has just told how it stands. The mode is not read
 * from the record: some books number theirs differently.
 */
export function openUnitMode(
  mode: WordMode,
  unit: UnitStatusRecord,
  { score = 0, monster }: Partial<Pick<PlayedUnit, 'score' | 'monster'>> = {},
) {
  lastUnit.note(unit);
  const name = `${nameOf(unit)} ${unit.Unit}`;
  return openUnit(mode, { place: unit, words: wordsOf(unit), score, monster }, name);
}

/** The words of a unit; none where the server has written no list. */
export function wordsOf({ Data }: Pick<UnitStatusRecord, 'Data'>): UnitWordRecord[] {
  try {
    const words = JSON.parse(Data);
    return Array.isArray(words) ? words : [];
  } catch {
    return [];
  }
}
