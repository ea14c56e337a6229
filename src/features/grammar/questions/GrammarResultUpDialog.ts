import { fitDialog } from '../../../app/fit';
import type { GrammarStep } from '../../../core/grammarRecords';
import { tween } from '../../../engine/time/tween';
import type { GrammarPrize } from '../../../net/protocol/grammar';
import { SoundUtil } from '../../../sound/SoundUtil';
import { lampOfStep } from '../catalogue';
import { GrammarResultUpDialogUI } from './GrammarResultUpDialogUI';
import { lightUp } from './lampTrack';

const COLOURS = { passed: '#6cc04a', failed: '#ff9a6a' };

/** How a set went. Wrong answers that are mended are only passed when all are right. */
export class GrammarResultUpDialog extends GrammarResultUpDialogUI {
  /** `known` is what the player knew of the lesson before. */
  constructor(prize: GrammarPrize, isErrorBook = false, known?: GrammarStep) {
    super();
    const { Accuracy, Coin, Diamond, Pass, Difficulty } = prize;
    this.name = 'GrammarResultDialog';
    fitDialog(this);
    const isPassed = isErrorBook ? Accuracy === 100 : Pass === 1;
    this.showAccuracy(Accuracy, isPassed);
    this.titleTxt.text = isPassed ? '胜利' : '失败';
    this.titleImg.gray = !isPassed;
    // Only the sets of a lesson win lamps.
    this.lampBox.visible = !isErrorBook && Difficulty > 0;
    // The practice over a whole chapter wins its crown.
    this.crownImg.visible = !isErrorBook && !Difficulty && isPassed;
    if (this.crownImg.visible) this.showCrown();
    else if (!this.lampBox.visible) this.resultBox.x = 320;
    lightUp(this, Math.max(lampOfStep(known), lampOfStep(Difficulty) - (isPassed ? 0 : 1)));
    this.goldTxt.text = `+${Coin}`;
    this.diamondTxt.text = `+${Diamond}`;
    this.coinBox.visible = Coin > 0;
    this.diamondBox.visible = Diamond > 0;
    if (!this.diamondBox.visible) this.coinBox.x = 290;
    this.tipTxt.text = isPassed ? '' : '看看哪里答错了，再来一次！';
    // Each mended answer pays, also when others are still wrong.
    if (!isPassed && Coin > 0) this.makeRoomForTip();
    this.continueBtn.on('click', this.close, this);
    SoundUtil.playLocalSound(`sound/new/${isPassed ? 'succ' : 'fail'}.wav`);
  }

  private showCrown() {
    this.resultBox.x = 220;
    this.crownImg.scale = 0;
    tween(this.crownImg, { scaleX: 1, scaleY: 1 }, 500, { ease: 'backOut', delay: 900 });
  }

  private makeRoomForTip() {
    for (const above of [this.resultBox, this.lampBox, this.coinBox, this.diamondBox]) above.y -= 16;
    this.tipTxt.y = 334;
  }

  private showAccuracy(accuracy: number, isPassed: boolean) {
    this.scheduleTxt.text = `${accuracy}%`;
    this.accuracyPie.fillColor = isPassed ? COLOURS.passed : COLOURS.failed;
    tween(this.accuracyPie, { endAngle: 3.6 * accuracy - 90 }, 700, { ease: 'quadOut', delay: 200 });
  }
}
