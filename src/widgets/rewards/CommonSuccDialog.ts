/*
 * Builds a small dialog with a title and a message that the pet speaks. Both buttons do no more
 * than close it, so the caller does not learn which one was pressed.
 */
import { fitDialog } from '../../app/fit';
import { playersPet } from '../../figures/playersPet';
import { CommonSuccDialogUI } from './CommonSuccDialogUI';

/** The player's pet is glad that something is done. */
export class CommonSuccDialog extends CommonSuccDialogUI {
  constructor(title: string, message: string) {
    super();
    this.name = 'CommonSuccDialog';
    this.closeEffect = null;
    fitDialog(this);
    this.titleTxt.text = title;
    this.petTxt.text = message;
    this.petBox.addChild(playersPet(1.2)).cheer(true);
    this.closeBtn.on('click', this.close, this);
    this.sureBtn.on('click', this.close, this);
  }
}
