import type { EventEmitter } from 'node:events';
import { FairTurns, FOR_PLAYERS, STRANGER } from '../FairTurns';
import type { Connection } from '../http/Connection';
import { MINUTE_MS } from '../rules/day';
import { Turns } from '../Turns';

/** In bytes: only recordings have more. They take long to read. */
const LONG = 16 << 10;
/**
 * In ms: who hasn't studied yet waits as if they had taken so much more, and who is only coming in, a little longer. It holds
 * back accounts that a script has just opened, not those with which it has also played. A thousand that never stop asking
 * wait for some 20 seconds: with less, they would come before a class by then.
 */
const [LATER, LAST] = [STRANGER, STRANGER + 5];
/** So much less for each minute that a player has studied or, once they have, all who play at the same address. */
const MINUTE = 5;

interface Frame {
  /** It never has a turn once this emits 'close'. */
  visitor: EventEmitter;
  /** How long they have studied who play at the same address, in ms. */
  played: number;
  isLoggedIn: boolean;
  /** In bytes. */
  length: number;
}

/** Turns for what comes on game lines: who plays waits for no strangers, and nobody for long frames of others. */
export class FrameTurns {
  private readonly players = new FairTurns(FOR_PLAYERS);
  private readonly strangers = new Turns();
  private readonly long = new Turns();

  next({ asker, player, house, isNearPlayers }: Connection, { visitor, played, isLoggedIn, length }: Frame) {
    if (isLoggedIn && length > LONG) return this.long.next(0, visitor);
    if (!isNearPlayers) return this.strangers.next(0, visitor);
    const minutes = player?.standing.minutes ?? 0;
    const studied = minutes && Math.max(minutes, played / MINUTE_MS);
    const later = isLoggedIn || studied ? Math.max(LATER - MINUTE * studied, 0) : LAST;
    return this.players.next(asker, visitor, later, house);
  }
}
