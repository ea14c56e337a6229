/*
 * Renames the player through the account service and shows how many changes are left this month.
 * The limit and the unchanged name are checked locally before a request is made, and stayWhile
 * ties the request to okBtn.
 */
import { fitDialog } from '../../../app/fit';
import { stayWhile } from '../../../app/stayWhile';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { prices } from '../../../core/tables/prices';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { ChangeNameDialogUI } from './ChangeNameDialogUI';

/** Gives the player another name, at most twice a month. */
export class ChangeNameDialog extends ChangeNameDialogUI {
  /**
   * The name now in force, against which the field is compared; it moves on after a successful
   * change.
   */
  private accoutName = '';

  constructor() {
    super();
    this.name = 'ChangeNameDialog';
    fitDialog(this);
    this.okBtn.on('click', this.onChangeBtnClick, this);
    this.closeBtn.on('click', this.close, this);
    this.accoutName = GameData.accountInfoModule.realName;
    this.accountNameTxt.text = this.accoutName;
    this.showRest();
  }

  /**
   * Read anew at each use. A player without the extend record counts as having made no change.
   */
  private get changes() {
    return GameData.userInfoModule.extend?.EditRealNameNum ?? 0;
  }

  private showRest() {
    // With a limit of 2 and one change made, this shows 1.
    this.msgTxt.text = `本月剩余修改次数：${prices.name.aMonth - this.changes}`;
  }

  private async onChangeBtnClick() {
    const name = this.accountNameTxt.text;
    if (this.changes >= prices.name.aMonth) return Tool.tip('本月改名次数已用完');
    // An unchanged name ends quietly, without a request.
    if (name === this.accoutName) return;
    const asked = PbServiceManager.accountService.accountEidt(this, { RealName: name });
    // A falsy answer leaves the old name in force, so the same text can be sent again.
    if (!(await stayWhile(this.okBtn, asked))) return;
    Tool.tip('名称修改成功');
    this.accoutName = name;
    this.showRest();
  }
}
