import { LEVEL } from '../engine/stack';
import { stage } from '../engine/stage';
import { clock } from '../engine/time/clock';
import { TipDialogUI } from '../ui/common/TipDialogUI';
import { fitScreen } from './fit';

const SHOWN = 2000;

/** The toast: one strip with a text for two seconds, which no tap notices. */
export class TipDialog extends TipDialogUI {
  constructor(text = '') {
    super();
    this.name = 'TipDialog';
    this.level = LEVEL.toast;
    this.reusable = true;
    this.popupEffect = null;
    this.closeEffect = null;
    stage.on('resize', this.onResize, this);
    this.setTip(text);
  }

  setTip(text: string) {
    this.msgTxt.text = text;
  }

  /** Again while it is shown: to the front, and two seconds from now. */
  override show() {
    this.onResize();
    super.show();
    clock.after(SHOWN, this.close, this);
  }

  private onResize() {
    fitScreen(this);
  }
}
