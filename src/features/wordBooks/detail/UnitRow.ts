import { lightsOf } from '../../../core/rules/stars';
import { passedModes } from '../../../core/rules/wordMode';
import { homeOf } from '../../../engine/load/names';
import { clock } from '../../../engine/time/clock';
import { MovingHand } from '../../../figures/MovingHand';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { fitText } from '../../../kit/runTime/fitText';
import type { BookUnitRecord } from '../../../net/protocol/bookRecords';
import { firstInSight, nextNewWords } from '../newWords';
import type { BookDetailDialgUI, UnitCell } from './BookDetailDialgUI';
import { linesOf } from './linesOf';

const NAME_WIDTH = 140;
/** Three stars can be seen; with a fourth one the island turns to gold. */
const STARS = 3;
/** Islands in the air are never quite still. */
const SWAY = { height: 4, ms: 2600 };

/** The units of the book, each on an island of its own. */
export class UnitRow {
  private units: readonly BookUnitRecord[] = [];
  private selected = -1;
  /** The unit with the words that come next. */
  private next = -1;
  /** From a book that is learnt the way leads to the next one. */
  private readonly hand = new MovingHand(() => {
    const { next, selected, book, ui } = this;
    if (selected < 0 || !book.isFree()) return;
    return next < 0 ? ui.closeBtn : ui.unitList.cellAt(next);
  });
  private readonly pin = new SkeletonBox('spine/icon.sk', 'animation', 0.2);

  constructor(
    private readonly ui: BookDetailDialgUI,
    private readonly book: {
      choose(unit: BookUnitRecord): void;
      /** Nothing else calls to the player. */
      isFree(): boolean;
    },
  ) {
    const { unitList } = ui;
    if (unitList.scrollBar) unitList.scrollBar.barVisible = false;
    unitList.onCellTap = (index) => book.choose(this.units[index]);
    unitList.on('scroll', this.hand.callOn, this);
    clock.everyFrames(1, () => this.sway(), ui);
  }

  show(units: readonly BookUnitRecord[]) {
    this.units = units;
    this.ui.unitList.repeatX = units.length;
    this.ui.unitList.show(units, (cell, unit, index) => this.draw(cell, unit, index));
  }

  /** Marks the unit and brings it into sight. */
  select(unit?: BookUnitRecord) {
    const { units } = this;
    this.selected = unit ? units.indexOf(unit) : -1;
    this.next = nextNewWords(units, this.selected);
    this.reveal();
  }

  reveal() {
    const { selected, next, book } = this;
    const { unitList } = this.ui;
    unitList.refresh();
    if (selected >= 0) unitList.scrollToIndex(firstInSight(selected, book.isFree() ? next : -1));
    this.hand.callOn();
  }

  private draw(cell: UnitCell, { unit, GameModes }: BookUnitRecord, index: number) {
    const [title, last] = linesOf(unit);
    const stars = lightsOf(passedModes(GameModes));
    cell.titleTxt.text = title;
    cell.unitTxt.text = last;
    for (const text of [cell.titleTxt, cell.unitTxt]) fitText(text, NAME_WIDTH);
    const theme = `img/myword/theme_${last}.png`;
    cell.themeImg.skin = homeOf(theme) === theme ? 'img/myword/theme.png' : theme;
    cell.bg.skin = `img/myword/${stars > STARS ? 'unitbg_o' : 'unitBg'}.png`;
    for (const [i, star] of [cell.star1, cell.star2, cell.star3].entries())
      star.skin = `img/myword/${i < stars ? 'star' : 'star_g'}.png`;
    cell.stepsImg.visible = index < this.units.length - 1;
    if (index === this.selected) cell.aniBox.addChild(this.pin);
    else if (this.pin.parent === cell.aniBox) cell.aniBox.removeChild(this.pin);
  }

  private sway() {
    for (const cell of this.ui.unitList.shownCells)
      cell.y = SWAY.height * Math.sin((clock.now() / SWAY.ms) * 2 * Math.PI + cell.index * 2);
  }
}
