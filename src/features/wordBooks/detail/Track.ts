import { openScreen } from '../../../app/openScreen';
import { Tool } from '../../../app/Tool';
import type { Screen } from '../../../engine/screen';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { MovingHand } from '../../../figures/MovingHand';
import type { Book, BookAwardStatus } from '../../../net/protocol/bookRecords';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { type BookDetailDialgUI, LINE, type PointCell } from './BookDetailDialgUI';
import { type Chest, CROWN, chestsOf, learntPart } from './chests';

const STEPS = Array.from({ length: 11 }, (_, i) => i);
/** So long the flag is on its way. */
const ADVANCE = 1000;
/** A chest that can be opened hops. */
const HOP = { every: 1600, height: 16, up: 180, down: 420 };

/** The way through the whole book, with a chest for each tenth and a crown at its end. */
export class Track {
  private part = 0;
  private chests = new Map<number, Chest>();
  private isClaiming = false;
  private updating?: Promise<void>;
  /** At the first chest that waits, unless the panel of a unit leads on. */
  private readonly hand = new MovingHand(() => {
    const { pointList, levelDetailBox } = this.screen;
    return levelDetailBox.visible ? undefined : pointList.cellAt(this.waiting);
  });
  private awards: Pick<BookAwardStatus, 'StudyNum' | 'TotalNum'> = { StudyNum: 0, TotalNum: 0 };

  constructor(
    private readonly screen: Screen & BookDetailDialgUI,
    private readonly book: Book,
    /** Runs when chests begin or cease to wait. */
    private readonly changed: () => void,
  ) {
    const { pointList } = screen;
    pointList.show(STEPS, (cell, step) => this.drawPoint(cell, step));
    pointList.onCellTap = (step, hit) => hit === 'rewardBox' && this.claim(step);
    clock.every(HOP.every, () => this.callForTaps(), screen);
  }

  update() {
    this.updating = this.fetch();
  }

  private async fetch() {
    const answer = await PbServiceManager.mywordService.BookAwardList(this.screen, this.book);
    this.updating = undefined;
    if (answer?.Data) this.show(answer.Data);
  }

  private show(awards: BookAwardStatus) {
    const { screen } = this;
    this.awards = awards;
    this.part = learntPart(awards);
    this.chests = new Map(chestsOf(awards.AwardList).map((chest) => [chest.share / 10, chest]));
    screen.studyNumTxt.text = `${awards.StudyNum}`;
    screen.totalNumTxt.text = `/${awards.TotalNum}`;
    const way = this.part * LINE.length;
    tween(screen.yellowLine, { width: Math.min(way + 1, LINE.length) }, ADVANCE, { ease: 'cubicOut' });
    tween(screen.posFlag, { x: LINE.x + way }, ADVANCE, { ease: 'cubicOut' });
    // The crown needs the place of the last chest.
    if (this.chests.get(CROWN / 10)?.canClaim) screen.posFlag.visible = false;
    screen.pointList.refresh();
    this.callOn();
  }

  /** A chest waits to be opened. */
  get calls() {
    return this.waiting >= 0;
  }

  private get waiting() {
    return STEPS.findIndex((step) => this.chests.get(step)?.canClaim);
  }

  callOn() {
    this.hand.callOn();
    this.changed();
  }

  private drawPoint({ bg, rewardBox, light, doneImg, shareTxt }: PointCell, step: number) {
    const chest = this.chests.get(step);
    const isLast = step === CROWN / 10;
    shareTxt.text = `${step * 10}%`;
    bg.visible = !isLast;
    bg.skin = `img/myword/${step <= this.part * 10 ? 'yellow' : 'gray'}Point.png`;
    rewardBox.visible = isLast || !!chest?.isSeen;
    if (step) rewardBox.skin = `img/myword/${isLast ? 'crown' : `chest${Math.ceil(step / 3)}`}.png`;
    rewardBox.gray = !chest?.canClaim;
    light.visible = !!chest?.canClaim;
    doneImg.visible = !!chest?.isClaimed;
  }

  private callForTaps() {
    for (const { index, rewardBox, light } of this.screen.pointList.shownCells) {
      if (!this.chests.get(index)?.canClaim) continue;
      const { y } = rewardBox;
      const land = () => tween(rewardBox, { y }, HOP.down, { ease: 'bounceOut' });
      tween(rewardBox, { y: y - HOP.height }, HOP.up, { ease: 'quadOut', done: land });
      tween(light, { rotation: light.rotation + 72 }, HOP.every);
    }
  }

  /** A chest that is still closed says what it waits for. */
  private tellRest(step: number) {
    const { StudyNum, TotalNum } = this.awards;
    const rest = Math.ceil((step * TotalNum) / 10) - StudyNum;
    if (rest > 0) Tool.tip(`再学${rest}个单词就能打开宝箱！`);
  }

  /** Words that were learnt just now may have opened the chest: the tap waits for the answer that tells so. */
  private async claim(step: number) {
    if (this.updating) await this.updating;
    const chest = this.chests.get(step);
    if (!chest?.canClaim) return this.tellRest(step);
    if (this.isClaiming) return;
    this.isClaiming = true;
    const claimed = { ...this.book, Num: chest.share };
    const { mywordService } = PbServiceManager;
    // A player who leaves before the answer sees the content of the chest, too.
    const answer = await mywordService.RecBookAward(mywordService, claimed);
    this.isClaiming = false;
    if (!answer) return;
    this.chests.set(step, { ...chest, canClaim: false, isSeen: chest.share === CROWN });
    this.screen.pointList.refresh();
    this.callOn();
    // It may have waited in another book of the series, and then this book's own comes into sight.
    this.update();
    openScreen('RewardDialog', answer.Data);
  }
}
