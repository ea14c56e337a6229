/*
 * Changes the password in one dialog with two states, form and success. A click on `sureBtn`
 * checks both fields, sends the request, hands the accepted password to `ownPassword` and shows
 * the success state; the next click closes. `done` tells the two states apart.
 */
import { fitDialog } from '../../../app/fit';
import { lockWhile } from '../../../app/lockWhile';
import { newPasswordFault, repeatFault } from '../../../core/rules/accountRules';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { showFault } from '../rowLook';
import { ownPassword } from './ownLogin';
import { resetpassDialogUI } from './resetpassDialogUI';

const HINT = '密码应该设为3-20个字符';

/** Gives the account of the player who is logged in a new password. */
export class ResetPassDialg extends resetpassDialogUI {
  private done = false;

  constructor() {
    super();
    this.name = 'ResetPassDialg';
    fitDialog(this);
    this.sureBtn.on('click', this.onSure, this);
    this.closeBtn.on('click', this.close, this);
  }

  private async onSure() {
    if (this.done) return this.close();
    const password = this.passwordTxt.text;
    // The first fault stops here: the repeat isn't checked until the password itself passes.
    if (!this.isPasswordRight(password) || !this.isRepeatRight(password)) return;
    const { accountService } = PbServiceManager;
    // The new password holds also when the form was closed meanwhile.
    const asked = accountService.accountEditRequest(accountService, { LoginPwd: password });
    if (!(await lockWhile(this.sureBtn, asked))) return;
    // Has to follow the accepted answer. `ownPassword` skips the write when the login form is
    // filled in with another account.
    ownPassword.write(password);
    if (!this.isClose) this.showDone(password);
  }

  private isPasswordRight(password: string) {
    const { passIcon: icon, passTip: tip } = this;
    return showFault({ sign: 'lock', icon, tip, hint: HINT }, newPasswordFault(password));
  }

  private isRepeatRight(password: string) {
    const { surePassIcon: icon, surePassTip: tip } = this;
    const again = this.surePassTxt.text;
    // An empty repeat gets a prompt of its own instead of the comparison.
    const fault = again ? repeatFault(password, again) : '请再次输入密码';
    return showFault({ sign: 'lock', icon, tip, hint: HINT }, fault);
  }

  private showDone(password: string) {
    this.done = true;
    // Only the length is shown: `abc12` appears as five asterisks.
    this.newPassTxt.text = '*'.repeat(password.length);
    this.labelBox.visible = false;
    this.succBox.visible = true;
    this.btnLabel.text = '确定';
    this.titleTxt.text = '重置成功';
  }
}
