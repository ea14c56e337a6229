import { Tool } from '../../app/Tool';
import { KeyConfig } from '../../core/KeyConfig';
import { phoneFault } from '../../core/rules/accountRules';
import { storage } from '../../core/storage';
import { knownPlayers } from '../../service/knownPlayers';
import { CodeCountdown, secondsText } from './CodeCountdown';
import { credentialStore } from './credentialStore';
import type { LoginFlow } from './LoginFlow';
import type { LoginViewUI } from './LoginViewUI';
import { askForCode } from './loginApi';

/** The login by phone: a number, then the code that was sent to it. */
export class PhoneForm {
  /** The phone to which a code is still on its way. */
  private currentPhoneNumber = '';
  private isSendingCode = false;
  /** The phone that got the last code. */
  private codePhone = '';
  private readonly countdown: CodeCountdown;

  constructor(
    private readonly view: LoginViewUI,
    private readonly flow: LoginFlow,
    private readonly showCodePanel: () => void,
  ) {
    this.countdown = new CodeCountdown(view, (left) => this.showTime(left));
    view.codeBtn.on('click', this.sendCode, this);
  }

  /** Whether the number can be used at all; the player is told what is wrong with it. */
  isReady() {
    const fault = this.isSendingCode ? '验证码正在发送，请稍等' : phoneFault(this.phone);
    if (fault) Tool.tip(fault);
    return !fault;
  }

  /** A player who logged in with this number here before needs no code. */
  next() {
    const [known] = knownPlayers();
    if (known?.token && known.name === this.phone) {
      this.flow.byToken(known, () => {
        storage.removeItem(KeyConfig.ACCOUNT);
        credentialStore.clear();
      });
    } else this.flow.check(() => this.showCode());
  }

  private showCode() {
    if (this.phone === this.currentPhoneNumber) this.showCodePanel();
    else this.sendCode();
  }

  logIn() {
    const code = this.view.codeTxt.text;
    if (code) this.flow.byCode(this.codePhone, code);
    else Tool.tip('验证码不能为空');
  }

  private get phone() {
    return this.view.phoneTxt.text;
  }

  private sendCode() {
    if (this.isSendingCode) return;
    const { phone } = this;
    this.isSendingCode = true;
    this.countdown.start();
    askForCode(phone, {
      sent: () => this.codeAnswered(() => this.codeSent(phone)),
      refused: (reason) => this.codeAnswered(() => this.codeFailed(phone, () => Tool.tip(reason))),
      failed: () =>
        this.codeAnswered(() => this.codeFailed(phone, () => Tool.alert('验证码发送失败，请检查网络'))),
    });
  }

  private codeAnswered(goOn: () => void) {
    if (this.view.isClose) return;
    this.isSendingCode = false;
    goOn();
  }

  private codeSent(phone: string) {
    this.currentPhoneNumber = this.codePhone = phone;
    this.view.sentToTxt.text = `验证码已发送至 ${phone}`;
    this.countdown.start();
    if (!this.isAwaited(phone)) return;
    this.showCodePanel();
    Tool.tip('验证码已发送');
  }

  /** The player needn't wait before the next try. */
  private codeFailed(phone: string, tell: () => void) {
    this.countdown.stop();
    if (this.isAwaited(phone)) tell();
  }

  /** Somebody else may have gone on with the form meanwhile. */
  private isAwaited(phone: string) {
    return this.phone === phone && !this.view.loginBox.visible;
  }

  private showTime(left: number) {
    const { codeLabel, codeBtn } = this.view;
    codeLabel.text = secondsText(left);
    codeLabel.visible = left > 0;
    codeBtn.visible = left === 0;
    if (!left) this.currentPhoneNumber = '';
  }
}
