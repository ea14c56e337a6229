import { wallClock } from '../../engine/time/clock';

const CHECK_EVERY = 1_000;
const SILENCE = 10_000;

/**
 * Asks for a sign of life when nothing has come for ten seconds. Ten more, and the connection is lost. Sending proves
 * nothing: a dead line takes what is sent as well.
 */
export class Heartbeat {
  private silentSince = wallClock.now();
  private unanswered = 0;

  constructor(
    private readonly beat: () => void,
    private readonly giveUp: () => void,
  ) {
    wallClock.every(CHECK_EVERY, this.check, this);
  }

  /** Something came in. */
  heard() {
    this.silentSince = wallClock.now();
  }

  answered() {
    this.unanswered = 0;
  }

  stop() {
    wallClock.cancelAll(this);
  }

  private check() {
    if (wallClock.now() - this.silentSince < SILENCE) return;
    this.silentSince = wallClock.now();
    if (++this.unanswered === 2) this.giveUp();
    else this.beat();
  }
}
