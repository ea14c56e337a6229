import type { Remove } from '../../../engine/events';
import type { Owner } from '../../../engine/owner';
import type { Channel } from '../../../engine/sound/channel';
import { sounds } from '../../../engine/sound/sounds';
import { clock } from '../../../engine/time/clock';

/** The pause between two calls, so that each is heard by itself. */
const BREATH = 1100;

/** Says something again and again, until it is told to stop. */
export class Refrain {
  private channel?: Channel;
  private endBreath?: Remove;

  /** `sings` hears of every time. */
  constructor(
    private readonly owner: Owner,
    private readonly sings: () => void,
  ) {}

  start(path: string) {
    this.stop();
    const { owner } = this;
    const done = () => {
      this.endBreath = clock.after(BREATH, () => this.start(path), owner);
    };
    this.channel = sounds.play(path, { owner, done });
    this.sings();
  }

  stop() {
    this.channel?.stop();
    this.endBreath?.();
  }
}
