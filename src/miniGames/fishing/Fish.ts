/*
 * Draws a fish with its word and moves it across the sea by tweens. Its life goes from swim to
 * goAway, by itself at the far side, or through bite, after which it wriggles until someone calls
 * goAway. A fish that is gone keeps its place in the tree and can swim again.
 */
import { node } from '../../engine/layout/description';
import { viewLayout } from '../../engine/layout/layout';
import { randomInt } from '../../engine/random';
import { stopTweens, tween } from '../../engine/time/tween';
import { box, MIDDLE, picture } from '../../kit/panels';
import { FONT } from '../../kit/style';
import { label } from '../../kit/text';

const KINDS = 8;

class FishUI extends viewLayout(
  box(
    {},
    picture('', { var: 'fishImg', ...MIDDLE }),
    box(
      { var: 'wordImg', y: -74 },
      node('Rect', { x: -72, y: -28, width: 144, height: 56, radius: 26, fillColor: '#ffffff', alpha: 0.92 }),
      label({ var: 'wordTxt', size: 34, font: FONT.word, bold: true, ...MIDDLE }),
    ),
  ),
) {}

/** A fish swims by with its word, up and down a little. It can be given another word once it is gone. */
export class Fish extends FishUI {
  word = '';
  /**
   * True from the start, so a new fish counts as free until its first swim.
   */
  isGone = true;

  swim(word: string, from: number, to: number, ms: number) {
    this.word = word;
    this.isGone = false;
    this.visible = true;
    this.wordTxt.text = word;
    // bite hides the word and turns the picture, so a fish used again needs both put back.
    this.wordImg.visible = true;
    this.fishImg.skin = `img/smallgmae/fishinggame/fish${randomInt(1, KINDS)}.png`;
    this.fishImg.rotation = 0;
    this.alpha = 1;
    this.x = from;
    this.y = randomInt(450, 640);
    const halfway = { x: (from + to) / 2, y: randomInt(450, 640) };
    const end = { x: to, y: randomInt(450, 640) };
    // ms is the time for half of the way: with 7000 the fish is gone after 14 seconds. Each half
    // heads for a new random depth from 450 to 640.
    tween(this, halfway, ms, {
      ease: 'sineInOut',
      done: () => tween(this, end, ms, { ease: 'sineInOut', done: () => this.goAway() }),
    });
  }

  /** It hangs on the hook and wriggles. */
  bite() {
    // Ends the swim, which would otherwise carry the fish off the hook and call goAway at its end.
    stopTweens(this);
    this.wordImg.visible = false;
    tween(this.fishImg, { rotation: 90 }, 300, { done: () => this.wriggle(14) });
  }

  /**
   * Swings between 104 and 76 degrees without end, since each swing starts the opposite one.
   */
  private wriggle(angle: number) {
    tween(this.fishImg, { rotation: 90 + angle }, 150, { done: () => this.wriggle(-angle) });
  }

  goAway() {
    stopTweens(this);
    // The wriggling runs on the picture, not on the fish, and needs a stop of its own.
    stopTweens(this.fishImg);
    this.isGone = true;
    this.visible = false;
  }
}
