import { keepFit } from '../../app/fit';
import { GameData } from '../../core/GameData';
import { clock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import { playersPet } from '../../figures/playersPet';
import { burst } from '../../widgets/playing/burst';
import { judgementOf, nextAim, standing } from './stages';
import { AIM, TALL, VocabularyTestResultUI } from './VocabularyTestResultUI';

/** A step of so many words is far higher than it is drawn: its bar shows a gap. */
const FAR = 1000;
const YET_TO_COME = 0.5;

/** What a vocabulary test says. */
export class VocabularyTestResult extends VocabularyTestResultUI {
  constructor({ EstimateNum: estimate }: { EstimateNum: number }) {
    super();
    this.name = 'VocabularyTestResult';
    for (const button of [this.closeBtn, this.doneBtn]) button.on('click', this.close, this);
    keepFit(this);
    this.wordCountTxt.text = `${estimate}`;
    this.resultTxt.text = judgementOf(estimate);
    this.showStages(estimate);
    const { text, share } = nextAim(estimate, GameData.wordQuantityDataModule);
    this.aimTxt.text = text;
    this.petBox.addChild(playersPet(0.85)).cheer(true);
    clock.after(400, () => burst(this, this.wordCountTxt, 200), this);
    tween(this.aimMask, { width: AIM * share }, 900, { ease: 'quadOut', delay: 300 });
  }

  private showStages(estimate: number) {
    const stages = GameData.wordQuantityDataModule;
    const { index, height } = standing(estimate, stages);
    this.gradeList.show(stages, (cell, { grade, num, width }, i) => {
      cell.nameTxt.text = grade;
      cell.needTxt.text = `${num}词`;
      const more = num - (stages[i - 1]?.num ?? 0);
      cell.quantityTxt.height = TALL * width;
      cell.quantityTxt.alpha = i > index ? YET_TO_COME : 1;
      cell.reachedImg.visible = num <= estimate;
      cell.reachedImg.y = -TALL * width - 22;
      cell.gapBox.visible = more > FAR;
      cell.gapBox.y = -TALL * (width - 18);
      cell.currentTxt.height = i === index ? TALL * height : 0;
      cell.numTxt.visible = i === index;
      cell.numTxt.text = `${estimate}`;
      cell.numTxt.y = -TALL * height - 16;
    });
    this.numList.show([...stages].reverse(), (cell, { num }) => {
      cell.markTxt.text = `${num}`;
    });
  }
}
