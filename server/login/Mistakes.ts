import { Lately } from './Lately';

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
  private readonly all: Lately;
  private readonly accounts: Lately;
  private readonly forOne: Lately;
  private readonly once: Lately;

  constructor(now: () => number) {
    this.all = new Lately(now, MOST);
    this.accounts = new Lately(now, MOST_ACCOUNTS);
    this.forOne = new Lately(now, MOST_FOR_ONE);
    this.once = new Lately(now);
  }

  /** Nobody has mistyped there lately. */
  isQuiet = (house: string) => !this.all.has(house);

  isRoomFor = (house: string, password: string) =>
    this.all.isRoomFor(house) && this.accounts.isRoomFor(house, password);

  count(house: string, password: string, account: number) {
    if (this.forOne.note(house, account)) this.all.note(house);
    if (this.once.note(house, password, account)) this.accounts.note(house, password);
  }
}
