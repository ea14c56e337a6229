import { wallClock } from '../../engine/time/clock';

const CHECK_EVERY = 1_000;
const SILENCE = 10_000;

/** Asks for a sign of life after ten silent seconds. Ten more without any message, and the connection is lost. */
export class Heartbeat {
  private lastActivity = wallClock.now();
  private unanswered = 0;

  constructor(
    private readonly beat: () => void,
    private readonly giveUp: () => void,
  ) {
    wallClock.every(CHECK_EVERY, this.check, this);
  }

  /** Something was sent or came in. */
  active() {
    this.lastActivity = wallClock.now();
  }

  answered() {
    this.unanswered = 0;
  }

  stop() {
    wallClock.cancelAll(this);
  }

  private check() {
    if (wallClock.now() - this.lastActivity < SILENCE) return;
    if (++this.unanswered === 2) this.giveUp();
    else this.beat();
  }
}
