import { coverStage, fitScreen } from '../../../app/fit';
import { nameOf, titleOf } from '../../../core/rules/bookNames';
import { FADE } from '../../../engine/screen';
import { stage } from '../../../engine/stage';
import { tween } from '../../../engine/time/tween';
import { fitText } from '../../../kit/runTime/fitText';
import { DebugManager } from '../../../net/DebugManager';
import type { Book, BookUnitRecord } from '../../../net/protocol/bookRecords';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { exportBook } from '../../../widgets/exportWords';
import { PANEL } from '../../../widgets/levelPanel/LevelDetailPanelUI';
import { showMoney } from '../../../widgets/showMoney';
import { wordLists } from '../../../widgets/wordLists';
import { lastUnit } from '../lastUnit';
import { hasNewWords } from '../newWords';
import { BookDetailDialgUI } from './BookDetailDialgUI';
import { ChosenUnit } from './ChosenUnit';
import { startRunning } from './runners';
import { Track } from './Track';
import { UnitRow } from './UnitRow';

/** The monster that guards the books of a kind for which the server names none. */
const MONSTER = 10006;
const SLIDE = 200;
/** So much of the floor lies above the lower edge of the stage. */
const FLOOR = 212;
const NAME_WIDTH = 160;

/** A book as its openers know it: with its words counted in one way or the other. */
interface OpenedBook extends Book {
  TotalWordNum?: number;
  Total?: number;
}

/** The textbook that the player is learning, as a way to run: its units, their word modes, and chests along the track. */
export class BookDetailDialog extends BookDetailDialgUI {
  readonly chosen = new ChosenUnit(this, () => this.updateList());
  private readonly track: Track;
  private readonly units = new UnitRow(this, {
    choose: (unit) => this.choose(unit),
    isFree: () => !this.levelDetailBox.visible && !this.track.calls,
  });

  constructor(private readonly data: OpenedBook) {
    super();
    this.name = 'BookDetailDialog';
    this.popupEffect = this.closeEffect = FADE;
    this.track = new Track(this, data, () => this.units.reveal());
    this.levelDetailBox.addChild(this.chosen.panel).x = -PANEL.width;
    this.onResize();
    this.addEvent();
    this.showBook();
    showMoney(this);
    startRunning(this);
    this.updateList();
    this.fetchMonster();
  }

  private addEvent() {
    stage.on('resize', this.onResize, this);
    this.closeBtn.on('click', this.close, this);
    this.totalExportBtn.on('click', this.export, this);
    this.lookWordBtn.on('click', this.lookAtWords, this);
    this.chosen.panel.closeBtn.on('click', this.hidePanel, this);
  }

  private onResize() {
    fitScreen(this);
    coverStage(this.bg);
    const { x: left, y: top } = this.fromStage(0, 0);
    const { x: right, y: bottom } = this.fromStage(stage.width, stage.height);
    this.levelDetailBox.x = right;
    this.trackBox.y = top;
    this.floorBox.x = left;
    this.floorBox.y = bottom - FLOOR;
    this.wordsBox.x = right;
    this.wordsBox.y = bottom;
    this.fitUnits();
  }

  /** Fits the units: the panel leaves them less room. */
  private fitUnits() {
    const { unitList, levelDetailBox, wordsBox } = this;
    const { x: left } = this.fromStage(0, 0);
    const { x: right } = this.fromStage(stage.width, 0);
    unitList.x = left;
    unitList.width = right - left - (levelDetailBox.visible ? PANEL.width : 0);
    wordsBox.visible = !levelDetailBox.visible;
    this.track.callOn();
  }

  // ---- the book

  private showBook() {
    const { BookName, TotalWordNum, Total = 0 } = this.data;
    this.titleTxt.text = nameOf(this.data);
    this.bookNameTxt.text = titleOf(BookName);
    fitText(this.bookNameTxt, NAME_WIDTH);
    this.totalWordTxt.text = `(${TotalWordNum || Total}词)`;
  }

  private async fetchMonster() {
    const answer = await PbServiceManager.mywordService.TypeNameStatus(this, this.data);
    if (answer) this.chosen.setMonster(answer.Data?.Id ?? MONSTER);
  }

  // ---- its units

  /**
   * Asks for the units, also when a word mode has closed: shows what was won in it. Who has won the unit is called to what
   * comes next.
   */
  private async updateList() {
    if (this.isClose) return;
    const { chosen } = this;
    const played = chosen.unit?.unit;
    this.track.update();
    const answer = await PbServiceManager.mywordService.unitListStatus(this, this.data);
    if (!answer) return;
    this.showUnits(answer.Data ?? []);
    const { unit } = chosen;
    if (unit && unit.unit === played && !chosen.isPlaying && !hasNewWords(unit)) this.hidePanel();
  }

  /** The player goes on with the unit that was played last, or chosen while the answer was on its way. */
  private showUnits(units: readonly BookUnitRecord[]) {
    const wanted = this.chosen.unit?.unit ?? lastUnit.of(this.data);
    const current = units.find(({ unit }) => unit === wanted) ?? units[0];
    this.units.show(units);
    this.units.select(current);
    if (current) this.chosen.choose(current);
  }

  private choose(unit: BookUnitRecord) {
    this.chosen.choose(unit);
    const { levelDetailBox: box } = this;
    if (!box.visible) {
      const { x } = box;
      box.x += PANEL.width;
      box.visible = true;
      tween(box, { x }, SLIDE, { ease: 'cubicOut' });
      this.fitUnits();
    }
    this.units.select(unit);
  }

  private hidePanel() {
    this.levelDetailBox.visible = false;
    this.chosen.panel.hide();
    this.fitUnits();
  }

  // ---- word lists

  private export() {
    exportBook(this, this.data, this.chosen.unit?.unit);
  }

  private lookAtWords() {
    wordLists.openBook(this.data);
  }

  override close() {
    if (this.isClose) return;
    DebugManager.addAction('关闭教材详情页面');
    this.chosen.panel.dispose();
    // Every screen with the current book shows what was learnt in it.
    const { mywordService } = PbServiceManager;
    mywordService.GetCurrentLearn(mywordService);
    super.close();
  }
}
