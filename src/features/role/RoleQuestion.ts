/*
 * Puts the chosen role and its pet into the dialog, speaks the question, and sends both buttons
 * through answer, each with its own callback. The first tap closes the dialog and then runs the
 * callback of that button.
 */
import { fitDialog } from '../../app/fit';
import { PetSkeleton } from '../../figures/PetSkeleton';
import { tapHere } from '../../figures/tapHere';
import { say } from '../../sound/say';
import { RoleQuestionUI } from './RoleQuestionUI';
import type { RoleId } from './RoleViewUI';
import { roleFigure } from './roleFigure';

/** Shows the role that a new player is about to choose, and asks once more. */
export class RoleQuestion extends RoleQuestionUI {
  constructor(role: RoleId, choose: () => void, thinkAgain: () => void) {
    super();
    this.name = 'RoleQuestion';
    fitDialog(this);
    this.roleBox.addChild(roleFigure(role, 0.34));
    this.petBox.addChild(new PetSkeleton(role, 1, 0.85, 1, false));
    tapHere(this.okBtn);
    this.okBtn.on('click', this.answer, this, choose);
    this.cancelBtn.on('click', this.answer, this, thinkAgain);
    say('sound/guide/sureOfRole.wav', this);
  }

  private answer(action: () => void) {
    // A second tap, on either button, finds the dialog closed, so just one of the two callbacks
    // runs.
    if (this.isClose) return;
    this.close();
    action();
  }
}
