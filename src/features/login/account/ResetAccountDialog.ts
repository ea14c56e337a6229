import { fitDialog } from '../../../app/fit';
import { stayWhile } from '../../../app/stayWhile';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { storage } from '../../../core/storage';
import { page } from '../../../engine/page';
import { playersPet } from '../../../figures/playersPet';
import { RoleSkeleton } from '../../../figures/RoleSkeleton';
import { tapHere } from '../../../figures/tapHere';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { say } from '../../../sound/say';
import { ResetAccountDialogUI } from './ResetAccountDialogUI';

/** Offers a player who has just finished the newbie guide to choose role and pet again, and to start anew. */
export class ResetAccountDialog extends ResetAccountDialogUI {
  constructor() {
    super();
    this.name = 'ResetAccountDialog';
    fitDialog(this);
    this.showFriends();
    this.resetBtn.on('click', this.askAgain, this);
    this.okBtn.on('click', this.onOkClick, this);
    this.closeBtn.on('click', this.close, this);
  }

  /** The friends whom the player would give away. */
  private showFriends() {
    const { roleId } = GameData.userInfoModule;
    if (roleId) this.roleBox.addChild(new RoleSkeleton(roleId, GameData.DressUp ?? {}, 0.84));
    this.petBox.addChild(playersPet(0.8));
    tapHere(this.okBtn);
    say('sound/guide/keepFriends.wav', this);
  }

  private askAgain() {
    const text = '重新选择后，现在的角色和精灵就要离开你了。确定要重新选择吗？';
    tapHere(
      Tool.confirmLoss(['farewell', text], ['重新选择', () => this.resetAccount()], ['留下他们']).okBtn,
    );
  }

  async resetAccount() {
    const answer = await stayWhile(this.resetBtn, PbServiceManager.accountService.GuideReset(this));
    if (!answer) return;
    // The friends are given away now, also when the player starts anew later.
    this.settle();
    this.close();
    Tool.confirm('重置账号成功，是否现在重新登录？', () => page.reload());
  }

  onOkClick() {
    this.settle();
    this.close();
  }

  /** The player has decided: no reminder comes any more. */
  private settle() {
    storage.setItem('skipResetTip', '1');
    GameData.clearResetTimer();
  }

  /** A player who leaves without an answer is reminded once. */
  override close() {
    if (this.isClose) return;
    if (!storage.getItem('skipResetTip') && !GameData.resetTimer) GameData.startResetTimer();
    super.close();
  }
}
