import type { GrammarStep } from '../../../core/grammarRecords';
import { assign } from '../../../engine/assign';
import { tween } from '../../../engine/time/tween';
import type { GrammarPrize } from '../../../net/protocol/grammar';
import { layGround, showOutcome } from '../../../widgets/results/summary';
import { lampOfStep } from '../catalogue';
import { GrammarResultUpDialogUI } from './GrammarResultUpDialogUI';
import { lightUp } from './lampTrack';

const COLOURS = { passed: '#6cc04a', failed: '#ff9a6a' };
/** Where the verdict stands: alone in the panel, or beside the pet that gives courage. */
const PLACES = { alone: { x: 650 }, lost: { x: 1030, y: 372 } };

/** How a set went. Wrong answers that are mended are only passed when all are right. */
export class GrammarResultUpDialog extends GrammarResultUpDialogUI {
  /** `known` is what the player knew of the lesson before. */
  constructor(prize: GrammarPrize, isErrorBook = false, known?: GrammarStep) {
    super();
    const { Accuracy, Coin, Diamond, Pass, Difficulty } = prize;
    this.name = 'GrammarResultDialog';
    this.popupEffect = this.closeEffect = null;
    layGround(this);
    const isPassed = isErrorBook ? Accuracy === 100 : Pass === 1;
    showOutcome(this, isPassed ? 'vic' : 'def', '看看哪里答错了，\n再来一次！');
    this.showAccuracy(Accuracy, isPassed);
    // Only the sets of a lesson win lamps.
    this.lampBox.visible = !isErrorBook && Difficulty > 0;
    // The practice over a whole chapter wins its crown.
    this.crownImg.visible = !isErrorBook && !Difficulty && isPassed;
    if (this.crownImg.visible) this.showCrown();
    else if (!isPassed) assign(this.resultBox, PLACES.lost);
    else if (!this.lampBox.visible) assign(this.resultBox, PLACES.alone);
    lightUp(this, Math.max(lampOfStep(known), lampOfStep(Difficulty) - (isPassed ? 0 : 1)));
    this.goldTxt.text = `+${Coin}`;
    this.diamondTxt.text = `+${Diamond}`;
    // Each mended answer pays, also when others are still wrong.
    this.coinBox.visible = Coin > 0;
    this.diamondBox.visible = Diamond > 0;
    if (!this.diamondBox.visible) this.coinBox.x = 620;
    this.continueBtn.on('click', this.close, this);
  }

  private showCrown() {
    this.crownImg.scale = 0;
    tween(this.crownImg, { scaleX: 1, scaleY: 1 }, 500, { ease: 'backOut', delay: 900 });
  }

  private showAccuracy(accuracy: number, isPassed: boolean) {
    this.scheduleTxt.text = `${accuracy}%`;
    this.accuracyPie.fillColor = isPassed ? COLOURS.passed : COLOURS.failed;
    tween(this.accuracyPie, { endAngle: 3.6 * accuracy - 90 }, 700, { ease: 'quadOut', delay: 200 });
  }
}
