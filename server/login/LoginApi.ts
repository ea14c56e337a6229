import { accountFault, passwordFault, phoneFault } from '../../src/core/rules/accountRules';
import { type Account, type Accounts, isOpenedBy } from '../Accounts';
import { isIslander } from '../player/islanders';
import { type PhoneCodes, WRONG_CODE } from './PhoneCodes';
import { Tries } from './Tries';

export interface Visitor {
  /** Where the game connection of this server opens for them. */
  host: string;
  port: number;
  /** Where they come from. */
  place: string;
}

interface Answer {
  Code: number;
  Msg?: string;
  [field: string]: unknown;
}

type Body = Record<string, unknown>;
type Request = (body: Body, visitor: Visitor) => Answer | Promise<Answer>;

const refused = (Msg: string): Answer => ({ Code: 400, Msg });
const text = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/** The requests of the login screen, by the end of their path. */
export class LoginApi {
  private readonly tries = new WeakMap<Account, Tries>();

  constructor(
    private readonly accounts: Accounts,
    private readonly codes: PhoneCodes,
    private readonly now: () => number,
  ) {}

  answer(name: string, body: Body, visitor: Visitor) {
    return Object.hasOwn(this.requests, name) ? this.requests[name](body, visitor) : undefined;
  }

  private readonly requests: Record<string, Request> = {
    account_login: async (body, visitor) => {
      const account = this.accounts.byLogin(text(body.AccountName));
      const isOwner = () => !!account && isOpenedBy(account, text(body.LoginPwd));
      if (!account || !(await this.triesOf(account).take(visitor.place, isOwner)))
        return refused('账号或密码错误');
      return this.enter(account, visitor);
    },

    accountregister: async (body, visitor) => {
      const [name, password] = [text(body.AccountName), text(body.LoginPwd)];
      const fault = accountFault(name) ?? passwordFault(password);
      if (fault) return refused(fault);
      const account = await this.accounts.add({ name, password, invitedBy: this.inviterIn(body) });
      return account ? this.enter(account, visitor) : refused('这个账号已经被注册了');
    },

    tokenlogin: (body, visitor) => {
      const account = this.accounts.byLoginToken(text(body.LoginToken));
      return account ? this.enter(account, visitor) : refused('登录状态已过期，请重新登录！');
    },

    sendsms: (body, { place }) => {
      const phone = text(body.Mobile);
      const fault = phoneFault(phone);
      if (fault) return refused(fault);
      return this.codes.send(phone, place) ? { Code: 200 } : refused('验证码刚刚发过，请一分钟后再试');
    },

    /** The first login with a number opens its account. */
    smslogin: async (body, visitor) => {
      const phone = text(body.Mobile);
      if (!(await this.codes.confirm(phone, text(body.RandomCode), visitor.place)))
        return refused(WRONG_CODE);
      const account =
        this.accounts.byPhone(phone) ??
        (await this.accounts.add({ name: phone, phone, invitedBy: this.inviterIn(body) }));
      return account ? this.enter(account, visitor) : refused('这个号码不能登录，请使用账号密码');
    },

    bind_phone: async (body, { place }) => {
      const phone = text(body.Phone);
      const account = this.accounts.byLoginToken(text(body.Authorization));
      if (!account) return refused('登录状态已过期，请重新登录！');
      if (account.phone) return refused('只能绑定1次手机号，后续不能换绑哦~');
      if (!(await this.codes.confirm(phone, text(body.Code), place))) return refused(WRONG_CODE);
      if (this.accounts.byPhone(phone)) return refused('这个手机号已经绑定了其他账号');
      await this.accounts.change(account, { phone });
      return { Code: 200 };
    },

    /** Both logins rest on what a phone's shell vouches for. Nobody vouches here, so nobody gets in by them. */
    mobilelogin: () => refused('本机不支持一键登录，请使用验证码'),
    wechatlogin: () => refused('本机不支持微信登录'),
  };

  /** The page that an invitation leads to names the player who has sent it. */
  private inviterIn(body: Body) {
    const inviter = this.accounts.byId(Number(text(body.inviter_id)));
    return inviter && !isIslander(inviter) ? inviter.id : undefined;
  }

  private triesOf(account: Account) {
    const tries = this.tries.get(account) ?? new Tries(this.now);
    this.tries.set(account, tries);
    return tries;
  }

  private async enter(account: Account, { host, port, place }: Visitor): Promise<Answer> {
    this.triesOf(account).know(place);
    return {
      Code: 200,
      ...(await this.accounts.logIn(account)),
      WebSocketAddr: host,
      WebSocketPort: port,
      WebSocketUrl: `ws://${host}:${port}`,
      WebPort: port,
      Mobile: account.phone,
      op_code: '',
      TotalTime: 0,
      LastTime: 0,
    };
  }
}
