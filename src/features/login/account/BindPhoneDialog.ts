/*
 * Sends a phone number together with the code that was texted to it, and binds it to the logged-in
 * account. CodeButton is handed the dialog itself and looks after the code; onBindPhone checks
 * both fields and sends them with the login token. A reply with Code 200 updates GameData and
 * closes the dialog, while other outcomes meet in failed, which allows another try.
 */
import { fitDialog } from '../../../app/fit';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { phoneFault } from '../../../core/rules/accountRules';
import { TestDis } from '../../../net/TestDis';
import { CodeButton } from '../CodeButton';
import { askLogin, readReply } from '../loginApi';
import { NO_NETWORK } from '../outcome';
import { BindPhoneDialogUI } from './BindPhoneDialogUI';

/** Ties a phone number to the account, once and for all. */
export class BindPhoneDialog extends BindPhoneDialogUI {
  /**
   * Blocks a second tap while a request runs. Just failed resets it, since success closes the
   * dialog.
   */
  private isRequesting = false;

  constructor() {
    super();
    this.name = 'BindPhoneDialog';
    fitDialog(this);
    new CodeButton(this);
    this.bindBtn.on('click', this.onBindPhone, this);
    this.closeBtn.on('click', this.close, this);
  }

  private onBindPhone() {
    if (this.isRequesting) return;
    const [phone, code] = [this.phoneTxt.text, this.codeTxt.text];
    // The phone is judged first; an empty code is looked at when phoneFault finds nothing.
    const fault = phoneFault(phone) ?? (code ? undefined : '验证码不能为空');
    if (fault) return Tool.tip(fault);
    this.isRequesting = true;
    const fields = { Phone: phone, Code: code, Authorization: GameData.LOGIN_TOKEN };
    askLogin(
      'bind_phone',
      fields,
      (text) => this.answered(text, phone),
      () => this.failed(NO_NETWORK),
    );
  }

  /** The phone is bound also when the dialog was closed meanwhile. */
  private answered(text: string, phone: string) {
    const { Code, Msg } = readReply(text);
    // A reply without a Code ends here too, as undefined is not 200.
    if (Code !== 200) return this.failed(Msg || '绑定失败，请重试');
    Tool.tip('手机号绑定成功');
    // Set before the event, so that its listeners already read the new number. It is the number
    // that was sent, not what the field holds by now.
    GameData.Mobile = phone;
    TestDis.Emit('BindPhoneSuccess');
    this.close();
  }

  private failed(reason: string) {
    // After closing, a failure is dropped without a tip.
    if (this.isClose) return;
    this.isRequesting = false;
    Tool.tip(reason);
  }
}
