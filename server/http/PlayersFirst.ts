import type { IncomingMessage } from 'node:http';
import { FairTurns } from '../FairTurns';
import { connectionOf } from './connections';
import { givenName } from './devices';

/**
 * In ms. Who brings no name of ours waits as if they had taken so much more: most browsers have one from the first page on,
 * the others once they have checked in.
 */
const NAMELESS = 30;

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
    const line = connectionOf(request)?.isPlayed ? this.players : this.others;
    const { device } = givenName(request) ?? {};
    // A device has no more turns by many connections than by one.
    return device ? line.next(device, request.socket) : line.next(request.socket, request.socket, NAMELESS);
  }
}
