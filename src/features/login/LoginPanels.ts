import { GameData } from '../../core/GameData';
import { tween } from '../../engine/time/tween';
import { COLOR } from '../../kit/style';
import type { LoginViewUI } from './LoginViewUI';

type Panel = 'phone' | 'code' | 'account';

/** Where the mark lies behind the name of the panel that is open. */
const MARK = { phone: 28, account: 252 };

/** One of the login's panels is open: for a phone, for the code that was sent to it, or for account and password. */
export class LoginPanels {
  open: Panel = 'phone';
  /** A player from WeChat names a phone; no other way leads on. */
  private binding = false;

  constructor(
    private readonly view: LoginViewUI,
    private readonly shown: () => void,
  ) {
    const { returnBtn, phoneLogin, hadAccount, pwdeye } = view;
    returnBtn.on('click', this.show, this, 'phone');
    phoneLogin.on('click', this.show, this, 'phone');
    hadAccount.on('click', this.show, this, 'account');
    pwdeye.on('click', this.togglePassword, this);
  }

  show(panel: Panel) {
    const { view, binding } = this;
    const byAccount = panel === 'account';
    this.open = panel;
    view.inputPhoneBox.visible = panel === 'phone';
    view.getCodeBox.visible = view.returnBtn.visible = panel === 'code';
    view.loginBox.visible = byAccount;
    view.hadAccount.visible = !binding;
    view.newPlayerBox.visible = !binding && panel !== 'code';
    view.consentTxt.visible = view.newPlayerBox.visible || view.knownBox.visible;
    view.hadAccountTxt.color = byAccount ? COLOR.dark : COLOR.soft;
    view.phoneLoginTxt.color = byAccount ? COLOR.soft : COLOR.dark;
    tween(view.tabMark, { x: MARK[byAccount ? 'account' : 'phone'] }, 160, { ease: 'quadOut' });
    this.showWeChat();
    this.shown();
  }

  showWeChat() {
    this.view.wxLoginBtn.visible = GameData.isWxInstall && !this.binding && this.open !== 'code';
  }

  askForPhone() {
    this.binding = true;
    this.show('phone');
  }

  private togglePassword() {
    const { pwd, pwdeye } = this.view;
    const hide = pwd.type === 'text';
    pwd.type = hide ? 'password' : 'text';
    pwdeye.skin = `img/login/${hide ? 'hide' : 'show'}.png`;
    pwd.focus = true;
  }
}
