import { assign } from '../../../engine/assign';
import { node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import type { Place } from '../../../engine/place';
import { randomInt } from '../../../engine/random';
import { stopTweens, tween } from '../../../engine/time/tween';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { label } from '../../../kit/text';

const KINDS = 8;
/** How deep the fish swim. */
const [HIGH, LOW] = [500, 590];
/** The mouth of a fish is at the hook when it hangs there. */
const HANGS = 46;

class FishUI extends viewLayout(
  box(
    {},
    picture('', { var: 'fishImg', ...MIDDLE }),
    box(
      { var: 'wordImg', y: -76 },
      node('Rect', { var: 'wordBg', y: -28, height: 56, radius: 26, fillColor: '#ffffff', alpha: 0.94 }),
      label({ var: 'wordTxt', size: 38, font: FONT.word, bold: true, ...MIDDLE }),
    ),
  ),
) {}

/** A fish swims by with its word, up and down a little. It can be given another word once it is gone. */
export class Fish extends FishUI {
  word = '';
  isGone = true;

  /** `speed` in design units a second. */
  swim(word: string, from: number, to: number, speed: number) {
    this.word = word;
    this.isGone = false;
    this.visible = true;
    this.wordTxt.text = word;
    const width = this.wordTxt.width * this.wordTxt.scaleX + 60;
    assign(this.wordBg, { width, x: -width / 2 });
    this.wordImg.visible = true;
    this.fishImg.skin = `img/smallgmae/fishinggame/fish${randomInt(1, KINDS)}.png`;
    this.fishImg.rotation = 0;
    this.scale = 1;
    this.x = from;
    this.y = randomInt(HIGH, LOW);
    tween(this, { x: to }, (1000 * (from - to)) / speed, { ease: 'linear', done: () => this.goAway() });
    this.drift();
  }

  private drift() {
    tween(this, { y: randomInt(HIGH, LOW) }, 4000, { ease: 'sineInOut', done: () => this.drift() });
  }

  /** The fish doesn't like this bait. */
  refuse() {
    const shake = (angle: number, times: number) =>
      tween(this.wordImg, { rotation: times ? angle : 0 }, 110, {
        done: () => times && shake(-angle, times - 1),
      });
    shake(12, 5);
  }

  /** The fish darts to the hook, hangs there and wriggles. */
  bite() {
    stopTweens(this);
    this.wordImg.visible = false;
    tween(this.fishImg, { rotation: 90 }, 300, { done: () => this.wriggle(14) });
  }

  private wriggle(angle: number) {
    tween(this.fishImg, { rotation: 90 + angle }, 150, { done: () => this.wriggle(-angle) });
  }

  hangAt({ x, y }: Place) {
    this.x += (x - this.x) * 0.2;
    this.y += (y + HANGS - this.y) * 0.2;
  }

  /** The fish leaps out of the water, to the others that were caught. */
  leapTo({ x, y }: Place, done: () => void) {
    stopTweens(this.fishImg);
    tween(this.fishImg, { rotation: 360 }, 700);
    tween(this, { x, scaleX: 0.4, scaleY: 0.4 }, 700);
    tween(this, { y }, 700, {
      ease: 'quadOut',
      done: () => {
        this.goAway();
        done();
      },
    });
  }

  goAway() {
    stopTweens(this);
    stopTweens(this.fishImg);
    this.isGone = true;
    this.visible = false;
  }
}
