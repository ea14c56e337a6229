/*
 * Fits a strip of pages to the window, at once and at each later resize, and plays the film in a
 * dialog of its own as soon as its address has come.
 */
import { designScale, fitScreen } from '../../../app/fit';
import { Tool } from '../../../app/Tool';
import { stage } from '../../../engine/stage';
import { filmAddress } from '../../../widgets/video/signedAddress';
import { WebVideoDialog } from '../../../widgets/video/WebVideoDialog';
import { AboutUsDialogUI } from './AboutUsDialogUI';

const FILM = 'assets/videos/common/aboutCiyu.mp4';

/** What the game is: pages to leaf through, and a film. */
export class AboutUsDialog extends AboutUsDialogUI {
  constructor() {
    super();
    this.name = 'AboutUsDialog';
    this.imgPanel.scroller.barVisible = false;
    stage.on('resize', this.onResize, this);
    // The event tells only of later changes, so the first fit is made by hand.
    this.onResize();
    this.closeBtn.on('click', this.close, this);
    this.videoBtn.on('click', this.showFilm, this);
  }

  private onResize() {
    fitScreen(this);
    this.imgPanel.x = this.fromStage(0, 0).x;
    this.imgPanel.width = stage.width / designScale();
  }

  private async showFilm() {
    const address = await filmAddress(this, FILM, true);
    // Without an address nothing opens; the button stays as it was, so another tap asks again.
    if (address) new WebVideoDialog(address, '关于词屿').popup();
    else Tool.tip('视频加载错误，请重试');
  }
}
