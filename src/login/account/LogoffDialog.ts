import { accountFault, phoneFault } from '../../core/rules/accountRules';
import { storage } from '../../core/storage';
import { page } from '../../engine/page';
import { KeyConfig } from '../../net/KeyConfig';
import { PbServiceManager } from '../../service/PbServiceManager';
import { LogoffDialogUI } from '../../ui/dialog/LogoffDialogUI';
import { fitDialog } from '../../util/fit';
import { Tool } from '../../util/Tool';
import { credentialStore } from '../credentialStore';
import { faultIn, NO_NETWORK } from '../outcome';

/** The form by which a player deletes the account. */
export class LogoffDialog extends LogoffDialogUI {
  constructor() {
    super();
    this.name = 'LogoffDialog';
    fitDialog(this);
    this.logoffBtn.on('click', this.onLogoff, this);
    this.closeBtn.on('click', this.close, this);
  }

  onLogoff() {
    const [account, password, phone, reason] = [
      this.accountTxt.text,
      this.passwordTxt.text,
      this.phoneTxt.text,
      this.reasonTxt.text,
    ];
    const fault = faultOf(account, password, phone, reason);
    if (fault) return Tool.tip(fault);
    this.logoffBtn.disabled = true;
    PbServiceManager.accountService.AccountDel(
      account,
      password,
      phone,
      reason,
      (reply) => this.answered(faultIn(reply)),
      () => this.answered(NO_NETWORK),
    );
  }

  private answered(fault?: string) {
    this.logoffBtn.disabled = false;
    if (fault) Tool.tip(fault);
    else Tool.alert('账号注销成功，感谢您的使用', forget);
  }
}

/** The first thing that is wrong. Every account can be deleted; one that was opened by phone is called by its number. */
function faultOf(account: string, password: string, phone: string, reason: string) {
  if (accountFault(account) && phoneFault(account)) return '请输入正确的用户名';
  if (password.length < 3 || password.length > 32) return '输入的密码格式不正确';
  if (phoneFault(phone)) return '请输入正确的手机号码';
  if (!reason) return '注销原因不能为空';
}

/** The next login starts with an empty form. */
async function forget() {
  storage.removeItem(KeyConfig.ACCOUNT);
  await credentialStore.clear();
  page.reload();
}
