import { Image } from '../../engine/image';
import { tween } from '../../engine/time/tween';

/** A picture that flashes when it is tapped. */
export class ClickRunTime extends Image {
  constructor() {
    super();
    this.on('click', this.scaleClick, this);
  }

  scaleClick() {
    this.alpha = 0.5;
    tween(this, { alpha: 1 }, 500);
  }
}
