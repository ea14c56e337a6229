/*
 * Asks whether the learner is there: a no only closes the dialog, a yes closes it and then calls
 * begin.
 */
import { fitDialog } from '../../../app/fit';
import { sayQuestion } from '../../../sound/sayQuestion';
import { WaitStoryDialogUI } from './WaitStoryDialogUI';

/** The story leads to choices that only the learner should make. */
export class WaitStoryDialog extends WaitStoryDialogUI {
  constructor(begin: () => void) {
    super();
    this.name = 'WaitStoryDialog';
    fitDialog(this);
    sayQuestion('learner', this);
    this.notBtn.on('click', this.close, this);
    this.yesBtn.on(
      'click',
      () => {
        // A second tap on yes must not begin the story again.
        if (this.isClose) return;
        this.close();
        begin();
      },
      this,
    );
  }
}
