import type { Granted, PushPath } from '../../src/net/protocol';
import type { Account, Accounts } from '../Accounts';
import { MINUTE_MS } from '../rules/day';
import type { Line } from './Line';
import type { Session } from './Session';

/**
 * In minutes. Who stays away for longer begins anew: by then, all that was still being done for them has ended. Who has hardly
 * studied is waited for no longer than that took, as a script leaves thousands behind.
 */
const LONGEST_AWAY = 10;

interface Playing {
  session: Session;
  line: Line;
  /** When it was first found closed. */
  leftAt?: number;
}

/** In minutes. Who begins counts for one. */
const playedBy = ({ account }: Session) => 1 + account.standing.minutes;

/** Who plays, and who has just lost the connection: a player who comes back goes on where it ended. */
export class OnlinePlayers {
  private readonly players = new Map<Account, Playing>();
  /** By all together who play in a house. */
  private readonly played = new Map<string, number>();

  constructor(private readonly accounts: Accounts) {}

  /** Who has just lost the connection may come back. */
  get isAnybodyThere() {
    return this.players.size > 0;
  }

  gameOf = (account: Account) => this.players.get(account);

  /** The player that holds this token, also for some minutes after the connection was lost. */
  sessionOf = (memberToken: string) => {
    const account = this.accounts.byMemberToken(memberToken);
    return account && this.gameOf(account)?.session;
  };

  /** In minutes. It is asked for each request, so it isn't reckoned then. */
  playedIn = (house: string) => this.played.get(house) ?? 0;

  /** Who plays in the browser with this name, or has before. Anybody can open accounts: who hasn't studied yet counts only at play. */
  playerIn = (device: string) =>
    this.accounts.lastIn(device).find((account) => account.standing.minutes > 0 || this.players.has(account));

  has = (account: Account) => !!this.gameOf(account)?.line.isOpen;

  /** Whether no newer one has taken over. */
  isLast = (session: Session) => (this.gameOf(session.account)?.session ?? session) === session;

  /** Whether the player is still on the line on which they have asked. */
  isOn = (session: Session) => this.has(session.account) && this.isLast(session);

  /** News only for the moment: a player who isn't there never hears of it. */
  tell<P extends PushPath>(account: Account, path: P, payload: Granted<P>) {
    if (this.has(account)) this.gameOf(account)?.line.say(path, { Code: 200, ...payload });
  }

  enter(session: Session, line: Line) {
    this.players.set(session.account, { session, line });
    // Until all are counted again. To do so for each would take long when a thousand come back at once.
    this.played.set(line.house, Math.max(this.playedIn(line.house), playedBy(session)));
  }

  leave(session: Session) {
    const { account, player, heardAt } = session;
    player.seenAt = heardAt;
    this.accounts.keep(account);
  }

  leaveAll() {
    for (const { session } of this.players.values()) this.leave(session);
  }

  /** Forgets who was away for long, and counts the others anew. */
  forgetAbsent() {
    this.played.clear();
    const now = performance.now();
    for (const [account, playing] of this.players) {
      const { session, line } = playing;
      if (!line.isOpen) playing.leftAt ??= now;
      const away = (now - (playing.leftAt ?? now)) / MINUTE_MS;
      if (away > Math.min(playedBy(session), LONGEST_AWAY)) this.players.delete(account);
      else this.played.set(line.house, this.playedIn(line.house) + playedBy(session));
    }
  }
}
