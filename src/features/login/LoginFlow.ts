import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { KeyConfig } from '../../core/KeyConfig';
import { WRONG_LOGIN } from '../../core/rules/accountRules';
import { storage } from '../../core/storage';
import { wallClock } from '../../engine/time/clock';
import { DebugManager } from '../../net/DebugManager';
import { LoginType } from '../../net/LoginType';
import { PbHttp } from '../../net/PbHttp';
import { type KnownPlayer, putFirst } from '../../service/knownPlayers';
import { credentialStore } from './credentialStore';
import { connectToGame } from './enterGame';
import { dropRefusedToken, type LoginAnswer, readAnswer, refusalOf, storeAnswer } from './loginAnswer';
import { askLogin, channel, source, switchServers } from './loginApi';

const PATIENCE = 3000;
const TOKEN_PATIENCE = 10_000;
const FAILED = '登录失败，请检查网络后重试';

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

type Send = (answered: (text: string) => void, failed: () => void) => void;

interface Attempt {
  /** How a failed connection is told. */
  failure?: string;
  /** The way in, by which the device knows the player the next time. */
  type?: string;
  /** What else the device keeps, once the player is let in. */
  remember?: () => void;
  /** When name and password don't belong together. */
  mistaken?: () => void;
  /** By which name or number somebody logs in. */
  who?: string;
  /** A password or the code of a phone, while nobody has said whether it is right. */
  secret?: string;
  /** Whom the device knows: a refusal tells something about the token that it has kept. */
  player?: KnownPlayer;
  /** The player was told that the login takes long; that it failed then is no news. */
  told?: boolean;
  /** The server has let the player in. */
  accepted?: boolean;
}

/**
 * Every way in, from the request to the open connection. Only the newest attempt counts: the answer to an earlier one
 * could let somebody else in. After a success no other attempt starts, unless the connection fails.
 */
export class LoginFlow {
  isRequest = false;
  /** The id goes along with the next login by code, which ties the phone to it. */
  private unionId?: string;
  private attempt: Attempt = {};

  constructor(private readonly form: Form) {}

  byAccount(AccountName: string, LoginPwd: string) {
    const body = JSON.stringify({ AccountName, LoginPwd, SysType: 0, ...channel() });
    const asked = { who: AccountName, secret: LoginPwd };
    if (!this.isAwaited(asked))
      this.start((...outcome) => PbHttp.request(GameData.WEB_URL, 'post', body, ...outcome), {
        ...asked,
        type: LoginType.ACCOUNT_PASSWORD,
        failure: '网络错误，请检查网络后重试！',
        remember: () => credentialStore.write(LoginPwd),
        mistaken: () => {
          this.form.dropPassword(LoginPwd);
          forgetPassword(AccountName, LoginPwd);
        },
      });
    wallClock.after(PATIENCE, this.slow, this);
  }

  byCode(Mobile: string, RandomCode: string) {
    const fields = { Mobile, RandomCode, ...channel(), ...source(), UnionId: this.unionId };
    const asked = { who: Mobile, secret: RandomCode };
    if (!this.isAwaited(asked))
      this.start((...outcome) => askLogin('smslogin', fields, ...outcome), {
        ...asked,
        type: LoginType.SMS_CODE,
      });
    wallClock.after(PATIENCE, this.release, this);
  }

  byToken(player: KnownPlayer, forget = () => {}) {
    const fields = { LoginToken: player.token, ...channel() };
    this.start((...outcome) => askLogin('tokenlogin', fields, ...outcome), {
      player,
      type: player.type,
      who: player.name,
      remember() {
        forget();
        // The password belongs to the name that the form was filled in with.
        if (player.type === LoginType.ACCOUNT_PASSWORD && storage.getItem(KeyConfig.ACCOUNT) !== player.name)
          credentialStore.clear();
      },
    });
    wallClock.after(TOKEN_PATIENCE, this.late, this);
  }

  /** Logs in with what WeChat has said of the player. */
  byWeChat(Code: string) {
    this.start((...outcome) => askLogin('wechatlogin', { Code, ...channel() }, ...outcome), {
      type: LoginType.WECHAT,
    });
  }

  /** Logs in with a number that the phone itself vouches for. */
  private byNumber(Mobile: string) {
    const fields = { Mobile, UnionId: this.unionId, ...channel(), ...source() };
    this.start((...outcome) => askLogin('mobilelogin', fields, ...outcome), {
      type: LoginType.PHONE_NUMBER,
    });
  }

  /** A new account is let in by the answer that it was opened with. */
  byRegistration(who: string, answer: string) {
    this.start((answered) => answered(answer), { type: LoginType.ACCOUNT_PASSWORD, who });
  }

  release() {
    this.setBusy(false);
  }

  /**
   * Somebody goes on here, and isn't let in with what a neighbour has begun. False when that one is in already, or when
   * a player who is on the way in tries again.
   */
  makeWay(next?: string) {
    const { accepted, who } = this.attempt;
    const isSame = !!next && next === who;
    if (this.isRequest && (accepted || isSame)) return false;
    if (!isSame) this.stop();
    if (this.isRequest) this.release();
    return true;
  }

  /** Whatever is still on its way is ignored. */
  stop() {
    this.attempt = {};
    wallClock.cancelAll(this);
  }

  /** Who asks the same again waits for the answer that is on its way: another one would make it worthless. */
  private isAwaited({ who, secret }: Attempt) {
    const { attempt } = this;
    if (!secret || who !== attempt.who || secret !== attempt.secret) return false;
    attempt.told = false;
    this.setBusy(true);
    return true;
  }

  private start(send: Send, attempt: Attempt) {
    this.stop();
    this.attempt = attempt;
    this.setBusy(true);
    const ifNewest =
      <T extends unknown[]>(hear: (...values: T) => void) =>
      (...values: T) => {
        if (this.attempt !== attempt) return;
        hear.apply(this, values);
      };
    send(ifNewest(this.answered), ifNewest(this.failed));
  }

  private answered(text: string) {
    wallClock.cancelAll(this);
    this.attempt.secret = undefined;
    const answer = readAnswer(text);
    if (!answer) {
      DebugManager.reportError('登录返回json解析失败', '网络异常');
      return this.giveUp(() => Tool.alert('网络错误，请重试！'));
    }
    if (answer.Code !== 200) return this.refused(answer);
    const { attempt } = this;
    storeAnswer(answer, attempt.player?.token);
    GameData.Mobile = answer.Mobile ?? '';
    const refusal = refusalOf(answer);
    if (refusal) return this.giveUp(() => Tool.tip(refusal));
    attempt.accepted = true;
    attempt.remember?.();
    const { type = LoginType.TOKEN, who: name = '' } = attempt;
    putFirst({ type, name, token: GameData.LOGIN_TOKEN }, [answer.AccountName, answer.Mobile]);
    this.setBusy(true);
    connectToGame(() => {
      if (this.attempt === attempt) this.giveUp(() => Tool.tip('网络不稳定，请检查当前网络后重试！'));
    });
  }

  private refused(answer: LoginAnswer) {
    const { UnionId, Msg } = answer;
    if (UnionId) return this.bindPhone(UnionId);
    const { player } = this.attempt;
    if (player && dropRefusedToken(answer, player.token))
      return this.giveUp(() => this.form.askToLogIn(player));
    if (Msg === WRONG_LOGIN) this.attempt.mistaken?.();
    this.giveUp(() => Tool.tip(Msg || '账号或密码错误，请重试!'));
  }

  /** The phone may know its own number; else the player types it. */
  private bindPhone(UnionId: string) {
    const { attempt } = this;
    this.unionId = UnionId;
    this.release();
    Tool.bindPhone((answer) => {
      if (this.attempt !== attempt) return;
      if (answer === '-1' || answer === '-2') this.form.askForPhone();
      else this.byNumber(answer);
    });
  }

  private failed() {
    const { failure, told } = this.attempt;
    wallClock.cancelAll(this);
    this.attempt.secret = undefined;
    switchServers();
    if (failure) DebugManager.reportError('登录请求网络错误', '网络异常');
    if (told) this.release();
    else this.giveUp(() => Tool.alert(failure ?? FAILED));
  }

  /** The player may try again, and is still let in when the answer comes after all. */
  private slow() {
    this.attempt.told = true;
    this.giveUp(() => Tool.tip('网络不稳定，请重试！'));
  }

  private late() {
    this.attempt.told = true;
    Tool.alert('登录超时，请检查网络后重试！', () => this.release());
  }

  private giveUp(tell: () => void) {
    this.release();
    tell();
  }

  private setBusy(busy: boolean) {
    this.isRequest = busy;
    this.form.showBusy(busy);
  }
}

/** It would fill the form again the next time. */
async function forgetPassword(account: string, wrong: string) {
  if (storage.getItem(KeyConfig.ACCOUNT) === account && (await credentialStore.read()) === wrong)
    credentialStore.clear();
}
