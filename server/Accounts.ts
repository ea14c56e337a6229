import { join } from 'node:path';
import { part, settleFriendships } from './player/friends';
import { isIslander, islanders } from './player/islanders';
import { demoPlayer, startOver, winAll } from './player/newcomers';
import { newPlayer, type Player } from './player/Player';
import { upToDate } from './player/upToDate';
import type { Told } from './socket/Line';
import { Refusal } from './socket/Refusal';
import { RecordFolder } from './store/RecordFolder';
import { hashPassword, isPassword, newToken, printOf } from './store/secrets';

export interface Account {
  id: number;
  /** The name to log in with. */
  name: string;
  /** Salt and hash; none for an account that was opened by phone. */
  password?: string;
  phone: string;
  /** Prints of the tokens that log in by themselves, newest first. */
  loginTokens: string[];
  /** Print of the token that opens the game connection. */
  memberToken?: string;
  /** What the player was told since the last login, as long as their client may not have heard it. */
  unheard: Told[];
  player: Player;
}

/** The owner of the phone needs no password: such an account may never have had one. */
export const isOpenedByPhone = ({ name, phone }: Account) => name === phone;

export const isOpenedBy = async ({ password }: Account, tried: string) =>
  !!password && isPassword(tried, password);

const FIRST_ID = 10_001;
/** Stands in the README, for the accounts that are there from the start. */
export const KNOWN_PASSWORD = '123456';
export const isFirst = ({ id }: Account) => id === FIRST_ID || id === FIRST_ID + 1;
/** Devices that stay logged in. */
const DEVICES = 5;

/** A change that can't be kept is taken back, and the caller who asked for it hears that it failed. */
async function keptOr(kept: Promise<unknown>, takeBack: () => void) {
  try {
    await kept;
  } catch (error) {
    takeBack();
    throw error;
  }
}

/** Every account of this server, in memory and on the disk. */
export class Accounts {
  private readonly all = new Map<number, Account>();
  private readonly files: RecordFolder<Account>;
  /** The last account's number, which outlives the account: no other account ever gets it. */
  private readonly numbers: RecordFolder<{ last: number }>;
  private readonly number: { last: number };

  constructor(
    folder: string,
    private readonly now: () => number,
  ) {
    this.files = new RecordFolder(join(folder, 'accounts'));
    for (const account of this.files.load())
      this.all.set(account.id, {
        ...account,
        unheard: account.unheard ?? [],
        player: upToDate({ ...newPlayer('', now()), ...account.player }),
      });
    this.numbers = new RecordFolder(join(folder, 'numbers'));
    const known = this.numbers.load().map(({ last }) => last);
    this.number = { last: Math.max(FIRST_ID - 1, ...this.all.keys(), ...known) };
  }

  /** The two accounts to play with from the start. "demo" has won everything, also what came later. */
  async addFirst(password?: string) {
    this.settleIslanders();
    settleFriendships(this.all);
    const demo = this.byId(FIRST_ID + 1);
    if (demo?.name === 'demo') winAll(demo.player);
    if (this.list().some((account) => !isIslander(account))) return;
    // Their numbers stay theirs.
    if (!password) this.number.last = FIRST_ID + 1;
    if (!password) return;
    await this.add({ name: 'player', password });
    await this.add({ name: 'demo', password, player: demoPlayer(this.now()) });
  }

  /** An islander has a file of their own once somebody has met them. */
  private settleIslanders() {
    for (const islander of islanders(this.now()))
      if (!this.all.has(islander.id)) this.all.set(islander.id, islander);
  }

  /** Gives nothing when the name is taken. */
  async add(wanted: {
    name: string;
    password?: string;
    phone?: string;
    player?: Player;
    invitedBy?: number;
  }) {
    const password = wanted.password && (await hashPassword(wanted.password));
    if (this.byName(wanted.name)) return;
    const id = ++this.number.last;
    const account: Account = {
      id,
      name: wanted.name,
      password,
      phone: wanted.phone ?? '',
      loginTokens: [],
      unheard: [],
      player: wanted.player ?? {
        ...newPlayer(`小勇士${id % 10_000}`, this.now()),
        invitedBy: wanted.invitedBy,
      },
    };
    this.all.set(id, account);
    const saved = this.numbers.save(0, this.number).then(() => this.save(account));
    await keptOr(saved, () => this.all.delete(id));
    return account;
  }

  /** For name, password and phone. Play goes on without the disk, these changes don't. */
  async change(account: Account, changes: Partial<Account>) {
    const names = Object.keys(changes) as (keyof Account)[];
    const before = Object.fromEntries(names.map((name) => [name, account[name]]));
    Object.assign(account, changes);
    await keptOr(this.save(account), () => {
      Object.assign(account, before);
      // A later save may have taken the change along.
      this.keep(account);
    });
  }

  byId = (id: number) => this.all.get(id);

  /** The account that a request names. */
  named(id: number) {
    const account = this.byId(id);
    if (!account) throw new Refusal('没有找到这个玩家');
    return account;
  }

  byPhone = (phone: string) => this.find((account) => phone !== '' && account.phone === phone);

  byName(name: string) {
    const wanted = name.toLowerCase();
    return this.find((account) => account.name.toLowerCase() === wanted);
  }

  byLoginToken(token: string) {
    const print = printOf(token);
    return this.find(({ loginTokens }) => loginTokens.includes(print));
  }

  byMemberToken(token: string) {
    const print = printOf(token);
    return this.find(({ memberToken }) => memberToken === print);
  }

  /** What players log in with: the account's name, or the phone that is bound to it. */
  byLogin = (name: string) => this.byName(name) ?? this.byPhone(name);

  /** Other devices have to log in anew. */
  async setPassword(account: Account, password: string) {
    const hash = await hashPassword(password);
    await this.change(account, { password: hash, loginTokens: account.loginTokens.slice(0, 1) });
  }

  /** New tokens for one device. The member token of the device before ends its connection. */
  async logIn(account: Account) {
    if (account.player.startsOver) startOver(account.player);
    const [LoginToken, MemberToken] = [newToken(), newToken()];
    account.loginTokens = [printOf(LoginToken), ...account.loginTokens].slice(0, DEVICES);
    account.memberToken = printOf(MemberToken);
    account.unheard = [];
    account.player.waitingSince = this.now();
    // A disk that is full keeps nobody out: at worst they log in anew after a restart.
    await this.keep(account);
    return { LoginToken, MemberToken };
  }

  /** For good. A game that is still open changes nothing any more. */
  async remove(account: Account) {
    const { id } = account;
    this.all.delete(id);
    await keptOr(this.files.remove(id), () => this.all.set(id, account));
    for (const friend of account.player.friends.flatMap((each) => this.byId(each) ?? [])) {
      part(account, friend);
      this.keep(friend);
    }
  }

  async save(account: Account) {
    if (this.all.get(account.id) === account) await this.files.save(account.id, account);
  }

  /** Saves as far as the disk lets it: players go on when it is full. The next change brings the next try. */
  keep(account: Account) {
    return this.save(account).catch((error: Error) =>
      console.error(`Account ${account.id} was not saved: ${error.message}`),
    );
  }

  settle = () => this.files.settle();

  list = () => [...this.all.values()];

  count(fits: (account: Account) => boolean) {
    return [...this.all.values()].filter(fits).length;
  }

  private find(fits: (account: Account) => boolean) {
    for (const account of this.all.values()) if (fits(account)) return account;
  }
}
