import { keepFit } from '../../app/fit';
import { GameData } from '../../core/GameData';
import { heightOf, stageAhead } from '../../core/rules/schoolStages';
import { assign } from '../../engine/assign';
import { clock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import { playersPet } from '../../figures/playersPet';
import { burst } from '../../widgets/playing/burst';
import { judgementOf, nextAim } from './stages';
import { AIM, TALL, VocabularyTestResultUI } from './VocabularyTestResultUI';

/** A step of so many words is far higher than it is drawn: its bar shows a gap. */
const FAR = 1000;
const YET_TO_COME = 0.45;
const STAR = 'img/common/star.png';
const FLAG = 'img/entrance/flag.png';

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
    const { text, share } = nextAim(estimate);
    this.aimTxt.text = text;
    this.petBox.addChild(playersPet(0.7)).cheer(true);
    clock.after(400, () => burst(this, this.wordCountTxt, 200), this);
    tween(this.aimMask, { width: AIM * share }, 900, { ease: 'quadOut', delay: 300 });
  }

  private showStages(estimate: number) {
    const stages = GameData.wordQuantityDataModule;
    const next = stageAhead(estimate);
    const own = TALL * heightOf(estimate);
    this.gradeList.show(stages, (cell, stage, i) => {
      const { grade, num, width } = stage;
      const isNext = stage === next;
      const isReached = num <= estimate;
      const top = -TALL * width;
      cell.nameTxt.text = grade;
      cell.needTxt.text = `${num}词`;
      assign(cell.quantityTxt, { height: -top, alpha: isReached || isNext ? 1 : YET_TO_COME });
      assign(cell.markImg, { skin: isReached ? STAR : FLAG, visible: isReached || isNext, y: top - 22 });
      assign(cell.gapBox, { visible: num - (stages[i - 1]?.num ?? 0) > FAR, y: top + 18 * TALL });
      cell.currentTxt.height = isNext ? own : 0;
      assign(cell.numTxt, { text: isNext ? `${estimate}` : '', y: -own - 16 });
    });
    this.numList.show([...stages].reverse(), (cell, { num }) => {
      cell.markTxt.text = `${num}`;
    });
  }
}
