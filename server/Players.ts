import type { Account } from './Accounts';
import type { Player } from './player/Player';
import { UP_TO_DATE, upToDate } from './player/upToDate';
import type { Store } from './store/Store';
import { isUpToDate } from './takeOver';

/** So many stay in memory at least after somebody has asked for them, and never more than twice as many. */
const LATELY = 500;

/**
 * The players of accounts, read when somebody asks for them. Who plays is held by the session, and who has changed by the
 * store until that is written; all others are let go once enough have been asked for after them. There is never a second
 * copy: as long as anybody has a player in hand, everybody gets the same.
 */
export class Players {
  private readonly known = new WeakMap<Account, WeakRef<Player>>();
  private lately: Set<Player>[] = [new Set()];
  private readonly field: PropertyDescriptor & ThisType<Account>;

  constructor(
    private readonly store: Store,
    private readonly now: () => number,
    /** What was kept in an older form is to be kept in that of today at once. */
    private readonly renew: (account: Account, player: Player) => void,
  ) {
    const of = (account: Account) => this.of(account);
    this.field = {
      enumerable: false,
      configurable: true,
      get(this: Account) {
        return of(this);
      },
    };
  }

  /** From now on the account leads to its player, who is kept apart from it. */
  lead(account: Account, player?: Player) {
    if (player) this.known.set(account, new WeakRef(player));
    Object.defineProperty(account, 'player', this.field);
  }

  /** Older servers kept accounts and their players in one. */
  takeOut(account: Account) {
    const player = this.upToDate(account, account.player);
    this.lead(account, player);
    this.renew(account, player);
  }

  /** Who doesn't lie on the disk stays with the account, with all that nobody has asked for yet. */
  hold(account: Account) {
    const { player } = account;
    Object.values(player);
    Object.defineProperty(account, 'player', { enumerable: false, configurable: true, value: player });
  }

  private read(account: Account) {
    const isOld = !isUpToDate(account);
    const player = this.upToDate(account, this.store.read('players', account.id));
    if (isOld) this.renew(account, player);
    return player;
  }

  private upToDate(account: Account, player: Player) {
    const known = account.lessons;
    account.lessons = UP_TO_DATE;
    return upToDate(player, known, this.now());
  }

  private of(account: Account) {
    let player = this.known.get(account)?.deref();
    if (!player) {
      player = this.read(account);
      this.known.set(account, new WeakRef(player));
    }
    const [latest] = this.lately;
    if (latest.size >= LATELY) this.lately = [new Set([player]), latest];
    else latest.add(player);
    return player;
  }
}
