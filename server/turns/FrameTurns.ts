import type { Connection } from '../http/Connection';
import type { Line } from '../socket/Line';
import { FairTurns, FOR_PLAYERS } from './FairTurns';
import { Turns } from './Turns';

/** In bytes: only recordings have more. They take long to read. */
const LONG = 16 << 10;
/** In ms: who comes in needs their whole player. When hundreds come at one moment, who plays doesn't wait for that. */
const ENTRY = 5;

/** Turns for what comes on game lines: who plays waits for no strangers, and nobody for long frames of others. */
export class FrameTurns {
  private readonly players = new FairTurns(FOR_PLAYERS);
  private readonly strangers = new Turns();
  private readonly long = new Turns();

  /** For a frame of so many bytes. It never comes once the line is let go. */
  next(connection: Connection, { visitor, session }: Pick<Line, 'visitor' | 'session'>, length: number) {
    if (session && length > LONG) return this.long.next(0, visitor);
    if (!connection.isNearPlayers) return this.strangers.next(0, visitor);
    return this.players.next(connection, visitor, connection.house, session ? 0 : ENTRY);
  }
}
