/*
 * Shows a web page in a frame below the top bar and keeps the frame's size in step with the stage.
 */
import { fillBelow, fitScreen } from '../../app/fit';
import { assign } from '../../engine/assign';
import { encodeAddress } from '../../engine/load/names';
import { PageFrame } from '../../engine/pageFrame';
import { stage } from '../../engine/stage';
import { quietMusic } from '../../sound/soundSettings';
import { WebVideoDialogUI } from './WebVideoDialogUI';

/**
 * Equal to the `top` that `WebVideoDialogUI` gives `filmScreen`.
 */
const TOP_BAR = 100;

/** A film as a web page shows it. */
export class WebVideoDialog extends WebVideoDialogUI {
  private readonly frame = this.videoSp.addChild(new PageFrame());

  constructor(address: string, title?: string) {
    super();
    this.name = 'WebVideoDialog';
    if (title) this.titleImg.text = title;
    this.closeBtn.on('click', this.close, this);
    stage.on('resize', this.onResize, this);
    this.onResize();
    quietMusic(this);
    this.frame.url = encodeAddress(address);
  }

  /**
   * The order matters: the frame copies the size that `videoSp` has just been given. The
   * constructor calls this once itself, before any resize.
   */
  private onResize() {
    fitScreen(this);
    fillBelow(this.videoSp, TOP_BAR);
    assign(this.frame, { width: this.videoSp.width, height: this.videoSp.height });
  }
}
