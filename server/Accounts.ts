import { Directory } from './Directory';
import {
  complete,
  isKnown,
  type LoginToken,
  playingWith,
  withDevice,
  without,
  withUsed,
} from './login/loginTokens';
import { Players } from './Players';
import { befriend, part, settleFriendships } from './player/friends';
import { startOver } from './player/newcomers';
import { newPlayer, type Player, type Told } from './player/Player';
import { UP_TO_DATE, upToDate } from './player/upToDate';
import type { RankingName } from './ranking/Rankings';
import { type Standing, standingOf } from './ranking/standing';
import { Refusal, UNKEPT } from './socket/Refusal';
import { NEW_PASSWORDS, type NewPassword } from './store/newPasswords';
import { hashPassword, isPassword, newcomers, remember } from './store/passwords';
import { type Store, Unwritable } from './store/Store';
import { newToken, printOf } from './store/secrets';

export interface Account {
  id: number;
  /** The name to log in with. */
  name: string;
  /** Salt and hash; none for an account that was opened by phone. */
  password?: string;
  phone: string;
  /** What opens the account without a password, the last one used first. */
  loginTokens: LoginToken[];
  /** Browsers on which the player has logged in, the last one first. They stay known after a logout. */
  devices?: string[];
  /** Print of the token that opens the game connection. None when the player has logged out. */
  memberToken?: string;
  /** What the player was up to date with when kept. Older servers wrote a text here: their players take all steps again. */
  lessons: typeof UP_TO_DATE;
  /** Older servers kept here what players hadn't heard yet. */
  unheard?: Told[];
  /** Only accounts that an older server has kept last come without one. */
  standing: Standing;
  /** Kept apart, and only in memory while somebody needs it: `Players` tells how. */
  readonly player: Player;
}

/** The owner of the phone needs no password: such an account may never have had one. */
export const isOpenedByPhone = ({ name, phone }: Account) => name === phone;

/** Who lives here. What else an account has is alike for all newcomers. */
export type Resident = Pick<Account, 'id' | 'name' | 'player'>;

/** Without its player, to whom `Players` lets it lead. */
const newAccount = ({ player, ...own }: Resident & Partial<Account>) =>
  ({
    phone: '',
    loginTokens: [],
    lessons: UP_TO_DATE,
    standing: standingOf(player),
    ...own,
  }) satisfies Omit<Account, 'player'> as Account;

/** More than a large town has. Each takes 2 kB of memory. */
const MOST = 100_000;
/** So many newcomers may be about to begin. */
const LATEST = 10_000;

/** The numbers below belong to those who are there from the start. */
const FIRST_ID = 10_003;

/** A change that can't be kept is taken back, and the caller who asked for it hears that it failed. */
async function keptOr(kept: Promise<unknown>, takeBack: () => void) {
  try {
    await kept;
  } catch (error) {
    takeBack();
    console.error('Nothing was changed:', error);
    throw new Refusal(UNKEPT);
  }
}

/** Every account of this server, in memory and on the disk. */
export class Accounts {
  private readonly players: Players;
  private readonly directory: Directory;
  /** The last account's number, which outlives the account: no other account ever gets it. */
  private readonly number: { last: number };

  constructor(
    private readonly store: Store,
    private readonly now: () => number,
    private readonly room = { most: MOST, latest: LATEST },
  ) {
    const all: Map<number, Account> = store.load('accounts');
    this.number = store.load<{ last: number }>('numbers').get(0) ?? { last: FIRST_ID - 1 };
    for (const account of all.values()) {
      this.number.last = Math.max(this.number.last, account.id);
      account.loginTokens = complete(account.loginTokens, account.memberToken);
    }
    this.directory = new Directory(all);
    this.players = new Players(store, now);
    // Older servers kept accounts and their players in one.
    const whole = this.list().filter(({ player }) => player);
    for (const account of all.values())
      this.players.lead(account, account.player && upToDate(account.player, account.lessons, now()));
    if (whole.length) settleFriendships(all);
    for (const account of whole) this.save(account).catch(() => {});
  }

  /** Who lives here without having registered is kept once somebody has met them. */
  settle(residents: Resident[]) {
    for (const resident of residents) {
      if (this.byId(resident.id)) continue;
      const account = newAccount(resident);
      this.players.hold(account, resident.player);
      this.directory.add(account);
    }
  }

  /** Gives nothing when the name is taken. */
  async add(wanted: {
    /** For accounts whose number is known. */
    id?: number;
    name: string;
    password?: string;
    phone?: string;
    player?: Player;
    invitedBy?: number;
    /** The browser on which it is opened. */
    device?: string;
    /** The place in line, as `Newcomers` gives it. */
    last?: number;
  }) {
    const { name, phone = '', device } = wanted;
    const password = wanted.password && (await hashPassword(wanted.password, wanted.last, newcomers));
    if (this.byName(name)) return;
    const id = wanted.id ?? ++this.number.last;
    const player = wanted.player ?? {
      ...newPlayer(`小勇士${id % 10_000}`, this.now()),
      invitedBy: wanted.invitedBy,
    };
    const devices = device ? [device] : [];
    const account = newAccount({ id, name, phone, password, player, devices });
    if (wanted.password && password) remember(account, wanted.password, password);
    this.players.lead(account, player);
    this.directory.add(account);
    this.store.save('numbers', 0, this.number).catch(() => {});
    await keptOr(this.save(account), () => {
      this.directory.remove(account);
      this.forget(account).catch(() => {});
    });
    this.makeRoom().catch(() => {});
    return account;
  }

  /** Anybody can open accounts: of too many, one goes that was left before the choice of a role, the oldest first. */
  private async makeRoom() {
    const { most, latest } = this.room;
    const all = this.list();
    if (all.length <= most) return;
    const unused = all.find(
      ({ id, standing: { hasRole, minutes, words } }) =>
        id >= FIRST_ID && id <= this.number.last - latest && !(hasRole || minutes || words),
    );
    if (!unused) return;
    await this.remove(unused);
    // Who is just there hears that their login has expired, and doesn't play on for nothing.
    unused.memberToken = undefined;
  }

  /** For name, password, phone and logins: what can't be kept was never changed. */
  async change(account: Account, changes: Partial<Account>) {
    const names = Object.keys(changes) as (keyof Account)[];
    const before = Object.fromEntries(names.map((name) => [name, account[name]]));
    this.directory.change(account, changes);
    await keptOr(this.save(account), () => {
      this.directory.change(account, before);
      // A later save may have taken the change along.
      this.keep(account);
    });
  }

  byId = (id: number) => this.directory.byId(id);

  /** The account that a request names. */
  named(id: number) {
    const account = this.byId(id);
    if (!account) throw new Refusal('没有找到这个玩家');
    return account;
  }

  byPhone = (phone: string) => this.directory.byPhone(phone);
  byName = (name: string) => this.directory.byName(name);
  byMemberToken = (token: string) => this.directory.byGame(printOf(token));

  lastIn = (device: string) => this.directory.lastIn(device);

  async byLoginToken(token: string) {
    const print = printOf(token);
    const account = this.directory.byDevice(print);
    if (!account) return;
    await this.takeNewPassword(account);
    if (isKnown(account.loginTokens, print, this.now())) return account;
  }

  /** What players log in with: the account's name, or the phone that is bound to it. */
  byLogin = (name: string) => this.byName(name) ?? this.byPhone(name);

  /** For a name that nobody has, the answer takes as long. */
  async isOpenedBy(account: Account | undefined, tried: string, last = this.now()) {
    if (!account) return isPassword(tried);
    const password = await this.passwordOf(account);
    return (await isPassword(tried, account, last)) && password === (await this.passwordOf(account));
  }

  /** Another one may have taken its place while a password was reckoned: that one holds. */
  private async passwordOf(account: Account) {
    await this.takeNewPassword(account);
    return account.password;
  }

  /** Whether a game that is open may go on. */
  async isLoggedIn(account: Account) {
    await this.takeNewPassword(account);
    return !!account.memberToken;
  }

  /** Whoever runs the server may have given the account a new password meanwhile. All devices have to log in anew. */
  private async takeNewPassword(account: Account) {
    const given = this.store.readAnew<NewPassword>(NEW_PASSWORDS, account.id);
    if (!given) return;
    if (given.hash === account.password) {
      this.store.remove(NEW_PASSWORDS, account.id).catch(() => {});
      return;
    }
    await this.change(account, { password: given.hash, loginTokens: [], memberToken: undefined });
    // Meanwhile others may have taken it as well, or there is a newer one.
    await this.takeNewPassword(account);
  }

  /** All devices have to log in anew, but the one whose game was opened with this member token. */
  async setPassword(account: Account, password: string, MemberToken?: string) {
    const before = await this.passwordOf(account);
    const hash = await hashPassword(password, this.now());
    if (before !== (await this.passwordOf(account))) throw new Refusal('密码刚刚换过了，请重新登录！');
    const memberToken = MemberToken && printOf(MemberToken);
    const loginTokens = memberToken ? playingWith(account.loginTokens, memberToken) : [];
    await this.change(account, { password: hash, loginTokens, memberToken });
    remember(account, password, hash);
  }

  /**
   * Tokens for one device. One that came with its own keeps it: it may never hear of another. The member token of the
   * device before ends its connection.
   */
  async logIn(account: Account, device: string, LoginToken = newToken()) {
    const MemberToken = newToken();
    const memberToken = printOf(MemberToken);
    const { player } = account;
    const { unheard } = player;
    // It is kept together with the login, or stays.
    player.unheard = [];
    try {
      await this.change(account, {
        loginTokens: withUsed(account.loginTokens, LoginToken, memberToken, this.now()),
        devices: withDevice(account.devices, device),
        memberToken,
      });
    } catch (error) {
      player.unheard = unheard;
      throw error;
    }
    if (player.startsOver) startOver(player);
    player.waitingSince = this.now();
    this.keep(account);
    return { LoginToken, MemberToken };
  }

  /** The player has logged out on the device with this token. A game that is open on another one goes on. */
  async logOut(token: string) {
    const account = await this.byLoginToken(token);
    if (!account) return;
    const loginTokens = without(account.loginTokens, token);
    const { memberToken = '' } = account;
    const isElsewhere = playingWith(loginTokens, memberToken).length > 0;
    await this.change(account, { loginTokens, memberToken: isElsewhere ? memberToken : undefined });
  }

  /** For good. A game that is still open changes nothing any more. */
  async remove(account: Account) {
    const friends = account.player.friends.flatMap((each) => this.byId(each) ?? []);
    this.players.hold(account, account.player);
    this.directory.remove(account);
    const gone = this.forget(account);
    const keepFriends = (change: typeof part) => {
      for (const friend of friends) {
        change(account, friend);
        this.keep(friend);
      }
    };
    keepFriends(part);
    await keptOr(gone, () => {
      this.directory.add(account);
      this.keep(account);
      keepFriends(befriend);
    });
  }

  private async forget({ id }: Account) {
    await Promise.all([this.store.remove('accounts', id), this.store.remove('players', id)]);
  }

  async save(account: Account) {
    if (!this.directory.has(account)) return;
    const { id, player } = account;
    this.directory.rank(account, standingOf(player, account.standing));
    account.lessons = UP_TO_DATE;
    delete account.unheard;
    await Promise.all([this.store.save('accounts', id, account), this.store.save('players', id, player)]);
  }

  /**
   * Done once the account is on the disk, however long that is full: nobody is told before what may get lost. Gives whether
   * it is there.
   */
  async keep(account: Account) {
    try {
      await this.save(account);
    } catch (error) {
      if (error instanceof Unwritable) return false;
      await this.store.recovery();
    }
    return true;
  }

  /** Nothing new is begun while nothing can be kept. */
  get isStuck() {
    return this.store.isStuck;
  }

  /** Accounts are kept, and their players can be read. */
  get isOpen() {
    return !this.store.isClosed;
  }

  list = () => this.directory.list();

  /** All who have chosen a role, in order. */
  ranking = (name: RankingName) => this.directory.rankings.by(name);

  /** Who stands in one of the orders of `ranking/places.ts`, the lowest number first, with what is told of them. */
  *inOrder(order: string) {
    for (const { id, ...place } of this.store.inOrder(order)) {
      const account = this.byId(id);
      if (account) yield { account, ...place };
    }
  }

  /** How many stand there before an account with this number. */
  countBefore = (order: string, number: number, { id }: Account) => this.store.countBefore(order, number, id);
}
