import { LEVEL } from '../../engine/stack';
import { stage } from '../../engine/stage';
import { clock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import { keepFit } from '../fit';
import { TipDialogUI } from './TipDialogUI';

const SHOWN = 2000;
/** The strip grows with its text, which goes on in a further line before it leaves the narrowest stage. */
const STRIP = { width: 300, height: 54 };
const LONGEST_LINE = 1000;

/** The toast: one strip with a text for two seconds, which no tap notices. */
export class TipDialog extends TipDialogUI {
  constructor(text = '') {
    super();
    this.name = 'TipDialog';
    this.level = LEVEL.toast;
    this.reusable = true;
    this.popupEffect = null;
    this.closeEffect = null;
    stage.on('fonts', this.fitStrip, this);
    this.setTip(text);
  }

  setTip(text: string) {
    this.msgTxt.text = text;
    this.fitStrip();
  }

  private fitStrip() {
    const { msgTxt, strip } = this;
    msgTxt.autoSize();
    if (msgTxt.width > 2 * LONGEST_LINE) msgTxt.width = 2 * LONGEST_LINE;
    strip.width = Math.max(STRIP.width, msgTxt.width / 2 + 60);
    strip.height = Math.max(STRIP.height, msgTxt.height / 2 + 24);
  }

  /** Again while it is shown: to the front, and two seconds from now. */
  override show() {
    keepFit(this);
    super.show();
    this.msgBox.scale = 0.8;
    tween(this.msgBox, { scaleX: 1, scaleY: 1 }, 250, { ease: 'backOut' });
    clock.after(SHOWN, this.close, this);
  }
}
