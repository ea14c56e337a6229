import { oneOver } from '../../app/oneOver';
import { patiently } from '../../app/patiently';
import { scoreOf } from '../../core/rules/stars';
import { passedModes, type WordMode } from '../../core/rules/wordMode';
import type { Screen } from '../../engine/screen';
import type { BookUnitRecord } from '../../net/protocol/bookRecords';
import { PbServiceManager } from '../../service/PbServiceManager';
import { addressOf } from '../../widgets/levelPanel/unit';
import { openUnitMode } from './modeLauncher';

/** Plays a unit of a word book in one mode, and then in those to which the results lead on. */
export class UnitPlay {
  private readonly openOne;

  constructor(
    private readonly screen: Screen,
    /** Runs whenever a mode has closed, with the mode that the player wants next. */
    private readonly played: (next?: WordMode) => void,
    private readonly open = openUnitMode,
  ) {
    this.openOne = oneOver(screen);
  }

  /** Textbooks take no stamina. */
  async start(unit: BookUnitRecord, mode: WordMode, monster?: number) {
    const opened = await this.openOne(async () => {
      const asked = { ...addressOf(unit), GameMode: mode };
      const answer = await patiently(this.screen, PbServiceManager.mywordService.unitStatus, asked);
      const book = { score: scoreOf(passedModes(unit.GameModes)), monster };
      return answer?.Data && this.open(mode, answer.Data, book);
    });
    if (opened) opened.closeHandler = () => this.played(opened.goesOnWith);
    return opened;
  }
}
