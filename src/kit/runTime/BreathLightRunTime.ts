import { Image } from '../../engine/image';
import { tween } from '../../engine/time/tween';

/** A picture that breathes as long as it lives, so that it is not overlooked. */
export class BreathLightRunTime extends Image {
  minScale = 1.1;
  maxScale = 1.3;
  /** Milliseconds of each half breath. */
  scaleTime = 500;

  constructor() {
    super();
    this.startBreath();
  }

  startBreath() {
    this.breathe(this.maxScale, () => this.breathe(this.minScale, () => this.startBreath()));
  }

  private breathe(scale: number, done: () => void) {
    tween(this, { scaleX: scale, scaleY: scale }, this.scaleTime, { done });
  }
}
