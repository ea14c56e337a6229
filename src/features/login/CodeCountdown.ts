import type { Owner } from '../../engine/owner';
import { wallClock } from '../../engine/time/clock';

const SECONDS = 60;

/** The time until the next code may be sent to a phone. Ends with the screen that shows it. */
export class CodeCountdown {
  left = 0;

  constructor(
    private readonly owner: Owner,
    private readonly show: (left: number) => void,
  ) {}

  start() {
    this.set(SECONDS);
    wallClock.every(1000, this.tick, this.owner);
  }

  stop() {
    this.set(0);
  }

  private readonly tick = () => this.set(this.left - 1);

  private set(left: number) {
    this.left = left;
    if (!left) wallClock.cancel(this.tick, this.owner);
    this.show(left);
  }
}

export const secondsText = (left: number) => `(${left}秒)`;
