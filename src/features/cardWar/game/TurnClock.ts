import type { Owner } from '../../../engine/owner';
import { wallClock } from '../../../engine/time/clock';

/** The seconds that a turn may take, until it is stopped or its owner released. */
export class TurnClock {
  private left = 0;
  private all = 0;

  constructor(
    private readonly owner: Owner,
    private readonly show: (left: number, of: number) => void,
    private readonly runOut: () => void,
  ) {}

  start(seconds: number) {
    this.stop();
    this.left = this.all = seconds;
    this.show(seconds, seconds);
    wallClock.every(1000, this.tick, this.owner);
  }

  stop() {
    wallClock.cancel(this.tick, this.owner);
  }

  private readonly tick = () => {
    this.left--;
    this.show(this.left, this.all);
    if (this.left > 0) return;
    this.stop();
    this.runOut();
  };
}
