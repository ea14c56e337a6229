/*
 * Shows one word, or a question mark, on a drop and plays its three movements. burst and riseOn
 * are final: each destroys the bubble when its tween ends, so the owner must not use it
 * afterwards.
 */
import { viewLayout } from '../../engine/layout/layout';
import { tween } from '../../engine/time/tween';
import { box, MIDDLE, picture } from '../../kit/panels';
import { FONT } from '../../kit/style';
import { label } from '../../kit/text';

class WaterViewUI extends viewLayout(
  box(
    { mouseEnabled: true },
    picture('img/smallgmae/parachute/drop.png', { ...MIDDLE }),
    label({
      ...{ var: 'wordTxt', y: 14, size: 44, font: FONT.word, bold: true, color: '#ffffff', ...MIDDLE },
      ...{ stroke: 6, strokeColor: '#175bb0' },
    }),
  ),
) {}

/** A bubble that rises. What it stands for is read, or heard at a tap. */
export class WaterView extends WaterViewUI {
  /**
   * The word is kept even when only a question mark is shown, because the game speaks it and
   * judges the answer by it.
   */
  constructor(
    readonly word: string,
    isHeard: boolean,
  ) {
    super();
    this.wordTxt.text = isHeard ? '?' : word;
  }

  wobble() {
    // Pressed small at once, then sprung back to full size.
    this.scale = 0.85;
    tween(this, { scaleX: 1, scaleY: 1 }, 300, { ease: 'elasticOut' });
  }

  burst() {
    tween(this, { scaleX: 1.6, scaleY: 1.6, alpha: 0 }, 260, { ease: 'quadOut', done: () => this.destroy() });
  }

  riseOn() {
    // Ends above the top of the view, speeding up on the way.
    tween(this, { y: -120 }, 700, { ease: 'quadIn', done: () => this.destroy() });
  }
}
