import { coverStage, fitScreen } from '../../app/fit';
import { expectScreen, openScreen } from '../../app/openScreen';
import { Tool } from '../../app/Tool';
import { buildSettings } from '../../core/buildSettings';
import { GameData } from '../../core/GameData';
import { isChannel } from '../../core/isChannel';
import { KeyConfig } from '../../core/KeyConfig';
import { storage } from '../../core/storage';
import { free } from '../../engine/load/load';
import type { GameNode } from '../../engine/node';
import { screens } from '../../engine/stack';
import { stage } from '../../engine/stage';
import { MovingHand } from '../../figures/MovingHand';
import { DebugManager } from '../../net/DebugManager';
import { LoginType } from '../../net/LoginType';
import { MessageManager } from '../../net/MessageManager';
import type { Notices } from '../../net/notices';
import { TestDis } from '../../net/TestDis';
import { hideNumber, type KnownPlayer, knownPlayers, putFirst, shownName } from '../../service/knownPlayers';
import { SoundUtil } from '../../sound/SoundUtil';
import { say } from '../../sound/say';
import { applySoundSettings } from '../../sound/soundSettings';
import { Agreement } from './Agreement';
import { credentialStore } from './credentialStore';
import { hearTester, offerServers } from './developerAids';
import { enterGame } from './enterGame';
import { LOGGING_IN, LoginFlow } from './LoginFlow';
import { LoginPanels } from './LoginPanels';
import { COME_BACK, LoginViewUI } from './LoginViewUI';
import { enliven } from './liveliness';
import { showMainWayIn } from './mainWayIn';
import { PhoneForm } from './PhoneForm';
import { inRow } from './playerFaces';
import { recallPlayers } from './recallPlayers';
import { showSiteLinks } from './siteLinks';

const ENTER = 13;
const MUSIC = 'sound/bgm/loginbgm.mp3';
const ATLAS = 'res/atlas/img/login.atlas';

/** The way into the game: with a new account, by phone and code, by account and password, or by WeChat. */
export class LoginView extends LoginViewUI {
  /** Those whose faces are shown. In another window somebody may have come or gone since. */
  private players: KnownPlayer[] = [];
  /** Whose face was tapped last. The form shows no number of theirs. */
  private tapped = '';
  /** Led through the form, as are children who don't read. Where the password is filled in, two taps are enough. */
  private isLedBack = false;
  private mainWayIn?: GameNode;
  private readonly hand = new MovingHand(() => (this.isLedBack ? this.nextInForm : this.mainWayIn));
  private readonly panels = new LoginPanels(this, this.hand.callOn);
  private readonly agreement = new Agreement(this, this.hand.callOn);
  private readonly flow = new LoginFlow({
    showBusy: (busy) => this.showBusy(busy),
    askForPhone: () => this.panels.askForPhone(),
    askToLogIn: (player) => this.askToLogIn(player),
    dropPassword: (wrong) => this.dropPassword(wrong),
  });
  private readonly phoneForm = new PhoneForm(this, this.flow, () => this.panels.show('code'));

  constructor(readonly logType: 'wx' | '' = '') {
    super();
    this.name = 'LoginView';
    DebugManager.addAction('进入登录界面');
    this.onResize();
    this.initEvent();
    this.fillForms();
    const byAccount = storage.getItem(KeyConfig.LOGIN_TYPE) === LoginType.ACCOUNT_PASSWORD;
    this.panels.show(byAccount ? 'account' : 'phone');
    Tool.checkEngine(() => this.isClose || this.onStartData());
    Tool.hasMaintenanceBegun((begun) => begun && !this.isClose && Tool.showMaintenance());
    applySoundSettings();
    SoundUtil.playMusic(MUSIC);
    enliven(this);
    this.kfCode.skin = buildSettings.serviceCode;
    this.codeImg.visible = !!buildSettings.serviceCode;
    if (!GameData.IS_DEBUG) return;
    offerServers(this);
    this.agreement.toggle();
  }

  private initEvent() {
    stage.on('resize', this.onResize, this);
    stage.on('keydown', this.onKey, this);
    this.nextBtn.on('click', this.next, this);
    this.sureCodeBtn.on('click', this.logInByCode, this);
    this.loginBtn.on('click', this.logIn, this);
    this.wxLoginBtn.on('click', this.logInByWeChat, this);
    this.comeBackBtn.on('click', () => this.comeBack(this.players[0]), this);
    this.playerList.onCellTap = (index) => this.comeBack(inRow(this.players)[index]);
    this.registerBtn.on('click', this.askToRegister, this);
    for (const input of [this.userName, this.pwd, this.phoneTxt]) {
      for (const begins of ['focus', 'input'] as const) input.on(begins, this.flow.makeWay, this.flow);
      // Who comes back on a new device sees no story first: the home loads while they type.
      input.once('focus', () => expectScreen('NewMainScene'), this);
    }
    for (const tab of [this.hadAccount, this.phoneLogin]) tab.on('click', this.flow.makeWay, this.flow);
    for (const input of [this.pwd, this.phoneTxt, this.codeTxt]) input.on('blur', this.hand.callOn, this);
    hearTester(this, () => this.flow.letTesterIn());
    MessageManager.addMessage('ACCOUNT_INIT_RESPONSE_MSG', this, this.enter);
    MessageManager.addMessage('SOCKET_CLOSE_MSG', this, this.onSocketClose);
    TestDis.AddNotice('QUICKREGISTER_SUCCESS', this, this.onRegistered);
    TestDis.AddNotice('QUICKREGISTER_LOGIN', this, this.enterRegistered);
  }

  private onResize() {
    fitScreen(this);
    coverStage(this.bg);
    const corner = this.fromStage(stage.width, stage.height);
    this.bottomSp.y = corner.y;
    this.hotVersion.x = corner.x - 14;
    this.codeImg.x = corner.x - 126;
  }

  private fillForms() {
    const account = storage.getItem(KeyConfig.ACCOUNT) ?? '';
    this.userName.text = account;
    this.phoneTxt.text = storage.getItem(KeyConfig.PHONE_NUMBER) ?? '';
    const line = this.greet();
    this.nextBtnLabel.text = storage.getItem(KeyConfig.LOGIN_TOKEN) ? '下一步' : '登录及注册';
    // The password comes a moment later, when somebody may already be typing, or have named another account.
    credentialStore.read().then((password) => {
      const { userName, pwd } = this;
      if (this.isClose || pwd.text || pwd.focus || userName.text !== account) return;
      pwd.text = password;
      if (!line) this.welcomeBack();
    });
  }

  /** Whoever has logged out is led back in. */
  private welcomeBack() {
    const isFilledIn = this.panels.open === 'account' && this.pwd.text;
    this.leadBack(`sound/guide/${isFilledIn ? 'back' : 'comeIn'}.wav`);
  }

  private leadBack(line: string) {
    say(line, this);
    this.isLedBack = true;
    this.hand.callOn();
  }

  private get nextInForm() {
    const [input, button] = {
      account: [this.pwd, this.loginBtn] as const,
      phone: [this.phoneTxt, this.nextBtn] as const,
      code: [this.codeTxt, this.sureCodeBtn] as const,
    }[this.panels.open];
    if (!input.text) return input;
    return this.agreement.isGiven ? button : this.agreeBox;
  }

  /** The shell has told its channel and what the phone can do. */
  private onStartData() {
    showSiteLinks(this);
    if (isChannel('VEDOZIREV', 'RAVODIRUD')) this.panels.show('account');
    else this.panels.showWeChat();
    if (this.logType === 'wx') this.logInByWeChat();
  }

  // ---- ways in

  private showWayIn() {
    this.players = knownPlayers();
    const { line, button } = showMainWayIn(this, this.players);
    this.mainWayIn = button;
    this.hand.callOn();
    return line;
  }

  private greet() {
    const line = this.showWayIn();
    if (line) say(line, this);
    return line;
  }

  private comeBack(player?: KnownPlayer) {
    if (player?.token) this.flow.byToken(player);
    else if (player && this.flow.makeWay()) this.askToLogIn(player);
  }

  /** The forms may still have what another child has typed. Whoever taps a face learns nothing of it, and no number. */
  private askToLogIn(player: KnownPlayer) {
    const { type, name } = player;
    const byPhone = type === LoginType.SMS_CODE;
    this.panels.show(byPhone ? 'phone' : 'account');
    if (this.phoneTxt.text !== name) this.phoneTxt.text = '';
    if (this.account !== name) {
      this.tapped = name;
      this.userName.text = hideNumber(name);
      this.pwd.text = '';
    }
    this.leadBack(`sound/guide/${byPhone ? 'phone' : 'password'}.wav`);
    const way = byPhone
      ? '这次要用手机登录。\n请大人帮帮忙！\n有密码？点“账号密码登录”！'
      : '这里认不出你了。\n输入密码试试！\n进不来？请大人帮帮忙！';
    Tool.alert(`${shownName(player)}，${way}`);
  }

  private get account() {
    const { text } = this.userName;
    return text === hideNumber(this.tapped) ? this.tapped : text;
  }

  /** The hand goes back to it. When the answer was late, the player may have begun another one. */
  private dropPassword(wrong: string) {
    if (this.pwd.text === wrong) this.pwd.text = '';
    this.hand.callOn();
  }

  private next() {
    if (this.mayLogIn() && this.phoneForm.isReady()) this.phoneForm.next();
  }

  private logInByCode() {
    if (this.mayLogIn()) this.phoneForm.logIn();
  }

  private logIn() {
    if (!this.mayLogIn()) return;
    const empty = [this.userName, this.pwd].find(({ text }) => !text);
    if (empty) return Tool.tip(empty.prompt);
    this.flow.byAccount(this.account, this.pwd.text);
  }

  /** The key stands for the green button. Not while a notice is read, nor again and again while it is held. */
  private onKey({ keyCode, repeat }: { keyCode: number; repeat?: boolean }) {
    if (keyCode !== ENTER || repeat || screens.dialogs.length) return;
    if (this.panels.open === 'account') this.logIn();
    else if (this.panels.open === 'code') this.logInByCode();
    else this.next();
  }

  private logInByWeChat() {
    if (!GameData.isWxInstall) return Tool.tip('请先安装微信客户端');
    if (this.logType !== 'wx' && !this.agreement.check()) return;
    this.flow.check(() => Tool.wxLogin((code) => this.isClose || this.flow.byWeChat(code)));
  }

  private mayLogIn() {
    return this.agreement.check() && !this.flow.isBusy;
  }

  private showBusy(busy: boolean) {
    for (const button of [this.nextBtn, this.sureCodeBtn, this.loginBtn, this.comeBackBtn])
      button.disabled = busy;
    this.loginTxt.text = busy ? LOGGING_IN : '登录';
    this.comeBackTxt.text = busy ? LOGGING_IN : COME_BACK;
    if (!busy) this.showWayIn();
  }

  private onSocketClose() {
    if (Tool.hasNativeShell()) this.flow.take({ is: 'lineLost' });
  }

  // ---- new players

  /** Who has logged out and forgets the account may never find back to it. All others keep their faces here. */
  private askToRegister() {
    if (!this.flow.makeWay()) return;
    // The server may have told late who plays here. Nothing moves under a finger for it.
    if (!this.players.length && knownPlayers().length) return this.greet();
    const known = storage.getItem(KeyConfig.ACCOUNT);
    if (!known || knownPlayers().some(({ name }) => name === known)) return this.register();
    Tool.confirmLoss(
      ['newAccount', `这里已经有账号“${known}”了，\n新账号要从头开始玩，确定要注册吗？`],
      ['注册新账号', () => this.register()],
      ['用原来的', () => this.welcomeBack()],
    );
  }

  /** While a new player thinks of a name, the story comes. */
  private async register() {
    this.flow.take({ is: 'newcomer' });
    const opening = openScreen('QuickRegisterDialog');
    expectScreen('NewStoryView', this);
    const dialog = await opening;
    if (this.flow.at !== 'untouched') dialog?.close();
  }

  /**
   * The device belongs to the new account now: of those before, only the way back is left. When the answer was late,
   * somebody else may have gone on already.
   */
  private onRegistered({ account, password, isMadeUp, token = '' }: Notices['QUICKREGISTER_SUCCESS']) {
    if (this.flow.at !== 'untouched') return;
    this.userName.text = account;
    this.pwd.text = password;
    recallPlayers();
    const known = knownPlayers();
    storage.clear();
    // Who leaves before the first login has no other way back, where the browser keeps no password.
    putFirst({ type: LoginType.ACCOUNT_PASSWORD, name: account, token }, [], known);
    credentialStore.write(password, isMadeUp);
    this.showWayIn();
    this.panels.show('account');
  }

  private enterRegistered(answer: string) {
    this.flow.byRegistration(this.account, answer);
  }

  // ---- the way out

  /** The server has greeted the player; it does so again after each loss of the connection. */
  private enter() {
    if (this.flow.take({ is: 'greeted' })) enterGame(() => this.close());
  }

  override close() {
    if (this.isClose) return;
    this.flow.stop();
    free(ATLAS);
    super.close();
  }
}
