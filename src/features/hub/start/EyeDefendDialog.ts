import { fitDialog } from '../../../app/fit';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import type { Reward } from '../../../core/reward';
import { tapHere } from '../../../figures/tapHere';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { quietMusic } from '../../../sound/soundSettings';
import { RewardDialog } from '../../../widgets/rewards/RewardDialog';
import { frameOf, rewardItems, showRewardRow } from '../../../widgets/rewards/rewardCells';
import { CustomVideo } from '../../../widgets/video/CustomVideo';
import { EyeDefendDialogUI } from './EyeDefendDialogUI';

const FILM = '/assets/videos/eyeDefend.mp4';
const SURPRISE = { icon: 'img/eyesave/wenhao.png', text: '', frame: frameOf() };

/** A break for the eyes. A player who watches its film to the end is rewarded. */
export class EyeDefendDialog extends EyeDefendDialogUI {
  private readonly video: CustomVideo;
  private watched = false;

  /** `reward` is only shown; the server decides what is given. */
  constructor({ Coin, Diamond, Exp }: Reward = { Coin: 50, Diamond: 20 }) {
    super();
    this.name = 'EyeDefendDialog';
    fitDialog(this);
    this.showRewards({ Coin, Diamond, Exp });
    this.video = this.videoBox.addChild(
      new CustomVideo(this.videowatch.width, this.videowatch.height, false, false),
    );
    this.video.visible = false;
    this.video.setUrl(GameData.ASSETS_URL + FILM);
    this.video.on('playEnd', this.onPlayEnd, this);
    this.videowatch.on('click', this.showVideo, this);
    this.closeBtn.on('click', this.onClose, this);
    quietMusic(this);
  }

  private showRewards(reward: Reward) {
    showRewardRow(this.rewardList, [...rewardItems(reward), SURPRISE], this.rewardList.x);
  }

  showVideo() {
    this.video.visible = true;
    // The address of the film may still be on the way.
    this.video.autoPlay = true;
    this.video.play();
  }

  /** The reward comes when the player leaves. */
  onPlayEnd() {
    if (!this.watched) tapHere(this.closeBtn);
    this.watched = true;
  }

  onClose() {
    if (this.isClose) return;
    if (!this.watched)
      return Tool.confirmLoss(
        ['restEyes', '观看视频才可以获取奖励哦，确定要退出吗？'],
        ['退出', () => this.close()],
        ['继续看'],
      );
    this.close();
    claim();
  }

  override close() {
    if (this.isClose) return;
    this.video.destroy();
    super.close();
  }
}

/** The dialog is gone by the time of the answer. */
async function claim() {
  const { accountService } = PbServiceManager;
  const answer = await accountService.LockedAwards(accountService);
  const reward = answer?.Data;
  if (reward && Object.keys(reward).length) new RewardDialog(reward).popup();
}
