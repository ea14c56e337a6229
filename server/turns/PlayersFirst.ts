import type { IncomingMessage } from 'node:http';
import { connectionOf } from '../http/Connection';
import { FairTurns, FOR_PLAYERS } from './FairTurns';

/** One line for all that those who play ask for here: with more, files and logins would take most of their share of the time. */
const players = new FairTurns(FOR_PLAYERS);

/** Turns for visitors, of whom thousands may ask at one moment: who plays waits for no strangers. */
export class PlayersFirst {
  private readonly others = new FairTurns();

  /** It never comes once the visitor has gone, and what they have sent isn't held: it may be a whole recording. */
  next(request: IncomingMessage) {
    const connection = connectionOf(request);
    const line = connection?.isNearPlayers ? players : this.others;
    return line.next(connection ?? { asker: request.socket }, request.socket);
  }
}
