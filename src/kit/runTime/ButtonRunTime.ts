import { Image } from '../../engine/image';
import { tween } from '../../engine/time/tween';
import { SoundUtil } from '../../sound/SoundUtil';

/** A picture that can be pressed: it grows a little under the pointer and clicks. */
export class ButtonRunTime extends Image {
  playSound = true;
  /** Milliseconds of each change of size. */
  scaleTime = 100;
  minScale = 1;
  maxScale = 1.1;

  constructor() {
    super();
    this.on('over', this.scaleBig, this);
    this.on('down', this.scaleBig, this);
    this.on('up', this.scaleSmal, this);
    this.on('out', this.scaleSmal, this);
    this.on('click', this.scaleClick, this);
  }

  scaleBig() {
    tween(this, { scaleX: this.maxScale, scaleY: this.maxScale }, this.scaleTime);
  }

  scaleSmal() {
    tween(this, { scaleX: this.minScale, scaleY: this.minScale }, this.scaleTime);
  }

  scaleClick() {
    if (this.playSound) SoundUtil.playLocalSound('sound/click.wav');
  }
}
