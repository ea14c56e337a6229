import type { Granted, PushPath } from '../../src/net/protocol';
import type { Account } from '../Accounts';
import type { Player } from '../player/Player';
import { Refusal } from './Refusal';

/** A player at play: what the operations of every area work on. */
export class Session {
  /** Held as long as the session is: nobody else has to look after who plays. */
  readonly player: Player;
  /** When the client was last heard of. */
  heardAt: number;
  /** Time at play that makes no full minute yet. */
  playedMs = 0;

  constructor(
    readonly account: Account,
    private readonly post: (path: string, payload: object, afterwards?: boolean) => void,
    readonly now: () => number,
    /** The address under which all devices of the player reach this server. */
    readonly site: string,
    /** What this game was opened with. */
    readonly memberToken: string,
  ) {
    this.player = account.player;
    this.heardAt = now();
  }

  /** Tells the client something that it did not ask for. */
  push<P extends PushPath>(path: P, payload: Granted<P>) {
    this.post(path, payload);
  }

  /**
   * Tells the client something once the request that is being carried out is answered. Such news always come in their
   * order, also to a player who has lost some of them with the line.
   */
  pushAfterwards<P extends PushPath>(path: P, payload: Granted<P>) {
    this.post(path, payload, true);
  }

  /** Requests may name an account; they change only their own. */
  mustBeOwn(accountId: number) {
    if (accountId !== this.account.id) throw new Refusal('只能修改自己的账号');
  }
}
