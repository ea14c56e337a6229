import { Allowance, hourOf } from '../Allowance';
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
  private readonly all: Allowance;
  private readonly accounts: Allowance;
  private readonly forOne: Allowance;
  private readonly once: Allowance;

  constructor(now: () => number) {
    const inAnHour = (each: number) => new Allowance(each, Number.POSITIVE_INFINITY, () => hourOf(now()));
    this.all = inAnHour(MOST);
    this.accounts = inAnHour(MOST_ACCOUNTS);
    this.forOne = inAnHour(MOST_FOR_ONE);
    this.once = inAnHour(1);
  }

  isRoomFor = (place: string, password: string) =>
    this.all.isLeft(place) && this.accounts.isLeft(place, keyOf([password]));

  count(place: string, password: string, account: number) {
    if (this.forOne.take(place, `${account}`)) this.all.take(place);
    if (this.once.take(place, keyOf([password, `${account}`]))) this.accounts.take(place, keyOf([password]));
  }
}
