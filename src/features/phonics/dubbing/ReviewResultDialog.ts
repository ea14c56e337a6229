import { fitDialog } from '../../../app/fit';
import { isSpokenWell } from '../../../core/rules/spokenWell';
import { assign } from '../../../engine/assign';
import type { Pie } from '../../../engine/shapes';
import type { Label } from '../../../engine/text/label';
import { tween } from '../../../engine/time/tween';
import { playersPet } from '../../../figures/playersPet';
import { setTone } from '../../../kit/buttons';
import { MessageManager } from '../../../net/MessageManager';
import type { SentenceScore } from '../../../net/protocol/dubbing';
import { SoundUtil } from '../../../sound/SoundUtil';
import { UNDERSTOOD } from '../../../widgets/speaking/task';
import { ReviewResultDialogUI } from './ReviewResultDialogUI';

/** How much fractions lose on their way: 0.29 of 100 is 29. */
const ALMOST = 1e-9;

/** What the pet says: how the next try gets better. */
function adviceFor(score: SentenceScore) {
  if (isSpokenWell(score)) return '说得真好，\n我听得清清楚楚！';
  // Silence never gets here: something else was said.
  if (!score.SuggestedScore) return '好像不是这一句哦。\n听听原音，再录一次吧！';
  if (score.PronCompletion < 1) return '还差一点点！\n把每个词都说出来吧！';
  return '还差一点点！\n听听原音，再录一次吧！';
}

/** How a sentence was spoken, what helps next time, and the coins when it was the last one of its film. */
export class ReviewResultDialog extends ReviewResultDialogUI {
  constructor(score: SentenceScore) {
    super();
    const { SuggestedScore, PronCompletion, PronAccuracy, PronFluency } = score;
    const isDone = isSpokenWell(score);
    this.name = 'ReviewResultDialog';
    fitDialog(this);
    this.confirmBtn.on('click', this.close, this);
    MessageManager.addMessage('Speech_End', this, ({ Awards }) => this.showCoins(Awards));
    this.verdictImg.skin = `img/pronounce/${isDone ? 'well-done' : 'try-again'}.png`;
    SoundUtil.playLocalSound(`sound/${isDone ? 'WellDone' : 'TryAgain'}.wav`);
    this.tipTxt.text = adviceFor(score);
    const pet = this.petBox.addChild(playersPet(0.6));
    if (isDone) pet.cheer();
    this.scoreTxt.text = `${Math.floor(SuggestedScore)}`;
    showRing(this.fullPie, this.fullTxt, 100 * PronCompletion);
    showRing(this.exactPie, this.exactTxt, PronAccuracy);
    showRing(this.fluencyPie, this.fluencyTxt, 100 * PronFluency);
    if (!isDone) this.inviteAgain();
    if (SuggestedScore < UNDERSTOOD) this.encourage();
  }

  /** The way to the next try stands out. */
  private inviteAgain() {
    const { confirmBtn, confirmTxt, againBtn } = this;
    againBtn.visible = true;
    confirmBtn.x = 184;
    setTone(confirmBtn, confirmTxt, 'blue');
  }

  /** A few points would only say it once more: the pet speaks up in their place. */
  private encourage() {
    this.marksBox.visible = false;
    this.verdictImg.x = 310;
    assign(this.petBox, { x: 138, y: 424, scale: 1.9 });
    assign(this.tipBox, { x: 204, y: 200 });
  }

  private showCoins(awards?: string) {
    if (!awards) return;
    this.tipBox.visible = false;
    this.goldBox.visible = true;
    this.goldNum.text = `金币+${awards.split(',')[0]}`;
    SoundUtil.playLocalSound('sound/getCard.wav');
  }
}

function showRing(ring: Pie, number: Label, value: number) {
  const shown = Math.floor(Math.max(value, 0) + ALMOST);
  number.text = `${shown}`;
  tween(ring, { endAngle: -90 + 3.6 * Math.min(shown, 100) }, 800);
}
