import { GameData } from '../../core/GameData';
import { phoneFault } from '../../core/rules/accountRules';
import { storage } from '../../core/storage';
import { KeyConfig } from '../../net/KeyConfig';
import { TestDis } from '../../net/TestDis';
import { BindPhoneDialogUI } from '../../ui/dialog/BindPhoneDialogUI';
import { fitDialog } from '../../util/fit';
import { Tool } from '../../util/Tool';
import { CodeCountdown, secondsText } from '../CodeCountdown';
import { askForCode, askLogin, readReply } from '../loginApi';
import { NO_NETWORK } from '../outcome';

/** Ties a phone number to the account, once and for all. */
export class BindPhoneDialog extends BindPhoneDialogUI {
  private isRequesting = false;
  private readonly countdown = new CodeCountdown(this, (left) => this.showTime(left));

  constructor() {
    super();
    this.name = 'BindPhoneDialog';
    fitDialog(this);
    this.codeBtn.on('click', this.onSendCode, this);
    this.bindBtn.on('click', this.onBindPhone, this);
    this.closeBtn.on('click', this.close, this);
  }

  private onSendCode() {
    const phone = this.phoneTxt.text;
    const fault = phoneFault(phone);
    if (fault) return Tool.tip(fault);
    this.codeLabel.text = '发送中...';
    this.codeBtn.disabled = true;
    askForCode(phone, {
      sent: () => this.codeAnswered('验证码发送成功', true),
      refused: (reason) => this.codeAnswered(reason),
      failed: () => this.codeAnswered(NO_NETWORK),
    });
  }

  private codeAnswered(text: string, sent = false) {
    if (this.isClose) return;
    Tool.tip(text);
    if (sent) this.countdown.start();
    else this.showTime(0);
  }

  private showTime(left: number) {
    this.codeLabel.text = left ? secondsText(left) : '获取验证码';
    this.codeBtn.disabled = left > 0;
  }

  private onBindPhone() {
    if (this.isRequesting) return;
    const [phone, code] = [this.phoneTxt.text, this.codeTxt.text];
    const fault = phoneFault(phone) ?? (code ? undefined : '验证码不能为空');
    if (fault) return Tool.tip(fault);
    this.isRequesting = true;
    const fields = { Phone: phone, Code: code, Authorization: storage.getItem(KeyConfig.LOGIN_TOKEN) };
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
    if (Code !== 200) return this.failed(Msg || '绑定失败，请重试');
    Tool.tip('手机号绑定成功');
    GameData.Mobile = phone;
    TestDis.Emit('BindPhoneSuccess');
    this.close();
  }

  private failed(reason: string) {
    if (this.isClose) return;
    this.isRequesting = false;
    Tool.tip(reason);
  }
}
