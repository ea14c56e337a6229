import { COMBO_PICTURES } from '../../../core/tables/preloadSets';
import { assign } from '../../../engine/assign';
import { Image } from '../../../engine/image';
import { tween } from '../../../engine/time/tween';

const PICTURES = 25;
const SMALL = 0.25;
const LARGE = 0.35;

const pictureOf = (count: number) => (count > PICTURES ? '' : `${COMBO_PICTURES}${count}.png`);

/** Counts right answers in a row. */
export class Combo {
  private count = 0;
  private readonly next: Image;

  constructor(private readonly image: Image) {
    this.next = image.addChild(new Image());
    this.next.visible = false;
    this.end();
  }

  hit() {
    const { image } = this;
    if (++this.count > PICTURES) return;
    assign(image, { skin: pictureOf(this.count), visible: true, scale: SMALL });
    this.next.skin = pictureOf(this.count + 1);
    const back = () => tween(image, { scaleX: SMALL, scaleY: SMALL }, 150);
    tween(image, { scaleX: LARGE, scaleY: LARGE }, 500, { ease: 'backOut', done: back });
  }

  end() {
    this.count = 0;
    this.image.visible = false;
    this.next.skin = pictureOf(1);
  }
}
