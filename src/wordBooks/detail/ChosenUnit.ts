import { patiently } from '../../app/patiently';
import { scoreOf } from '../../core/rules/stars';
import { passedModes, WordMode } from '../../core/rules/wordMode';
import type { UnitWord } from '../../core/wordRecords';
import type { Screen } from '../../engine/screen';
import { DebugManager } from '../../net/DebugManager';
import { PbServiceManager } from '../../service/PbServiceManager';
import { LevelDetailPanel } from '../../widgets/levelPanel/LevelDetailPanel';
import type { BookUnit } from '../../widgets/levelPanel/unit';
import { openUnitMode, wordsOf } from '../modeLauncher';

const addressOf = ({ typename, bookname, grade, unit }: BookUnit) => ({
  TypeName: typename,
  BookName: bookname,
  Grade: grade,
  Unit: unit,
});

/** The unit of a book that the player has chosen: its panel, its words, and the modes in which it is played. */
export class ChosenUnit {
  readonly panel = new LevelDetailPanel(({ mode }) => this.start(mode));
  unit?: BookUnit;
  private monster?: number;
  private words: UnitWord[] = [];
  private launching = false;

  constructor(
    private readonly screen: Screen,
    /** Runs whenever a word mode has closed. */
    private readonly played: () => void,
  ) {}

  /** It guards the whole book. */
  setMonster(monster: number) {
    this.monster = monster;
    this.show();
  }

  /** Also the same unit again, when something was won in it. */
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

  private setWords(words: UnitWord[]) {
    this.words = words;
    this.panel.setWords(words);
  }

  /** Textbooks take no stamina. */
  private async start(mode: WordMode) {
    const { screen, unit, monster } = this;
    if (screen.isClose || this.launching || !unit) return;
    this.launching = true;
    this.panel.hide();
    const { bookname, grade, unit: name } = unit;
    DebugManager.addAction(`进入教材单词：${[bookname, grade, name, mode].join(' ')}`);
    const asked = { ...addressOf(unit), GameMode: mode };
    const answer = await patiently(screen, PbServiceManager.mywordService.unitStatus, asked);
    const book = { score: scoreOf(passedModes(unit.GameModes)), monster };
    const opened = answer?.Data && (await openUnitMode(mode, answer.Data, book));
    this.launching = false;
    if (!opened) return;
    if (screen.isClose) return opened.close();
    opened.closeHandler = () => this.goOn(opened.goesOnWith);
  }

  /** A word mode has closed; its result may have led to the next one. */
  private goOn(next?: WordMode) {
    this.played();
    if (next !== undefined) this.start(next);
  }
}
