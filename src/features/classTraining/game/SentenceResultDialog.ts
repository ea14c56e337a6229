import type { WordEntrance } from '../../../core/PbConst';
import { TrainingMode } from '../../../core/rules/trainingMode';
import { tween } from '../../../engine/time/tween';
import { fitText } from '../../../kit/runTime/fitText';
import { MessageManager } from '../../../net/MessageManager';
import { layGround, showOutcome } from '../../../widgets/results/summary';
import { TRAININGS } from '../training';
import { SentenceResultDialogUI } from './SentenceResultDialogUI';

/** Times in milliseconds. */
export interface GameEnd {
  currTime?: number;
  /** The best time before this game. */
  LastMinTime?: number;
  Coin?: number;
}

const secondsOf = (ms: number) => `${ms / 1000}秒`;

/** Ends the spelling of a unit or a class: with its time and coins, or with courage for the next try. */
export class SentenceResultDialog extends SentenceResultDialogUI {
  /** `lost` is the mode of a game that wasn't passed. Only one of the modes can be lost. */
  constructor(
    end: GameEnd,
    private readonly entrance: WordEntrance,
    lost: TrainingMode | undefined,
    title: string,
  ) {
    super();
    this.name = 'SentenceResultDialog';
    this.popupEffect = this.closeEffect = null;
    layGround(this);
    this.titleTxt.text = title;
    fitText(this.titleTxt, 600);
    this.sureBtn.on('click', this.confirm, this);
    if (lost === TrainingMode.Pass) showOutcome(this, 'def', '还需继续努力哦!');
    else this.celebrate(end);
  }

  private celebrate({ currTime = 0, LastMinTime = 0, Coin = 0 }: GameEnd) {
    showOutcome(this, 'vic');
    this.currTimeTxt.text = currTime ? secondsOf(currTime) : '';
    if (LastMinTime) this.minTimeTxt.text = secondsOf(LastMinTime);
    if (!currTime) this.minTimeTxt.text = '';
    if (currTime <= LastMinTime) this.showRecord();
    this.coinBox.visible = Coin > 0;
    this.coinTxt.text = `x${Coin}`;
  }

  private showRecord() {
    const { recordImg } = this;
    recordImg.visible = true;
    recordImg.scale = 0;
    tween(recordImg, { scaleX: 1, scaleY: 1 }, 400, { ease: 'backOut', delay: 500 });
  }

  /** The game closes with the result, and the list behind shows what has changed. */
  private confirm() {
    this.close();
    MessageManager.sendMessage(TRAININGS[this.entrance].closed);
  }
}
