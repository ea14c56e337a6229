import { fitDialog, keepCovered } from '../../app/fit';
import { lockWhile } from '../../app/lockWhile';
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import type { Reward } from '../../core/reward';
import { onlineGiftWaits } from '../../core/tables/onlineGiftWaits';
import { secondsUntil, wallClock } from '../../engine/time/clock';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SoundUtil } from '../../sound/SoundUtil';
import { TimeFormat } from '../../text/TimeFormat';
import { rewardItems, showRewardRow } from '../../widgets/rewards/rewardCells';
import { OnlineRewardDialogUI } from './OnlineRewardDialogUI';

/** A gift for staying in the game: what it will be and when, or what was in it. */
export class OnlineRewardDialog extends OnlineRewardDialogUI {
  /** The gift was waited for here, so it is still to be claimed. */
  private claimable = false;

  /** `readyAt` is a moment of `wallClock`; with 0 the gift has been claimed, and is only shown. */
  constructor(
    private readyAt = 0,
    gift?: Reward,
  ) {
    super();
    this.name = 'OnlineRewardDialog';
    fitDialog(this);
    keepCovered(this.rewardBg);
    this.closeBtn.on('click', this.close, this);
    for (const part of [this.sureBtn, this.rewardBg]) part.on('click', this.confirm, this);
    if (gift) this.showGift(gift);
    else this.askForGift();
  }

  private async askForGift() {
    const next = await PbServiceManager.accountService.onlineAwardGet(this);
    this.showGift(next?.Data);
  }

  private showGift(gift?: Reward) {
    if (this.readyAt && !this.claimable) this.countDown();
    else this.unwrap();
    if (!gift) return;
    showRewardRow(this.rewardList, rewardItems(gift), 300);
    showRewardRow(this.showList, rewardItems(gift), 650);
  }

  private countDown() {
    this.mainSp.visible = true;
    this.rewardSp.visible = false;
    // The countdown is drawn often, to turn with the button outside.
    wallClock.every(100, this.tick, this);
    this.tick();
  }

  private tick() {
    const left = secondsUntil(this.readyAt);
    this.remainTimeTxt.text = TimeFormat.format(TimeFormat.TimeEnum.mmss, left);
    if (left) return;
    wallClock.cancel(this.tick, this);
    this.claimable = true;
    this.unwrap();
  }

  private async confirm() {
    if (this.sureBtn.disabled) return;
    if (!this.claimable) return this.close();
    const { accountService } = PbServiceManager;
    // A player who closes the dialog before the answer sees the gift, too.
    const answer = await lockWhile(this.sureBtn, accountService.onlineAwardRec(accountService));
    if (this.isClose) return answer && openScreen('OnlineRewardDialog', 0, answer.Data);
    if (answer) this.waitForNext();
  }

  private waitForNext() {
    const next = onlineGiftWaits[GameData.OnlineAwardState];
    if (!next) return this.close();
    this.claimable = false;
    this.readyAt = wallClock.now() + next * 1000;
    this.countDown();
    this.askForGift();
  }

  private unwrap() {
    this.mainSp.visible = false;
    this.rewardSp.visible = true;
    SoundUtil.playLocalSound('sound/new/open_reward.wav');
  }
}
