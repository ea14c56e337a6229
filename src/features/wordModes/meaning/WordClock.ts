import { screens } from '../../../engine/stack';
import { clock } from '../../../engine/time/clock';
import type { WordModeBaseView } from '../frame/WordModeBaseView';

const LAST_SECONDS = 5;

/** The time for one word; the frame shows it, and warns when little is left. It rests while something lies over it. */
export class WordClock {
  private left = this.seconds;

  constructor(
    private readonly frame: WordModeBaseView,
    private readonly seconds: number,
    private readonly timedOut: () => void,
  ) {
    frame.setClockTime(seconds);
  }

  start() {
    this.left = this.seconds;
    this.frame.setClockTime(this.left);
    clock.every(1000, this.tick, this.frame);
  }

  stop() {
    clock.cancel(this.tick, this.frame);
    this.frame.hideWaring();
  }

  private readonly tick = () => {
    if (screens.cover(this.frame)) return;
    this.frame.setClockTime(--this.left);
    if (this.left === LAST_SECONDS) this.frame.showWaring();
    if (this.left > 0) return;
    this.stop();
    this.timedOut();
  };
}
