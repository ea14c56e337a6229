import { assign } from '../../../engine/assign';
import { node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { tween } from '../../../engine/time/tween';
import { tapHere } from '../../../figures/tapHere';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { title } from '../../../kit/text';
import { FOLDER } from './UfoGameUI';

const HIGH = 71;
const GROUND = 462;

class CrateUI extends viewLayout(
  box(
    { width: 135, height: HIGH, pivotX: 67.5, mouseEnabled: true },
    node('Rect', {
      var: 'glowImg',
      x: -9,
      y: -9,
      width: 153,
      height: HIGH + 18,
      radius: 18,
      fillColor: '#fff6a0',
      visible: false,
    }),
    picture(`${FOLDER}/targetBox.png`),
    title({ var: 'wordTxt', x: 67.5, y: HIGH / 2, size: 46, font: FONT.word, edge: '#5a2f08', ...MIDDLE }),
  ),
) {}

/**
 * Nobody sees the content of a crate before it stands in the tower; a saucer that flies over the crate makes it heard.
 */
export class Crate extends CrateUI {
  part = '';
  isPlaced = false;
  /** The crate on which this one stands. */
  down?: Crate;
  private readonly hand = tapHere(this);

  /** Puts the crate on the ground, or hides it when there is nothing for it. */
  reset(part: string | undefined, x: number) {
    this.part = part ?? '';
    this.isPlaced = false;
    this.down = undefined;
    this.wordTxt.text = '';
    this.aim(false);
    assign(this as Crate, { visible: !!part, x, y: GROUND, rotation: 0 });
  }

  aim(isAimed: boolean) {
    this.glowImg.visible = this.hand.visible = isAimed;
  }

  /** The crate leaps up, and shows its content. */
  reveal() {
    const { y } = this;
    this.wordTxt.text = this.part;
    const fall = () => tween(this as Crate, { y }, 250, { ease: 'bounceOut' });
    tween(this as Crate, { y: y - 60 }, 200, { ease: 'quadOut', done: fall });
  }

  /** The crate falls onto so many others. */
  fall(count: number, done: () => void) {
    tween(this as Crate, { y: GROUND - HIGH * count }, 1000, { ease: 'quintIn', done });
  }

  stack(x: number, y: number) {
    this.isPlaced = true;
    this.down = undefined;
    this.wordTxt.text = this.part;
    assign(this as Crate, { x, y });
  }

  flyAway() {
    tween(this as Crate, { y: -300, rotation: 360 }, 500, { ease: 'quadIn' });
  }
}
