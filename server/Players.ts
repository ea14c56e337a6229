import type { Account } from './Accounts';
import type { Player } from './player/Player';
import { upToDate } from './player/upToDate';
import type { Store } from './store/Store';

/**
 * So many stay in memory at least after somebody has asked for them, and never more than twice as many: who has learned for
 * a year takes 0.4 MB.
 */
const LATELY = 100;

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
    if (player) this.takeIn(account, player);
    Object.defineProperty(account, 'player', this.field);
  }

  /** Who doesn't lie on the disk stays with the account, with all that nobody has asked for yet. */
  hold(account: Account, player: Player) {
    Object.values(player);
    Object.defineProperty(account, 'player', { enumerable: false, configurable: true, value: player });
  }

  private takeIn(account: Account, player: Player) {
    player.unheard = account.unheard ?? player.unheard;
    this.known.set(account, new WeakRef(player));
  }

  private of(account: Account) {
    let player = this.known.get(account)?.deref();
    if (!player) {
      player = upToDate(this.store.read('players', account.id), account.lessons, this.now());
      this.takeIn(account, player);
    }
    const [latest] = this.lately;
    if (latest.size >= LATELY) this.lately = [new Set([player]), latest];
    else latest.add(player);
    return player;
  }
}
