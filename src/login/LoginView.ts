import { GameData } from '../core/GameData';
import { storage } from '../core/storage';
import { screens } from '../engine/stack';
import { stage } from '../engine/stage';
import { DebugManager } from '../net/DebugManager';
import { KeyConfig } from '../net/KeyConfig';
import { LoginType } from '../net/LoginType';
import { MessageEvent } from '../net/MessageEvent';
import { MessageManager } from '../net/MessageManager';
import { PbHttp } from '../net/PbHttp';
import { LoginViewUI } from '../ui/common/LoginViewUI';
import { fitScreen } from '../util/fit';
import { Tool } from '../util/Tool';
import { connectToGame, enterGame } from './enterGame';
import { readAnswer, refusalOf, storeAnswer } from './loginAnswer';

const ENTER = 13;

/** Lets the player in by account and password. */
export class LoginView extends LoginViewUI {
  private busy = false;
  private entering = false;

  constructor(readonly mode?: 'wx') {
    super();
    this.name = 'LoginView';
    DebugManager.addAction('进入登录界面');
    this.userName.text = storage.getItem(KeyConfig.ACCOUNT) ?? '';
    this.initEvent();
    this.onResize();
    Tool.hasMaintenanceBegun((begun) => begun && !this.isClose && Tool.showMaintenance());
  }

  private initEvent() {
    stage.on('resize', this.onResize, this);
    stage.on('keydown', this.onKey, this);
    this.loginBtn.on('click', this.logIn, this);
    MessageManager.addMessage(MessageEvent.ACCOUNT_INIT_RESPONSE_MSG, this.name, this.enter, this);
  }

  private onResize() {
    fitScreen(this);
  }

  /** Not while a notice is read, nor again and again while the key is held. */
  private onKey({ keyCode, repeat }: { keyCode: number; repeat?: boolean }) {
    if (keyCode === ENTER && !repeat && !screens.dialogs.length) this.logIn();
  }

  private logIn() {
    if (this.busy) return;
    this.setBusy(true);
    Tool.checkIn((maintained) => {
      if (this.isClose) return;
      if (!maintained && !Tool.showForeceUpdate()) return this.ask();
      if (maintained) Tool.showMaintenance();
      this.setBusy(false);
    });
  }

  private ask() {
    const account = { AccountName: this.userName.text, LoginPwd: this.pwd.text };
    const body = JSON.stringify({ ...account, SysType: 0, channel_id: Number(GameData.channelId) });
    const failed = () => this.isClose || this.refuse('网络错误，请检查网络后重试！');
    const answered = (text: string) => this.isClose || this.answered(text, account.AccountName);
    PbHttp.request(GameData.WEB_URL, 'post', body, answered, failed);
  }

  private answered(text: string, account: string) {
    const answer = readAnswer(text);
    if (!answer) return this.refuse('网络错误，请重试！');
    if (answer.Code !== 200) return this.refuse(answer.Msg || '账号或密码错误，请重试!');
    storeAnswer(answer);
    const refusal = refusalOf(answer);
    if (refusal) return this.refuse(refusal);
    GameData.Mobile = answer.Mobile ?? '';
    storage.setItem(KeyConfig.LOGIN_TYPE, LoginType.ACCOUNT_PASSWORD);
    storage.setItem(KeyConfig.ACCOUNT, account);
    connectToGame(() => this.refuse('网络不稳定，请检查当前网络后重试！'));
  }

  private refuse(reason: string) {
    this.setBusy(false);
    Tool.tip(reason);
  }

  private setBusy(busy: boolean) {
    this.busy = busy;
    this.loginBtn.disabled = busy;
    this.loginTxt.text = busy ? '登录中…' : '登录';
  }

  /** The server has greeted the player; it does so again after each loss of the connection. */
  private enter() {
    if (this.isClose || this.entering) return;
    this.entering = true;
    enterGame(() => this.close());
  }

  override close() {
    if (!this.isClose) MessageManager.removeMessage(MessageEvent.ACCOUNT_INIT_RESPONSE_MSG, this.name);
    super.close();
  }
}
