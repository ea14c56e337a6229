import { viewLayout } from '../../../engine/layout/layout';
import { tween } from '../../../engine/time/tween';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { choiceText, showChoice } from '../frame/choiceText';
import { hop } from '../frame/hop';

class WaterViewUI extends viewLayout(
  box(
    { mouseEnabled: true },
    picture('img/smallgmae/parachute/drop.png', { var: 'dropImg', ...MIDDLE }),
    choiceText({ y: 4 }, '#175bb0'),
  ),
) {}

/** A bubble that rises. */
export class WaterView extends WaterViewUI {
  constructor(
    readonly word: string,
    isHeard: boolean,
  ) {
    super();
    showChoice(this, word, isHeard);
  }

  wobble() {
    this.scale = 0.85;
    tween(this, { scaleX: 1, scaleY: 1 }, 400, { ease: 'elasticOut' });
  }

  /** Shows that this bubble would have been the right one. */
  wave() {
    showChoice(this, this.word, false);
    hop(this);
  }

  /** The bubble lifts the player. */
  rise(y: number, done: () => void) {
    tween(this, { y }, 260, { ease: 'quadIn', done });
  }

  burst() {
    tween(this, { scaleX: 1.6, scaleY: 1.6, alpha: 0 }, 260, { ease: 'quadOut', done: () => this.destroy() });
  }

  /** The bubble rises out of sight, past the player. */
  riseOn() {
    tween(this, { y: -320 }, 900, { ease: 'quadIn', done: () => this.destroy() });
  }
}
