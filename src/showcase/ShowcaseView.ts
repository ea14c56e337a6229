/*
 * Fills the layout of ShowcaseViewUI with life: words go into the list, the pet starts to play,
 * and the two buttons open a dialog or change the pet's animation.
 */
import { AlertDialogUI } from '../app/dialogs/AlertDialogUI';
import { keepFit } from '../app/fit';
import { ShowcaseViewUI } from './ShowcaseViewUI';

const WORDS = {
  apple: '苹果',
  horse: '马',
  moon: '月亮',
  ship: '船',
  panda: '熊猫',
  cake: '蛋糕',
  star: '星星',
};

/** One page with the parts that every screen is made of. */
export class ShowcaseView extends ShowcaseViewUI {
  constructor() {
    super();
    this.name = 'ShowcaseView';
    keepFit(this);
    this.dialogBtn.on('click', this.openDialog, this);
    this.jumpBtn.on('click', this.jump, this);
    // Each pair of key and value becomes one row, in the order of WORDS.
    this.wordList.show(Object.entries(WORDS), (cell, [word, cn]) => {
      cell.wordTxt.text = word;
      cell.cnTxt.text = cn;
    });
    this.pet.url = 'newspine/unlimit/pet/huli01.sk';
    this.pet.play('idle', { loop: true });
  }

  /**
   * The action loops from then on; nothing here returns to 'idle'.
   */
  private jump() {
    this.pet.play('action', { loop: true });
  }

  private openDialog() {
    // Every click builds a new dialog, so no text or listener is left from an earlier one.
    const dialog = new AlertDialogUI();
    dialog.msgTxt.text = '你好，小小冒险家！准备好出发了吗？';
    dialog.okBtn.on('click', dialog.close, dialog);
    dialog.popup();
  }
}
