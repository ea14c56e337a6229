/*
 * Shows the pages about the game, stretched over the width of the stage, and plays a film on
 * request. A tap asks the server for the film's address, and the answer opens it in a web video
 * dialog. Closing gives back the pictures of the preload set.
 */
import { stage } from '../engine/stage';
import { PbServiceManager } from '../service/PbServiceManager';
import type { Done } from '../service/Service';
import { GRANTED } from '../service/Service';
import { AboutUsDialogUI } from '../ui/dialog/AboutUsDialogUI';
import { designScale, fitScreen } from './fit';
import { ResConfig } from './ResConfig';
import { Tool } from './Tool';
import { readableAddress } from './video/signedAddress';
import { WebVideoDialog } from './WebVideoDialog';

const FILM = 'assets/videos/common/aboutCiyu.mp4';

/** What the game is: pages to leaf through, and a film. The preload set "aboutUs" is loaded before it is made. */
export class AboutUsDialog extends AboutUsDialogUI {
  constructor() {
    super();
    this.name = 'AboutUsDialog';
    this.imgPanel.scroller.barVisible = false;
    stage.on('resize', this.onResize, this);
    this.onResize();
    this.closeBtn.on('click', this.close, this);
    this.videoBtn.on('click', this.askForFilm, this);
  }

  override close() {
    // A second call must not clear the preload set again, as it may be in use by then.
    if (this.isClose) return;
    super.close();
    ResConfig.clearResGroup('aboutUs');
  }

  private onResize() {
    fitScreen(this);
    // After `fitScreen`, because the left edge of the stage is converted into the dialog's own
    // coordinates.
    this.imgPanel.x = this.fromStage(0, 0).x;
    this.imgPanel.width = stage.width / designScale();
  }

  private askForFilm() {
    PbServiceManager.videoService.accountGetOssCdnUrl(FILM, this.showFilm);
  }

  private readonly showFilm: Done<'Account_GetOssCdnUrl'> = ({ Code, Data }) => {
    // The answer may come after the dialog was closed, and then no film should pop up.
    if (this.isClose) return;
    if (Code !== GRANTED || !Data) Tool.tip('视频加载错误，请重试');
    else new WebVideoDialog(readableAddress(Data.ObjUri), '关于词屿').popup();
  };
}
