/*
 * Shows one help string either as styled text or as a column of pictures, and keeps the position
 * bar in step with scrolling. The string itself decides: `helpPictures` returns names for the
 * picture form and nothing for text.
 */
import { Image } from '../engine/image';
import { FunctionShowDialogUI } from '../ui/common/FunctionShowDialogUI';
import { fitDialog } from './fit';
import { followPanel } from './followPanel';
import { helpPictures, helpRuns } from './helpText';

/** Help behind a question mark: a text, or pictures one below the other. */
export class FunctionShowDialog extends FunctionShowDialogUI {
  /** Runs once, when the dialog closes. */
  closeFunction?: (() => void) | null;

  constructor(help: string, title = 'How To Play') {
    super();
    this.name = 'FunctionShowDialog';
    this.closeEffect = null;
    fitDialog(this);
    this.titleTxt.text = title;
    this.closeBtn.on('click', this.close, this);
    this.showHelp(help);
    // Comes after `showHelp`, since it refreshes the panel and draws the bar from its content.
    followPanel(this);
  }

  override close() {
    const told = this.closeFunction;
    // Cleared before the call, so that a callback which closes the dialog again isn't run twice.
    this.closeFunction = null;
    told?.();
    super.close();
  }

  private showHelp(help: string) {
    const pictures = helpPictures(help);
    this.textBox.visible = !pictures;
    this.imgBox.visible = !!pictures;
    if (!pictures) this.desTxt.runs = helpRuns(help);
    for (const skin of pictures ?? []) this.imgBox.addChild(Object.assign(new Image(), { skin }));
  }
}
