import { WordMode } from '../../../core/rules/wordMode';
import type { UnitWordRecord } from '../../../core/wordRecords';
import type { Screen } from '../../../engine/screen';
import { DebugManager } from '../../../net/DebugManager';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { LevelDetailPanel } from '../../../widgets/levelPanel/LevelDetailPanel';
import { addressOf, type BookUnit } from '../../../widgets/levelPanel/unit';
import { playModes } from '../../../widgets/playing/playModes';
import { wordsOf } from '../modeLauncher';
import { unitOpener } from '../unitOpener';

/** The unit of a book that the player has chosen: its panel, its words, and the modes in which it is played. */
export class ChosenUnit {
  readonly panel = new LevelDetailPanel(({ mode }) => this.start(mode));
  unit?: BookUnit;
  /** A word mode of the unit is open, or on its way. */
  isPlaying = false;
  private monster?: number;
  private words: UnitWordRecord[] = [];
  private readonly openUnit;

  constructor(
    private readonly screen: Screen,
    /** Runs whenever a word mode has closed. */
    private readonly played: () => void,
  ) {
    this.openUnit = unitOpener(screen);
  }

  /** Sets the monster that guards the whole book. */
  setMonster(monster: number) {
    this.monster = monster;
    this.show();
  }

  /** Chooses a unit, also the same one again, when something was won in it. */
  choose(unit: BookUnit) {
    const hasWords = this.words.length > 0 && unit.unit === this.unit?.unit;
    this.unit = unit;
    this.show();
    if (!hasWords) this.fetchWords(unit);
  }

  private show() {
    if (this.unit) this.panel.setData({ ...this.unit, monsterId: this.monster });
  }

  private async fetchWords(unit: BookUnit) {
    this.setWords([]);
    const asked = { ...addressOf(unit), GameMode: WordMode.Study };
    const answer = await PbServiceManager.mywordService.unitStatus(this.screen, asked);
    if (answer?.Data && unit.unit === this.unit?.unit) this.setWords(wordsOf(answer.Data));
  }

  private setWords(words: UnitWordRecord[]) {
    this.words = words;
    this.panel.setWords(words);
  }

  private start(first: WordMode) {
    const closed = () => {
      this.isPlaying = false;
      this.played();
    };
    playModes(first, (mode) => this.play(mode), closed);
  }

  private async play(mode: WordMode) {
    this.isPlaying = true;
    const screen = await this.open(mode);
    this.isPlaying = !!screen;
    return screen;
  }

  private async open(mode: WordMode) {
    const { unit } = this;
    if (!unit) return;
    this.panel.hide();
    const { bookname, grade, unit: name } = unit;
    DebugManager.addAction(`进入教材单词：${[bookname, grade, name, mode].join(' ')}`);
    return this.openUnit(unit, mode, this.monster);
  }
}
