/*
 * Has a code sent to the phone number in a form and shows on the button how that goes. A tap
 * checks the number, locks the button and sends the request; success starts the countdown, while a
 * refusal or a failed connection frees the button at once.
 */
import { Tool } from '../../app/Tool';
import { phoneFault } from '../../core/rules/accountRules';
import type { Screen } from '../../engine/screen';
import type { Label } from '../../engine/text/label';
import type { TextInput } from '../../engine/text/textInput';
import type { ButtonRunTime } from '../../kit/runTime/ButtonRunTime';
import { CodeCountdown, secondsText } from './CodeCountdown';
import { askForCode } from './loginApi';
import { NO_NETWORK } from './outcome';

interface CodeForm {
  phoneTxt: TextInput;
  codeBtn: ButtonRunTime;
  codeLabel: Label;
}

/** The button of a dialog that has a code sent to the phone in its form. It rests until the next one may be sent. */
export class CodeButton {
  private readonly countdown: CodeCountdown;

  constructor(private readonly form: Screen & CodeForm) {
    this.countdown = new CodeCountdown(form, (left) => this.showTime(left));
    form.codeBtn.on('click', this.send, this);
  }

  private send() {
    const { phoneTxt, codeBtn, codeLabel } = this.form;
    const fault = phoneFault(phoneTxt.text);
    if (fault) return Tool.tip(fault);
    codeLabel.text = '发送中...';
    codeBtn.disabled = true;
    askForCode(phoneTxt.text, {
      sent: () => this.answered('验证码发送成功', true),
      refused: (reason) => this.answered(reason),
      failed: () => this.answered(NO_NETWORK),
    });
  }

  private answered(text: string, sent = false) {
    // The answer may come after the dialog has closed; then there is no tip and no countdown.
    if (this.form.isClose) return;
    Tool.tip(text);
    if (sent) this.countdown.start();
    else this.showTime(0);
  }

  /**
   * Runs at the start and on every tick: 60 gives "(60秒)" and a locked button, 0 restores the
   * label and unlocks it.
   */
  private showTime(left: number) {
    this.form.codeLabel.text = left ? secondsText(left) : '获取验证码';
    this.form.codeBtn.disabled = left > 0;
  }
}
