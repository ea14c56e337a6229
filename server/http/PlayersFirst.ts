import type { IncomingMessage } from 'node:http';
import { FairTurns, STRANGER } from '../FairTurns';
import { connectionOf } from './Connection';

/**
 * In ms. Browsers without a player wait as if they had taken so much more: a script can open thousands of connections, and
 * collect names for as many browsers.
 */
const LATER = STRANGER + 50;

/** Turns for visitors, of whom thousands may ask at one moment: who plays waits for no strangers. */
export class PlayersFirst {
  private readonly players: FairTurns;
  private readonly others = new FairTurns();

  /** `share` is the part of the time for who plays. */
  constructor(share?: number) {
    this.players = new FairTurns(share);
  }

  /** It never comes once the visitor has gone, and what they have sent isn't held: it may be a whole recording. */
  next(request: IncomingMessage) {
    const { asker, player, isNearPlayers } = connectionOf(request) ?? { asker: request.socket };
    const line = isNearPlayers ? this.players : this.others;
    return line.next(asker, request.socket, player ? 0 : LATER);
  }
}
