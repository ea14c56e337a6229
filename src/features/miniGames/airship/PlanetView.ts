/*
 * Shows a planet with an answer on it, a halo that marks it and a button that confirms it. A new
 * word hides the halo and button again, so no mark is carried over from the word before. Taps are
 * not handled here: the owner has to call `lighten` and `offer`.
 */
import { viewLayout } from '../../../engine/layout/layout';
import { tween } from '../../../engine/time/tween';
import { pillButton } from '../../../kit/buttons';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { choiceText, showChoice } from '../frame/choiceText';

export const FOLDER = 'img/smallgmae/airship';
const WIDTH = 122;

class PlanetViewUI extends viewLayout(
  box(
    { width: 150, height: 150, pivotX: 75, pivotY: 75, mouseEnabled: true },
    picture(`${FOLDER}/halo.png`, { var: 'halo', x: 75, y: 75, ...MIDDLE, visible: false }),
    picture('', { var: 'planetImg' }),
    choiceText({ x: 75, y: 75 }, '#26205a'),
    pillButton({
      var: 'sureBtn',
      text: '选它',
      tone: 'blue',
      x: 238,
      y: 75,
      width: 150,
      height: 76,
      playSound: false,
    }),
  ),
) {}

/** One of three planets. Only a planet that was tapped can be confirmed. */
export class PlanetView extends PlanetViewUI {
  word = '';

  /**
   * `idx` counts from 0 but the pictures from 1: index 0 shows planet1.png.
   */
  constructor(readonly idx: number) {
    super();
    this.planetImg.skin = `${FOLDER}/planet${idx + 1}.png`;
  }

  setWord(word: string, isHeard: boolean) {
    this.word = word;
    showChoice(this, word, isHeard, WIDTH);
    this.inLighten();
  }

  lighten() {
    this.halo.visible = true;
  }

  /** Lets the player confirm this planet. */
  offer() {
    // Without this, a second call would shrink the button to nothing and let it pop up again.
    if (this.sureBtn.visible) return;
    this.sureBtn.visible = true;
    this.sureBtn.scale = 0;
    tween(this.sureBtn, { scaleX: 1, scaleY: 1 }, 300, { ease: 'backOut' });
  }

  inLighten() {
    this.halo.visible = this.sureBtn.visible = false;
  }

  /**
   * Jumps to 0.85 and springs back to full size.
   */
  wobble() {
    this.scale = 0.85;
    tween(this, { scaleX: 1, scaleY: 1 }, 400, { ease: 'elasticOut' });
  }
}
