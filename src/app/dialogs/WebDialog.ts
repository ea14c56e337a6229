/*
 * Shows a web page in a frame that fills the stage below the title bar, and refits it whenever the
 * stage changes.
 */
import { assign } from '../../engine/assign';
import { PageFrame } from '../../engine/pageFrame';
import { stage } from '../../engine/stage';
import { fillBelow, fitScreen } from '../fit';
import { WebDialogUI } from './WebDialogUI';

const TOP_BAR = 80;

/** A web page under the game's own title bar. */
export class WebDialog extends WebDialogUI {
  private readonly frame = this.plWeb.addChild(new PageFrame());

  constructor(title: string, address: string) {
    super();
    this.name = 'WebDialog';
    this.titleTxt.text = title;
    this.closeBtn.on('click', this.close, this);
    stage.on('resize', this.onResize, this);
    this.onResize();
    this.frame.url = address;
  }

  private onResize() {
    fitScreen(this);
    // Comes after `fitScreen`, since the corner is worked out from where the screen now stands;
    // the frame then copies the resulting size.
    fillBelow(this.plWeb, TOP_BAR);
    assign(this.frame, { width: this.plWeb.width, height: this.plWeb.height });
  }
}
