import { fitDialog } from '../../../app/fit';
import { stayWhile } from '../../../app/stayWhile';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { accountFault, phoneFault } from '../../../core/rules/accountRules';
import { page } from '../../../engine/page';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { CodeButton } from '../CodeButton';
import { LogoffDialogUI, MIDDLE } from './LogoffDialogUI';
import { forgetAccount } from './ownLogin';

const isPhone = (text: string | number = '') => !phoneFault(String(text));

/** The form by which a player deletes the account. It asks for what the account has. */
export class LogoffDialog extends LogoffDialogUI {
  /** An account that was opened by phone is called by its number, and may never have had a password. */
  private readonly byPhone = isPhone(GameData.userInfoModule?.accountName);
  private readonly hasPhone = isPhone(GameData.Mobile);

  constructor() {
    super();
    this.name = 'LogoffDialog';
    fitDialog(this);
    this.accountRow.visible = this.passwordRow.visible = !this.byPhone;
    this.phoneRow.visible = this.hasPhone;
    this.codeRow.visible = this.byPhone;
    this.rows.y = MIDDLE - this.rows.height / 2;
    if (this.byPhone) this.phoneTxt.text = String(GameData.Mobile);
    this.phoneTxt.editable = !this.byPhone;
    new CodeButton(this);
    this.logoffBtn.on('click', this.onLogoff, this);
    this.closeBtn.on('click', this.close, this);
  }

  async onLogoff() {
    const fault = this.fault();
    if (fault) return Tool.tip(fault);
    const Mobile = this.phoneTxt.text;
    const [AccountName, LoginPwd] = this.byPhone
      ? [Mobile, this.codeTxt.text]
      : [this.accountTxt.text, this.passwordTxt.text];
    const account = { AccountName, LoginPwd, Mobile, Remark: this.reasonTxt.text };
    const { accountService } = PbServiceManager;
    // A player who has closed the form meanwhile has no account any more, too.
    const answer = await stayWhile(this.logoffBtn, accountService.AccountDel(accountService, account));
    if (answer) Tool.alert('账号注销成功，感谢您的使用', forget);
  }

  /** The first thing that is wrong. */
  private fault() {
    const [account, password] = [this.accountTxt.text, this.passwordTxt.text];
    if (this.byPhone) {
      if (!this.codeTxt.text) return '验证码不能为空';
    } else {
      if (accountFault(account) && phoneFault(account)) return '请输入正确的用户名';
      if (password.length < 3 || password.length > 32) return '输入的密码格式不正确';
    }
    if (this.hasPhone && !isPhone(this.phoneTxt.text)) return '请输入正确的手机号码';
    if (!this.reasonTxt.text) return '注销原因不能为空';
  }
}

/** The next login starts with an empty form. */
async function forget() {
  await forgetAccount();
  page.reload();
}
