import { LEVEL } from '../../engine/stack';
import { writeMessage } from '../../kit/message';
import { fitDialog } from '../fit';
import { AlertDialogUI } from './AlertDialogUI';

/** A message with one button. */
export class AlertDialog extends AlertDialogUI {
  private answering = false;

  constructor(
    text: string,
    private readonly callback?: (() => void) | null,
    private readonly target?: object | null,
    /** Whether the button also closes it. */
    private readonly auotClose = true,
    title = '说明',
  ) {
    super();
    this.name = 'AlertDialog';
    this.level = LEVEL.alert;
    fitDialog(this);
    this.titleTxt.text = title;
    writeMessage(this.msgTxt, text);
    this.okBtn.on('click', this.close, this);
  }

  /** What the button does. A callback that opens the next alert, which closes this one, is not called again. */
  override close() {
    if (this.isClose || this.answering || !this.parent) return;
    this.answering = true;
    try {
      this.callback?.call(this.target);
    } finally {
      this.answering = false;
    }
    if (this.auotClose) super.close();
  }
}
