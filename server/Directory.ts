import type { Account } from './Accounts';
import { Lookup } from './Lookup';
import { Rankings } from './ranking/Rankings';
import type { Standing } from './ranking/standing';

/** A script may open thousands of accounts in one, and they are looked through for each of its requests. */
const MOST_IN_BROWSER = 60;

/** All accounts, by everything that leads to them, and in order. */
export class Directory {
  private readonly names = new Lookup<Account>(({ name }) => [name.toLowerCase()]);
  private readonly phones = new Lookup<Account>(({ phone }) => (phone ? [phone] : []));
  private readonly devices = new Lookup<Account>(({ loginTokens }) => loginTokens.map(({ print }) => print));
  private readonly games = new Lookup<Account>(({ memberToken }) => (memberToken ? [memberToken] : []));
  private readonly lookups = [this.names, this.phones, this.devices, this.games];
  /** By the browser in which they have logged in last: siblings share one. */
  private readonly browsers = new Map<string, Account[]>();
  readonly rankings: Rankings;

  constructor(private readonly all: Map<number, Account>) {
    for (const account of all.values()) this.enter(account);
    this.rankings = new Rankings(this.list());
  }

  list = () => [...this.all.values()];
  byId = (id: number) => this.all.get(id);
  byName = (name: string) => this.names.find(name.toLowerCase());
  byPhone = (phone: string) => this.phones.find(phone);
  /** By the print of a token that a device logs in with. */
  byDevice = (print: string) => this.devices.find(print);
  /** Who has logged in in the browser with this name, and in no other since. */
  lastIn = (device: string) => this.browsers.get(device) ?? [];
  /** By the print of a token that opens the game connection. */
  byGame = (print: string) => this.games.find(print);

  has = (account: Account) => this.byId(account.id) === account;

  add(account: Account) {
    this.all.set(account.id, account);
    this.enter(account);
    this.rankings.move(account.id, undefined, account.standing);
  }

  remove(account: Account) {
    // Who has deleted the account may do so again in the game that is still open.
    if (!this.has(account)) return;
    this.all.delete(account.id);
    this.strike(account);
    this.rankings.move(account.id, account.standing);
  }

  /** An account that was removed stays out, whatever still changes of it. */
  change(account: Account, changes: Partial<Account>) {
    if (this.has(account)) this.strike(account);
    Object.assign(account, changes);
    if (this.has(account)) this.enter(account);
  }

  rank(account: Account, standing: Standing) {
    this.rankings.move(account.id, account.standing, standing);
    account.standing = standing;
  }

  private enter(account: Account) {
    for (const lookup of this.lookups) lookup.add(account);
    const [device] = account.devices ?? [];
    if (!device) return;
    this.browsers.set(device, [...this.lastIn(device), account].slice(-MOST_IN_BROWSER));
  }

  private strike(account: Account) {
    for (const lookup of this.lookups) lookup.remove(account);
    const [device = ''] = account.devices ?? [];
    const others = this.lastIn(device).filter((other) => other !== account);
    if (others.length) this.browsers.set(device, others);
    else this.browsers.delete(device);
  }
}
