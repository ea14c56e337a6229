import { GameData } from '../../core/GameData';
import { storage } from '../../core/storage';
import { page } from '../../engine/page';
import { MessageManager } from '../../net/MessageManager';
import type { Frame } from '../../net/protocol';
import { PbServiceManager } from '../../service/PbServiceManager';
import { ResetAccountDialogUI } from '../../ui/dialog/ResetAccountDialogUI';
import { fitDialog } from '../../util/fit';
import { Tool } from '../../util/Tool';
import { faultIn, NO_NETWORK } from '../outcome';

const RESET = 'Account_GuideReset';

/** Offers a player who has just finished the newbie guide to choose role and pet again, and to start anew. */
export class ResetAccountDialog extends ResetAccountDialogUI {
  constructor() {
    super();
    this.name = 'ResetAccountDialog';
    fitDialog(this);
    this.resetBtn.on('click', this.resetAccount, this);
    this.okBtn.on('click', this.onOkClick, this);
    this.closeBtn.on('click', this.close, this);
    MessageManager.listen(RESET, this.name, this.onGuideReset, this);
  }

  resetAccount() {
    this.resetBtn.disabled = true;
    PbServiceManager.accountService.GuideReset(() => this.answered(NO_NETWORK));
  }

  onGuideReset(reply: Frame) {
    this.answered(faultIn(reply));
  }

  private answered(fault?: string) {
    if (this.isClose) return;
    this.resetBtn.disabled = false;
    if (fault) return Tool.tip(fault);
    Tool.confirm('重置账号成功，是否现在重新登录？', this.startAnew, this);
  }

  private startAnew() {
    this.settle();
    page.reload();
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

  /** Who leaves without an answer is reminded once. */
  override close() {
    if (this.isClose) return;
    if (!storage.getItem('skipResetTip') && !GameData.resetTimer) GameData.startResetTimer();
    super.close();
  }
}
