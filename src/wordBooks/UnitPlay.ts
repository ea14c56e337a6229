import { patiently } from '../app/patiently';
import { scoreOf } from '../core/rules/stars';
import { passedModes, type WordMode } from '../core/rules/wordMode';
import type { Screen } from '../engine/screen';
import type { BookUnit } from '../net/protocol/bookRecords';
import { PbServiceManager } from '../service/PbServiceManager';
import { openUnitMode } from './modeLauncher';

export const addressOf = ({ typename, bookname, grade, unit }: BookUnit) => ({
  TypeName: typename,
  BookName: bookname,
  Grade: grade,
  Unit: unit,
});

/** Plays a unit of a word book in one mode, and then in those to which the results lead on. */
export class UnitPlay {
  private launching = false;

  constructor(
    private readonly screen: Screen,
    /** Runs whenever a mode has closed, with the one that the player wants next. */
    private readonly played: (next?: WordMode) => void,
    private readonly open = openUnitMode,
  ) {}

  /** One at a time, however fast the taps come. Textbooks take no stamina. */
  async start(unit: BookUnit, mode: WordMode, monster?: number) {
    const { screen } = this;
    if (screen.isClose || this.launching) return;
    this.launching = true;
    const asked = { ...addressOf(unit), GameMode: mode };
    const answer = await patiently(screen, PbServiceManager.mywordService.unitStatus, asked);
    const book = { score: scoreOf(passedModes(unit.GameModes)), monster };
    const opened = answer?.Data && (await this.open(mode, answer.Data, book));
    this.launching = false;
    if (!opened) return;
    if (screen.isClose) return opened.close();
    opened.closeHandler = () => this.played(opened.goesOnWith);
    return opened;
  }
}
