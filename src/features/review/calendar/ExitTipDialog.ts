import { fitDialog } from '../../../app/fit';
import { playersPet } from '../../../figures/playersPet';
import { sayQuestion } from '../../../sound/sayQuestion';
import { ExitTipDialogUI } from './ExitTipDialogUI';

/** The pet asks a player who leaves the review to stay. `leave` runs for a player who will come next time. */
export class ExitTipDialog extends ExitTipDialogUI {
  constructor(leave: () => void) {
    super();
    this.name = 'ExitTipDialog';
    fitDialog(this);
    this.petBox.addChild(playersPet(1.1));
    sayQuestion('leaveReview', this);
    this.closeBtn.on('click', this.close, this);
    this.reviewBtn.on('click', this.close, this);
    this.nextTimeBtn.on('click', this.close, this);
    this.nextTimeBtn.on('click', leave, this);
  }
}
