import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { KeyConfig } from '../../core/KeyConfig';
import { WRONG_LOGIN } from '../../core/rules/accountRules';
import { storage } from '../../core/storage';
import { wallClock } from '../../engine/time/clock';
import { DebugManager } from '../../net/DebugManager';
import { LoginType } from '../../net/LoginType';
import { PbHttp } from '../../net/PbHttp';
import { PbSocket } from '../../net/PbSocket';
import { type KnownPlayer, placeFor, putFirst } from '../../service/knownPlayers';
import { credentialStore } from './credentialStore';
import { connectToGame } from './enterGame';
import { type Entrance, isBusy, type Login, loginOf, next, type Step } from './entrance';
import { dropRefusedToken, type LoginAnswer, readAnswer, refusalOf, storeAnswer } from './loginAnswer';
import { askLogin, channel, source, switchServers } from './loginApi';
import { recallPlayers } from './recallPlayers';

const PATIENCE = 3000;
const TOKEN_PATIENCE = 10_000;
export const LOGGING_IN = '登录中…';

interface Form {
  /** A login begins, or another one may be tried. */
  showBusy(busy: boolean): void;
  /** A player who came by WeChat has to name a phone first. */
  askForPhone(): void;
  /** One tap doesn't let this player in any more. */
  askToLogIn(player: KnownPlayer): void;
  /** The player has to type another one. */
  dropPassword(wrong: string): void;
}

interface Attempt extends Login {
  type: string;
  send(answered: (text: string) => void, failed: () => void): void;
  /** How long the form rests for it, and what the player is told then. That it failed after all is no news. */
  patience?: number;
  tellSlow?: () => void;
  /** How a failed connection is told. */
  failure?: string;
  /** What the device keeps of the password, once the player is let in. */
  remember?: () => void;
  /** When name and password don't belong together. */
  mistaken?: () => void;
  /** Whom the device knows: a refusal tells something about the token that it has kept. */
  player?: KnownPlayer;
}

/** Every way in, from the request to the open connection. Who is let in of several who try is told by `entrance.ts`. */
export class LoginFlow {
  private isTest = false;
  private now: Entrance<Attempt> = { at: 'untouched' };
  /** The id goes along with the next login by code, which ties the phone to it. */
  private unionId?: string;

  constructor(private readonly form: Form) {}

  byAccount(AccountName: string, LoginPwd: string) {
    const fields = { AccountName, LoginPwd, SysType: 0, Place: placeFor(AccountName), ...channel() };
    this.begin({
      type: LoginType.ACCOUNT_PASSWORD,
      name: AccountName,
      secret: LoginPwd,
      send: (...outcome) => PbHttp.request(GameData.WEB_URL, 'post', JSON.stringify(fields), ...outcome),
      patience: PATIENCE,
      tellSlow: () => Tool.tip('网络不稳定，请重试！'),
      failure: '网络错误，请检查网络后重试！',
      remember: () => credentialStore.write(LoginPwd),
      mistaken: () => {
        this.form.dropPassword(LoginPwd);
        forgetPassword(AccountName, LoginPwd);
      },
    });
  }

  byCode(Mobile: string, RandomCode: string) {
    const own = { Mobile, RandomCode, Place: placeFor(Mobile), UnionId: this.unionId };
    const fields = { ...own, ...channel(), ...source() };
    const login: Attempt = {
      type: LoginType.SMS_CODE,
      name: Mobile,
      secret: RandomCode,
      send: (...outcome) => askLogin('smslogin', fields, ...outcome),
      patience: PATIENCE,
    };
    if (this.takeOn(login)) this.ask(login);
  }

  byToken(player: KnownPlayer, forget = () => {}) {
    const fields = { LoginToken: player.token, Place: player.place, ...channel() };
    this.begin({
      type: player.type,
      name: player.name,
      secret: player.token,
      send: (...outcome) => askLogin('tokenlogin', fields, ...outcome),
      patience: TOKEN_PATIENCE,
      tellSlow: () => Tool.alert('登录超时，请检查网络后重试！'),
      player,
      remember() {
        forget();
        // The password belongs to the name that the form was filled in with.
        if (player.type === LoginType.ACCOUNT_PASSWORD && storage.getItem(KeyConfig.ACCOUNT) !== player.name)
          credentialStore.clear();
      },
    });
  }

  /** Logs in with what WeChat has said of the player. */
  byWeChat(Code: string) {
    const fields = { Code, ...channel() };
    this.ask({ type: LoginType.WECHAT, send: (...outcome) => askLogin('wechatlogin', fields, ...outcome) });
  }

  /** Logs in with a number that the phone itself vouches for. */
  private byNumber(Mobile: string) {
    const fields = { Mobile, UnionId: this.unionId, ...channel(), ...source() };
    this.ask({
      type: LoginType.PHONE_NUMBER,
      send: (...outcome) => askLogin('mobilelogin', fields, ...outcome),
    });
  }

  /** A new account is let in by the answer that it was opened with. */
  byRegistration(name: string, answer: string) {
    this.ask({ type: LoginType.ACCOUNT_PASSWORD, name, send: (answered) => answered(answer) });
  }

  /** For what needs the server before anybody logs in. The form rests only until it has answered. */
  check(goOn: () => void) {
    if (this.takeOn()) this.ifOpen(() => this.makeWay() && goOn());
  }

  /** Also while the server is under maintenance. */
  letTesterIn() {
    this.isTest = true;
    Tool.tip('测试模式已开启,已跳过checkin检测');
  }

  get at() {
    return this.now.at;
  }

  get isBusy() {
    return isBusy(this.now);
  }

  /** Returns whether the step counts. */
  take(step: Step<Attempt>) {
    const before = this.now;
    this.now = next(before, step);
    const login = loginOf(before);
    // A line that comes back would still let this player in.
    if (login && login !== loginOf(this.now)) PbSocket.cleanSocket();
    if (isBusy(before) !== this.isBusy) this.form.showBusy(this.isBusy);
    return this.now !== before;
  }

  /** Somebody goes on with the form, unless another one is let in already. */
  makeWay() {
    const isFree = this.take({ is: 'typed' });
    if (!isFree) Tool.tip(LOGGING_IN);
    return isFree;
  }

  /** Whatever is still on its way is ignored. */
  stop() {
    this.now = { at: 'untouched' };
    wallClock.cancelAll(this);
  }

  private begin(login: Attempt) {
    if (this.takeOn(login)) this.ifOpen(() => this.ask(login));
  }

  /** Not while the server is under maintenance, with a version that is too old, or once somebody else has gone on. */
  private ifOpen(goOn: () => void) {
    const asked = this.now;
    Tool.checkIn((maintained) => {
      if (this.now !== asked) return;
      if (maintained && !this.isTest) this.refuse(Tool.showMaintenance);
      else if (Tool.showForeceUpdate()) this.take({ is: 'refused' });
      else goOn();
    });
  }

  /** Not when this player is on the way in already. */
  private takeOn(login?: Attempt) {
    if (!this.take({ is: 'begun', login })) Tool.tip(LOGGING_IN);
    else if (this.now.at === 'asked') this.bePatient(this.now.login);
    return loginOf(this.now) === login;
  }

  private ask(login: Attempt) {
    if (!this.take({ is: 'sent', login })) return;
    this.bePatient(login);
    const ifNewest = (hear: () => void) => loginOf(this.now) === login && hear();
    login.send(
      (text) => ifNewest(() => this.answered(login, text)),
      () => ifNewest(() => this.failed(login)),
    );
  }

  /** Then the player may try again, and is still let in when the answer comes after all. */
  private bePatient({ patience, tellSlow }: Attempt) {
    wallClock.cancelAll(this);
    if (patience) wallClock.after(patience, () => this.take({ is: 'slow' }) && tellSlow?.(), this);
  }

  private answered(login: Attempt, text: string) {
    const answer = readAnswer(text);
    if (!answer) {
      DebugManager.reportError('登录返回json解析失败', '网络异常');
      return this.refuse(() => Tool.alert('网络错误，请重试！'));
    }
    if (answer.Code !== 200) return this.refused(login, answer);
    storeAnswer(answer, login.player?.token);
    GameData.Mobile = answer.Mobile ?? '';
    const refusal = refusalOf(answer);
    if (refusal) return this.refuse(() => Tool.tip(refusal));
    this.take({ is: 'accepted' });
    login.remember?.();
    const { type, name = '' } = login;
    recallPlayers();
    putFirst({ type, name, token: GameData.LOGIN_TOKEN }, [answer.AccountName, answer.Mobile]);
    connectToGame(() => {
      if (loginOf(this.now) === login) this.refuse(() => Tool.tip('网络不稳定，请检查当前网络后重试！'));
    });
  }

  private refused({ player, mistaken }: Attempt, answer: LoginAnswer) {
    const { UnionId, Msg } = answer;
    if (UnionId) return this.bindPhone(UnionId);
    if (player && dropRefusedToken(answer, player.token))
      return this.refuse(() => this.form.askToLogIn(player));
    if (Msg === WRONG_LOGIN) mistaken?.();
    this.refuse(() => Tool.tip(Msg || '账号或密码错误，请重试!'));
  }

  /** The phone may know its own number; else the player types it. */
  private bindPhone(UnionId: string) {
    this.unionId = UnionId;
    this.take({ is: 'refused' });
    const asked = this.now;
    Tool.bindPhone((answer) => {
      if (this.now !== asked) return;
      if (answer === '-1' || answer === '-2') this.form.askForPhone();
      else this.byNumber(answer);
    });
  }

  private failed({ failure, tellSlow }: Attempt) {
    const isTold = this.now.at === 'slow' && tellSlow;
    switchServers();
    if (failure) DebugManager.reportError('登录请求网络错误', '网络异常');
    this.refuse(() => isTold || Tool.alert(failure ?? '登录失败，请检查网络后重试'));
  }

  private refuse(tell: () => void) {
    this.take({ is: 'refused' });
    tell();
  }
}

/** It would fill the form again the next time. */
async function forgetPassword(account: string, wrong: string) {
  if (storage.getItem(KeyConfig.ACCOUNT) === account && (await credentialStore.read()) === wrong)
    credentialStore.clear();
}
