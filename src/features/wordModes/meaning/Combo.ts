import { assign } from '../../../engine/assign';
import type { Image } from '../../../engine/image';
import { tween } from '../../../engine/time/tween';

const PICTURES = 25;
const SMALL = 0.25;
const LARGE = 0.35;

/** Counts right answers in a row. */
export class Combo {
  private count = 0;

  constructor(private readonly image: Image) {
    this.end();
  }

  hit() {
    const { image } = this;
    if (++this.count > PICTURES) return;
    assign(image, { skin: `img/wordGame/hit${this.count}.png`, visible: true, scale: SMALL });
    const back = () => tween(image, { scaleX: SMALL, scaleY: SMALL }, 150);
    tween(image, { scaleX: LARGE, scaleY: LARGE }, 500, { ease: 'backOut', done: back });
  }

  end() {
    this.count = 0;
    this.image.visible = false;
  }
}
