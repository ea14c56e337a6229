/*
 * Fills a dialog with a title, a message and the player's current pet in its "correct" picture.
 * Both buttons just close it, and the pet's data has to be there when it is made.
 */
import { GameData } from '../core/GameData';
import { CommonSuccDialogUI } from '../ui/common/CommonSuccDialogUI';
import { fitDialog } from './fit';
import { ImgUtil } from './ImgUtil';

/** The player's pet is glad that something is done. */
export class CommonSuccDialog extends CommonSuccDialogUI {
  constructor(title: string, message: string) {
    super();
    this.name = 'CommonSuccDialog';
    this.closeEffect = null;
    fitDialog(this);
    this.titleTxt.text = title;
    this.petTxt.text = message;
    this.petImg.skin = ImgUtil.getFingerPracticePetImg('correct', GameData.getPetModule().petModelId);
    this.closeBtn.on('click', this.close, this);
    this.sureBtn.on('click', this.close, this);
  }
}
