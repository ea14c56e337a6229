/*
 * Asks the server how a unit stands before its screen opens, so the words come from the answer and
 * not from the record in the list.
 */
import { oneOver } from '../../app/oneOver';
import { patiently } from '../../app/patiently';
import { scoreOf } from '../../core/rules/stars';
import { passedModes, type WordMode } from '../../core/rules/wordMode';
import type { Screen } from '../../engine/screen';
import type { BookUnitRecord } from '../../net/protocol/bookRecords';
import { PbServiceManager } from '../../service/PbServiceManager';
import { addressOf } from '../../widgets/levelPanel/unit';
import { openUnitMode } from './modeLauncher';

/** Opens units of word books over a screen, one at a time. Textbooks take no stamina. */
export function unitOpener(below: Screen, open = openUnitMode) {
  // Made once per opener: units opened through the same returned function share it.
  const openOne = oneOver(below);
  return (unit: BookUnitRecord, mode: WordMode, monster?: number) =>
    openOne(async () => {
      const asked = { ...addressOf(unit), GameMode: mode };
      const answer = await patiently(below, PbServiceManager.mywordService.unitStatus, asked);
      // The score still comes from the list's own record, not from the answer.
      const book = { score: scoreOf(passedModes(unit.GameModes)), monster };
      return answer?.Data && open(mode, answer.Data, book);
    });
}
