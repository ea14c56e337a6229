/*
 * Presents the outcome of a test: the number of words, a judgement, the school stages and a bar
 * towards the next aim. All of it derives from the one estimate given to the constructor, so
 * nothing is asked of the server here.
 */
import { keepFit } from '../../app/fit';
import { screens } from '../../engine/stack';
import { clock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import { playersPet } from '../../figures/playersPet';
import { burst } from '../../widgets/playing/burst';
import { showStages } from '../../widgets/schoolChart';
import { judgementOf, nextAim } from './stages';
import { AIM, STEP, VocabularyTestResultUI } from './VocabularyTestResultUI';

/** What a vocabulary test says. */
export class VocabularyTestResult extends VocabularyTestResultUI {
  constructor({ EstimateNum: estimate }: { EstimateNum: number }) {
    super();
    this.name = 'VocabularyTestResult';
    this.closeBtn.on('click', this.close, this);
    this.doneBtn.on('click', this.learnOn, this);
    keepFit(this);
    this.wordCountTxt.text = `${estimate}`;
    this.resultTxt.text = judgementOf(estimate);
    showStages(this, estimate, STEP, ({ grade, num }) => `${grade}\n${num}词`);
    const { text, share } = nextAim(estimate);
    this.aimTxt.text = text;
    const pet = this.petBox.addChild(playersPet(0.62));
    // An estimate of 0 gets neither the cheer nor the burst.
    if (estimate) {
      pet.cheer(true);
      clock.after(400, () => burst(this, this.wordCountTxt, 200), this);
    }
    // The share is the part of the full bar to uncover: 0.5 widens the mask to 160 of 320.
    tween(this.aimMask, { width: AIM * share }, 900, { ease: 'quadOut', delay: 300 });
  }

  /** Another test has time: the way on leads to the lessons from which the player came. */
  private learnOn() {
    // The start screen may still be open beneath this one, and the player would land on it; if it
    // is not found, only this screen closes.
    screens.find('PreEnterWordTestView')?.close();
    this.close();
  }
}
