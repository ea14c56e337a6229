import { keepFit } from '../../app/fit';
import { GameData } from '../../core/GameData';
import { judgementOf, standing } from './stages';
import { TALL, VocabularyTestResultUI } from './VocabularyTestResultUI';

/** What a vocabulary test says. */
export class VocabularyTestResult extends VocabularyTestResultUI {
  constructor({ EstimateNum: estimate }: { EstimateNum: number }) {
    super();
    this.name = 'VocabularyTestResult';
    this.closeBtn.on('click', this.close, this);
    keepFit(this);
    this.wordCountTxt.text = `${estimate}`;
    this.resultTxt.text = judgementOf(estimate);
    this.showStages(estimate);
  }

  private showStages(estimate: number) {
    const stages = GameData.wordQuantityDataModule;
    const { index, height } = standing(estimate, stages);
    this.gradeList.show(stages, (cell, { grade, num, width }, i) => {
      cell.nameTxt.text = grade;
      cell.needTxt.text = `${num}词`;
      cell.quantityTxt.height = TALL * width;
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
