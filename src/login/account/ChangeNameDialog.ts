import { GameData } from '../../core/GameData';
import { prices } from '../../core/tables/prices';
import { PbServiceManager } from '../../service/PbServiceManager';
import { ChangeNameDialogUI } from '../../ui/dialog/ChangeNameDialogUI';
import { fitDialog } from '../../util/fit';
import { Tool } from '../../util/Tool';
import { faultIn, NO_NETWORK } from '../outcome';

/** Gives the player another name, at most twice a month. */
export class ChangeNameDialog extends ChangeNameDialogUI {
  private accoutName = '';
  private isRequesting = false;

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

  private get changes() {
    return GameData.userInfoModule.extend?.EditRealNameNum ?? 0;
  }

  private showRest() {
    this.msgTxt.text = `本月剩余修改次数：${prices.name.aMonth - this.changes}`;
  }

  private onChangeBtnClick() {
    const name = this.accountNameTxt.text;
    if (this.changes >= prices.name.aMonth) return Tool.tip('本月改名次数已用完');
    if (this.isRequesting || name === this.accoutName) return;
    this.isRequesting = true;
    PbServiceManager.accountService.accountEidt(
      name,
      (reply) => this.answered(name, faultIn(reply)),
      () => this.answered(name, NO_NETWORK),
    );
  }

  private answered(name: string, fault?: string) {
    if (this.isClose) return;
    this.isRequesting = false;
    if (fault) return Tool.tip(fault);
    Tool.tip('名称修改成功');
    this.accoutName = name;
    GameData.accountInfoModule.realName = name;
    GameData.userInfoModule.extend.EditRealNameNum = this.changes + 1;
    this.showRest();
  }
}
