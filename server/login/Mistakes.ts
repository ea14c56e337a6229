import { Hourly } from './Hourly';
import { keyOf } from './Repeats';

/** A large school mistypes so often in an hour. */
const MOST = 1000;
/** Of these, one account: nobody fills the allowance of a school alone, and the account has waits of its own. */
const MOST_FOR_ONE = 10;
/** A whole class tries the password that was given to another one. */
const MOST_ACCOUNTS = 60;

/**
 * Wrong passwords for accounts of others, by the place from which they are tried. Who guesses tries one easy password on
 * all accounts, so that each is looked at for so many of them only.
 */
export class Mistakes {
  private readonly all: Hourly;
  private readonly accounts: Hourly;
  private readonly forOne: Hourly;
  private readonly once: Hourly;

  constructor(now: () => number) {
    this.all = new Hourly(MOST, now);
    this.accounts = new Hourly(MOST_ACCOUNTS, now);
    this.forOne = new Hourly(MOST_FOR_ONE, now);
    this.once = new Hourly(1, now);
  }

  /** Nobody has mistyped there lately. */
  isQuiet = (house: string) => !this.all.busy(house);

  isRoomFor = (house: string, password: string) =>
    this.all.isLeft(house) && this.accounts.isLeft(keyOf([house, password]));

  count(house: string, password: string, account: number) {
    if (this.forOne.take(keyOf([house, `${account}`]))) this.all.take(house);
    if (this.once.take(keyOf([house, password, `${account}`]))) this.accounts.take(keyOf([house, password]));
  }
}
