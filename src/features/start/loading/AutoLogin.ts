import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { KeyConfig } from '../../../core/KeyConfig';
import { storage } from '../../../core/storage';
import { wallClock } from '../../../engine/time/clock';
import { LoginType } from '../../../net/LoginType';
import { putFirst } from '../../../service/knownPlayers';
import {
  dropRefusedToken,
  type LoginAnswer,
  readAnswer,
  refusalOf,
  storeAnswer,
} from '../../login/loginAnswer';
import { askLogin, channel, type LoginFields, type LoginPath, source } from '../../login/loginApi';
import { reportUse } from './usageReports';

const TIME_LIMIT = 10_000;

interface Outcome {
  accepted(): void;
  /** The login screen takes over; "wx" starts there with the login by WeChat. */
  refused(mode?: 'wx'): void;
}

/**
 * Logs in without the player, where the app around the game can vouch for them: by the token of the last time, or by
 * the phone's own number. Either outcome is told once, and none after `stop`.
 */
export class AutoLogin {
  private over = false;
  private readonly token = storage.getItem(KeyConfig.LOGIN_TOKEN) ?? '';

  constructor(private readonly outcome: Outcome) {
    if (!Tool.hasNativeShell()) this.refused();
    else if (this.token) this.ask('tokenlogin', { LoginToken: this.token, ...channel() });
    else Tool.checkQickLogin((answer) => this.useNumber(answer));
  }

  stop() {
    this.over = true;
    wallClock.cancelAll(this);
  }

  private useNumber(Mobile: string) {
    if (this.over) return;
    if (Mobile === '-1') return this.refused();
    if (Mobile === '-2') return this.refused('wx');
    this.ask('mobilelogin', { Mobile, ...channel(), ...source() });
  }

  private ask(path: LoginPath, fields: LoginFields) {
    reportUse('before_login');
    wallClock.after(TIME_LIMIT, this.timedOut, this);
    const answered = (text: string) => this.over || this.answered(readAnswer(text));
    askLogin(path, fields, answered, () => this.over || this.refused());
  }

  private answered(answer?: LoginAnswer) {
    if (!answer) {
      Tool.tip('网络错误，请重试！');
      return this.refused();
    }
    if (answer.Code !== 200) {
      dropRefusedToken(answer, this.token);
      return this.refused();
    }
    storeAnswer(answer, this.token);
    if (refusalOf(answer)) return this.refused();
    this.remember(answer);
    this.stop();
    this.outcome.accepted();
  }

  /** By the number comes somebody else than the device knew last. */
  private remember({ AccountName, Mobile }: LoginAnswer) {
    const { LOGIN_TOKEN: token } = GameData;
    if (this.token) storage.setItem(KeyConfig.LOGIN_TOKEN, token);
    else putFirst({ type: LoginType.PHONE_NUMBER, name: '', token }, [AccountName, Mobile]);
  }

  /** What the server says after this comes too late: the player has been told. */
  private timedOut() {
    this.stop();
    Tool.alert('登录超时，请检查网络后重试！', () => this.outcome.refused());
  }

  private refused(mode?: 'wx') {
    this.stop();
    this.outcome.refused(mode);
  }
}
