import type { Need } from '../../content/pack/soonestFirst';
import {
  accountFault,
  easyFault,
  passwordFault,
  phoneFault,
  WRONG_LOGIN,
} from '../../src/core/rules/accountRules';
import type { Account, Accounts } from '../Accounts';
import type { Reach } from '../http/visitors';
import { text } from '../plainJson';
import { isFirst, KNOWN_PASSWORD } from '../player/firstAccounts';
import { isIslander } from '../player/islanders';
import { publicInfoOf } from '../player/tell';
import { failure, LOGIN_EXPIRED, Refusal } from '../socket/Refusal';
import { printOf } from '../store/secrets';
import { isKnown, playingWith } from './loginTokens';
import { Mistakes } from './Mistakes';
import { Newcomers } from './Newcomers';
import { type PhoneCodes, WRONG_CODE } from './PhoneCodes';
import { Tries } from './Tries';

interface Visitor {
  /** The address by which they came, and reach the game connection as well. */
  site: string;
  /** Where they come from. */
  house: string;
  /** The name of their browser, which tells it from others at the same place. */
  device: string;
  /** When it was given that name. Nothing for one that didn't bring it along, as browsers do after the first look. */
  since?: number;
  /**
   * The tokens of those who have logged in there, the last one first, each with the place that the page has given to the
   * player, as far as it has told. Who has logged out has one that opens nothing.
   */
  players: ReadonlyMap<string, number | undefined>;
  /** Whether they sit at the machine of this server. */
  isAtHome: boolean;
  reach: Reach;
  /** Absent once they have gone. */
  need: Need;
}

interface Answer {
  Code: number;
  Msg?: string;
  LoginToken?: string;
  [field: string]: unknown;
}

type Body = Record<string, unknown>;
type Request = (body: Body, visitor: Visitor) => Answer | Promise<Answer>;

const KNOWN_TO_ALL = '这个账号的密码人人都知道，只能在装了游戏的电脑上用。请注册自己的账号吧！';

/** So much further ahead in line stands who comes from where nobody has mistyped lately. */
const AHEAD_MS = 10_000;

const TAKEN = '这个账号已经被注册了';

const refused = (Msg: string): Answer => ({ Code: 400, Msg });

/** The requests of the login screen, by the end of their path. */
export class LoginApi {
  private readonly tries = new WeakMap<Account, Tries>();
  private readonly newcomers: Newcomers;
  private readonly mistakes: Mistakes;

  constructor(
    private readonly accounts: Accounts,
    private readonly codes: PhoneCodes,
    private readonly now: () => number,
  ) {
    this.newcomers = new Newcomers(now);
    this.mistakes = new Mistakes(now);
  }

  /** Gives nothing when there is no such request. */
  async answer(name: string, body: Body, visitor: Visitor): Promise<Answer | undefined> {
    if (!Object.hasOwn(this.requests, name)) return;
    try {
      return await this.requests[name](body, visitor);
    } catch (error) {
      // Any other status than 200 would be told to the player as a fault of the network.
      return failure(error, visitor.house, name);
    }
  }

  private readonly requests: Record<string, Request> = {
    account_login: async (body, visitor) => {
      const password = text(body.LoginPwd);
      const account = await this.openedBy(text(body.AccountName), password, visitor);
      if (!account) return refused(WRONG_LOGIN);
      const isOpenToAll = isFirst(account) && password === KNOWN_PASSWORD;
      return isOpenToAll && !visitor.isAtHome ? refused(KNOWN_TO_ALL) : this.enter(account, visitor);
    },

    accountregister: async (body, visitor) => {
      const { house, device, since, isAtHome, reach } = visitor;
      const [name, password] = [text(body.AccountName), text(body.LoginPwd)];
      const fault =
        accountFault(name) ?? passwordFault(password) ?? (reach === 'web' ? easyFault(password, name) : '');
      if (fault) return refused(fault);
      const again = await this.registeredBefore(name, password, visitor);
      if (again) return again;
      // All who don't bring the name that their browser was given wait as one.
      const last = isAtHome ? 0 : this.newcomers.letIn(house, since ? device : '', since);
      if (this.accounts.byName(name)) return refused(TAKEN);
      const invitedBy = this.inviterIn(body);
      const account = await this.accounts.add({ name, password, invitedBy, device, last });
      if (account) return this.enter(account, visitor);
      // Somebody was quicker: that may have been the same browser, which has asked again meanwhile.
      return (await this.registeredBefore(name, password, visitor)) ?? refused(TAKEN);
    },

    tokenlogin: async (body, visitor) => {
      const token = text(body.LoginToken);
      const account = await this.accounts.byLoginToken(token);
      return account ? this.enter(account, visitor, token) : refused(LOGIN_EXPIRED);
    },

    /** Who plays on a browser whose page has forgotten it, those first who have been here for longest. */
    known: async (_body, { players }) => {
      const Players = [];
      for (const [LoginToken, Place] of players) {
        const account = await this.accounts.byLoginToken(LoginToken);
        if (account) Players.push({ ...publicInfoOf(account), AccountName: account.name, LoginToken, Place });
      }
      return { Code: 200, Players: Players.sort((a, b) => a.AccountId - b.AccountId) };
    },

    /**
     * Two tabs in which somebody has logged in at once have a token each. Whoever has come back since has the same one, but
     * another game: what comes late ends nothing.
     */
    logout: async (body, { players }) => {
      const [LoginToken, MemberToken] = [text(body.LoginToken), text(body.MemberToken)];
      const account = await this.accounts.byLoginToken(LoginToken);
      if (account && MemberToken && !playingWith(account.loginTokens, printOf(MemberToken)).length)
        return { Code: 200 };
      for (const token of account ? [LoginToken, ...players.keys()] : [])
        if ((await this.accounts.byLoginToken(token)) === account) await this.accounts.logOut(token);
      return { Code: 200 };
    },

    sendsms: (body, { house }) => {
      const phone = text(body.Mobile);
      const fault = phoneFault(phone);
      if (fault) return refused(fault);
      return this.codes.send(phone, house) ? { Code: 200 } : refused('验证码刚刚发过，请一分钟后再试');
    },

    /** The first login with a number opens its account. */
    smslogin: async (body, visitor) => {
      const [phone, code] = [text(body.Mobile), text(body.RandomCode)];
      const { house, device } = visitor;
      if (!(await this.codes.confirm(phone, code, house, device))) return refused(WRONG_CODE);
      const account =
        this.accounts.byPhone(phone) ??
        (await this.accounts.add({ name: phone, phone, invitedBy: this.inviterIn(body) }));
      return account ? this.enter(account, visitor) : refused('这个号码不能登录，请使用账号密码');
    },

    bind_phone: async (body, { house }) => {
      const phone = text(body.Phone);
      const account = await this.accounts.byLoginToken(text(body.Authorization));
      if (!account) return refused(LOGIN_EXPIRED);
      if (account.phone) return refused('只能绑定1次手机号，后续不能换绑哦~');
      if (!(await this.codes.confirm(phone, text(body.Code), house))) return refused(WRONG_CODE);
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

  /**
   * The answer to a new name may have got lost, also by a restart: as long as nobody has begun to play, the same browser is
   * let in.
   */
  private async registeredBefore(name: string, password: string, visitor: Visitor) {
    const account = this.accounts.byName(name);
    if (!account?.devices?.includes(visitor.device) || account.player.roleId) return;
    if (await this.openedBy(name, password, visitor)) return this.enter(account, visitor);
  }

  /** Nobody waits for the mistakes of others on a device of the account. */
  private async openedBy(name: string, password: string, { house, device, isAtHome, need }: Visitor) {
    const account = this.accounts.byLogin(name);
    const tries = account ? this.triesOf(account) : new Tries(this.now);
    const judge = async (last: number) => {
      const isStranger = !isAtHome && !tries.knows(device);
      const refuseGuesser = () => {
        if (isStranger && !this.mistakes.isRoomFor(house, password))
          throw new Refusal('刚刚这里输错了很多次密码，请过一会儿再试', 503);
      };
      refuseGuesser();
      // Accounts that can be made up in a minute count for nothing: they would keep out a class that shares a password.
      const isMadeUp = !account || account.standing?.words === 0;
      const ahead = !isMadeUp && this.mistakes.isQuiet(house) ? AHEAD_MS : 0;
      const isRight = await this.accounts.isOpenedBy(account, password, last - ahead);
      // Many may have been tried at one moment. Of those that are too many, nobody learns anything.
      refuseGuesser();
      if (isStranger && !isRight && !isMadeUp) this.mistakes.count(house, password, account.id);
      return isRight;
    };
    return (await tries.take([device, house], judge, [need])) ? account : undefined;
  }

  private triesOf(account: Account) {
    const { devices, standing } = account;
    const tries = this.tries.get(account) ?? new Tries(this.now, devices, standing?.words);
    this.tries.set(account, tries);
    return tries;
  }

  /** A browser has one for each of its players: another one would outlive the logout. */
  private tokenOf({ loginTokens }: Account, { players }: Visitor) {
    return [...players.keys()].find((token) => isKnown(loginTokens, printOf(token), this.now()));
  }

  private async enter(account: Account, visitor: Visitor, token = this.tokenOf(account, visitor)) {
    const { site, house, device } = visitor;
    this.triesOf(account).know(house, device);
    const { protocol, hostname, port } = new URL(site.replace('http', 'ws'));
    const portNumber = Number(port) || (protocol === 'wss:' ? 443 : 80);
    return {
      Code: 200,
      ...(await this.accounts.logIn(account, device, token)),
      WebSocketAddr: `${protocol}//${hostname}`,
      WebSocketPort: portNumber,
      WebSocketUrl: `${protocol}//${hostname}:${portNumber}`,
      WebPort: portNumber,
      Mobile: account.phone,
      AccountName: account.name,
      op_code: '',
      TotalTime: 0,
      LastTime: 0,
    };
  }
}
