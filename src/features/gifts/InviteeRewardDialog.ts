/*
 * Fills the welcome with the player's name, avatar and a figure in the suit "stars", then lets the
 * player claim the reward once through the activity service.
 */
import { fitDialog } from '../../app/fit';
import { lockWhile } from '../../app/lockWhile';
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { showAvatar } from '../../figures/avatar';
import { RoleSkeleton } from '../../figures/RoleSkeleton';
import { PbServiceManager } from '../../service/PbServiceManager';
import { InviteeRewardDialogUI } from './InviteeRewardDialogUI';
import { inSuit } from './suits';

/** Welcomes a player whom a friend has brought, with a suit. */
export class InviteeRewardDialog extends InviteeRewardDialogUI {
  constructor() {
    super();
    this.name = 'InviteeRewardDialog';
    fitDialog(this);
    const { roleId } = GameData.userInfoModule;
    this.uNameTxt.text = GameData.accountInfoModule.realName;
    showAvatar(this.photoFrame, this.headBox);
    // The suit is chosen for the player's own role, so the figure is their hero in the clothes
    // being given.
    this.dressImg.addChild(new RoleSkeleton(roleId, inSuit(roleId, 'stars'), 1));
    this.closeBtn.on('click', this.close, this);
    this.getRewardBtn.on('click', this.claim, this);
  }

  /**
   * Without an answer the dialog stays open and the player can tap again. With one it closes in
   * either case, but the tip about the backpack appears only on success.
   */
  private async claim() {
    const asked = PbServiceManager.activityService.InviteeRewardClaimReward(this);
    const answer = await lockWhile(this.getRewardBtn, asked);
    if (!answer) return;
    if (answer.isSuccess) Tool.tip('奖励领取成功，快去背包查看吧！');
    this.close();
  }
}
