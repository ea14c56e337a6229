import { keepFit } from '../../app/fit';
import { GameData } from '../../core/GameData';
import { tween } from '../../engine/time/tween';
import { judgementOf, nextAim, standing } from './stages';
import { AIM, TALL, VocabularyTestResultUI } from './VocabularyTestResultUI';

/** A step of so many words is far higher than it is drawn: its bar shows a gap. */
const FAR = 1000;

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
      // The steps look equally high, and aren't.
      cell.moreTxt.text = `+${more}`;
      cell.moreTxt.y = -TALL * width - 14;
      cell.moreTxt.visible = i !== index;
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
