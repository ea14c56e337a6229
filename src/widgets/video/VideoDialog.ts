/*
 * Shows a film in a dialog and decides on closing whether its reward is due. The constructor puts
 * a `CustomVideo` into `videoSp` and listens to it: one event hides or restores the screens around
 * it, the other records that the film has ended. The close button reads that record, while `close`
 * itself gives no reward.
 */
import { keepFit } from '../../app/fit';
import { Tool } from '../../app/Tool';
import { screens } from '../../engine/stack';
import { quietMusic } from '../../sound/soundSettings';
import { RewardDialog } from '../rewards/RewardDialog';
import type { Prize } from '../rewards/rewardCells';
import { CustomVideo } from './CustomVideo';
import { VideoDialogUI } from './VideoDialogUI';

/** Screens that would be seen beside a film that fills the stage. */
const HIDDEN = ['PhoncisLetterView', 'RoleInfoDialog', 'NewSettingDialog', 'LetterModeSelect'];

/** A film over the current screen. A reward is shown when it has been watched to its end. */
export class VideoDialog extends VideoDialogUI {
  /**
   * Nothing in this class sets it back, so watching again doesn't lose the reward.
   */
  playEnd = false;
  readonly videoElement: CustomVideo;
  /**
   * What the last change to full screen hid; empty while the film plays in place.
   */
  private hidden: { visible: boolean }[] = [];

  constructor(
    url: string,
    private readonly reward?: Prize | null | false,
    title?: string | null,
    private readonly forceFull = false,
  ) {
    super();
    this.name = 'VideoDialog';
    this.popupEffect = null;
    this.closeEffect = null;
    if (title) this.titleImg.text = title;
    keepFit(this);
    this.closeBtn.on('click', this.onClose, this);

    const { width, height } = this.videoSp;
    const video = new CustomVideo(width, height, true, true, title ?? '', forceFull);
    this.videoElement = this.videoSp.addChild(video);
    video.parentDialog = this;
    // Both listeners are in place before `setUrl`, so no event of the loading film is missed.
    video.on('full-set', this.onFullScreenSet, this);
    video.on('playEnd', this.onPlayEnd, this);
    quietMusic(this);
    video.setUrl(url);
  }

  override popup(options?: { effect?: boolean }) {
    super.popup(options);
    if (!this.forceFull) return;
    this.videoElement.container = this;
    this.videoElement.onFullScreen();
  }

  /**
   * Full screen is undone first, or the hidden screens and the mask would stay away after the
   * dialog has gone.
   */
  override close() {
    if (this.isClose) return;
    this.onFullScreenSet(false);
    this.videoElement.destroy();
    super.close();
  }

  /** The player hides all else while it fills the stage. */
  private onFullScreenSet(full: boolean) {
    // A name that isn't open may find nothing, hence the checks. Leaving full screen twice does no
    // harm, as the list is empty by then.
    const others = full ? [this, ...HIDDEN.map((name) => screens.find(name))] : this.hidden;
    for (const screen of others) if (screen) screen.visible = !full;
    this.hidden = full ? others.filter((screen) => !!screen) : [];
    screens.maskVisible = !full;
  }

  private onPlayEnd() {
    this.playEnd = true;
  }

  private onClose() {
    if (!this.reward) return this.close();
    if (!this.playEnd)
      return Tool.confirmLoss(
        ['leaveFilm', '现在退出无法获取奖励哦，确定要退出吗？'],
        ['退出', () => this.close()],
        ['继续看'],
      );
    // Closing comes first, so the mask is back before the reward appears.
    this.close();
    new RewardDialog(this.reward).popup();
  }
}
