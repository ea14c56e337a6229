/*
 * Registers an account by name and password, both filled in beforehand, and then shows them to the
 * player. Leaving a field checks its row, and onRegister repeats the three checks before it sends
 * anything. The reply goes through registerSuccess, which announces the new account and then
 * either shows it or hands the reason to refused. The raw reply is kept in registerResult until
 * the player taps loginBtn, when it is passed on as QUICKREGISTER_LOGIN. While isRequest is set,
 * no second request can start.
 */
import { fitDialog } from '../../app/fit';
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import {
  accountFault,
  easyFault,
  newPassword,
  passwordFault,
  repeatFault,
} from '../../core/rules/accountRules';
import { tapHere } from '../../figures/tapHere';
import { TestDis } from '../../net/TestDis';
import { placeFor } from '../../service/knownPlayers';
import { say } from '../../sound/say';
import { askLogin, readReply, source } from './loginApi';
import { newAccountName } from './newAccount';
import { NO_NETWORK } from './outcome';
import { QuickRegisterDialogUI } from './QuickRegisterDialogUI';
import { showFault } from './rowLook';

const PASSWORD_HINT = '密码应该设为3-32个字符';

/** Opens an account without a phone. All is filled in, so that one tap is enough; a player may write own words. */
export class QuickRegisterDialog extends QuickRegisterDialogUI {
  /**
   * Stays the same for the life of the dialog, since leavePassword and isMadeUp compare against it
   * to tell whether the player chose own words.
   */
  private readonly offered = newPassword();
  /**
   * Changes along with the field when a name is refused, so that a name the player typed can be
   * told from one that was offered.
   */
  private offeredName = newAccountName();
  private isRequest = false;
  /**
   * The reply as unparsed text. It is set before showAccount uncovers loginBtn, so onLogin finds
   * it filled.
   */
  private registerResult = '';

  constructor() {
    super();
    this.name = 'QuickRegisterDialog';
    fitDialog(this);
    this.accountTxt.text = this.offeredName;
    // The repeat is filled in as well, otherwise checkRepeat would compare the offered password
    // with an empty field.
    this.passwordTxt.text = this.surePassTxt.text = this.offered;
    this.accountTxt.on('blur', this.checkAccount, this);
    this.passwordTxt.on('blur', this.leavePassword, this);
    this.surePassTxt.on('blur', this.checkRepeat, this);
    this.registerBtn.on('click', this.onRegister, this);
    this.loginBtn.on('click', this.onLogin, this);
    this.loginTxt.on('click', this.close, this);
    this.closeBtn.on('click', this.close, this);
    tapHere(this.registerBtn);
    tapHere(this.loginBtn);
    say('sound/guide/register.wav', this);
  }

  private checkAccount() {
    return this.showAccountFault(accountFault(this.accountTxt.text));
  }

  private showAccountFault(fault?: string) {
    const { unameIcon: icon, unameTip: tip, unameWarn: warn } = this;
    const hint = '账号名建议使用真名首字母+生日，如：qmd1207';
    return showFault({ sign: 'icon', icon, tip, warn, hint }, fault);
  }

  /** A player who writes another password types it again; the repeat that was offered goes. */
  private leavePassword() {
    // With "abc" offered in both fields and "xyz" typed into the first, the repeat is emptied. A
    // repeat that the player already typed differs from the offered one and stays.
    if (this.surePassTxt.text === this.offered && this.passwordTxt.text !== this.offered)
      this.surePassTxt.text = '';
    this.checkPassword();
  }

  /**
   * The default is worked out at the call, from the field as it is then. A caller with a reason of
   * its own, as refused has, shows that in the row instead.
   */
  private checkPassword(fault = passwordFault(this.passwordTxt.text)) {
    const { passIcon: icon, passTip: tip, passWarn: warn } = this;
    return showFault({ sign: 'lock', icon, tip, warn, hint: PASSWORD_HINT }, fault);
  }

  private checkRepeat() {
    const { surePassIcon: icon, surePassTip: tip, surePassWarn: warn } = this;
    const fault = repeatFault(this.passwordTxt.text, this.surePassTxt.text);
    return showFault({ sign: 'lock', icon, tip, warn, hint: PASSWORD_HINT }, fault);
  }

  private onRegister() {
    // The checks stop at the first one that fails, so one tap reports one row, from top to bottom.
    // Their results come from showFault and count as passed when truthy.
    if (this.isRequest || !this.checkAccount() || !this.checkPassword() || !this.checkRepeat()) return;
    this.setBusy(true);
    // Taken before the request leaves, so the reply is matched with what was sent even if the
    // fields are edited meanwhile.
    const [account, password] = [this.accountTxt.text, this.passwordTxt.text];
    const own = { AccountName: account, LoginPwd: password, Place: placeFor(account) };
    const fields = { ...own, channel_id: GameData.channelId, ...source() };
    askLogin(
      'accountregister',
      fields,
      (text) => this.registerSuccess(text, account, password),
      () => this.registerError(),
    );
  }

  /** Also after the dialog was closed: the account is there, and the login form should know it. */
  private registerSuccess(text: string, account: string, password: string) {
    const { Code, Msg, LoginToken } = readReply(text);
    // A reply without a Code is handled like a failed connection, not like a refusal.
    if (Code === undefined) return this.registerError();
    if (Code === 200) {
      const isMadeUp = password === this.offered;
      // This has to come before the isClose check below, or an account opened just before closing
      // would go unannounced.
      TestDis.Emit('QUICKREGISTER_SUCCESS', { account, password, isMadeUp, token: LoginToken });
    }
    if (this.isClose) return;
    this.setBusy(false);
    if (Code !== 200) return this.refused(Msg || '注册失败，请重试');
    this.registerResult = text;
    this.showAccount(account, password);
  }

  /** A player who took the name that was offered gets another one, and need not think of any. */
  private refused(reason: string) {
    // If the reason is the very text easyFault gives for this password and name, the fault lies
    // with the password, so it appears in that row and the name is kept.
    if (reason === easyFault(this.passwordTxt.text, this.accountTxt.text)) return this.checkPassword(reason);
    // Field and offeredName change together; otherwise a second refusal would take the new offer
    // for the player's own name and leave it standing.
    if (this.accountTxt.text === this.offeredName) this.accountTxt.text = this.offeredName = newAccountName();
    this.showAccountFault(reason);
  }

  private registerError() {
    if (this.isClose) return;
    this.setBusy(false);
    Tool.tip(NO_NETWORK);
  }

  private setBusy(busy: boolean) {
    this.isRequest = busy;
    this.registerBtn.disabled = busy;
  }

  /**
   * Swaps the form for the result inside the same dialog. Hiding registerBox takes loginTxt with
   * it, and closeBtn goes too, so of the controls that close the dialog loginBtn is the one left.
   */
  private showAccount(account: string, password: string) {
    this.titleTxt.text = '注册成功';
    this.newAccountTxt.text = account;
    this.newPasswordTxt.text = `密码：${password}`;
    this.registerBox.visible = false;
    this.closeBtn.visible = false;
    this.succBox.visible = true;
    say('sound/guide/registered.wav', this);
  }

  private onLogin() {
    TestDis.Emit('QUICKREGISTER_LOGIN', this.registerResult);
    this.close();
  }
}
