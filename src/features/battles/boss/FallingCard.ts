import type { GameNode } from '../../../engine/node';
import { stopTweens, tween } from '../../../engine/time/tween';

const FALL = 500;

/** The card of a word falls from above, and hangs there until the next one. */
export class FallingCard {
  private place = 0;
  private isDown = false;

  constructor(private readonly card: GameNode) {
    this.hide();
  }

  private hide() {
    const { card } = this;
    card.y = (card.parent?.fromStage(0, 0).y ?? 0) - card.height - 30;
  }

  /** Its height over the row of cells. */
  hangAt(place: number) {
    const { card, isDown } = this;
    this.place = place;
    stopTweens(card);
    if (isDown) card.y = place;
    else this.hide();
  }

  drop() {
    this.hide();
    this.isDown = true;
    tween(this.card, { y: this.place }, FALL, { ease: 'backOut' });
  }
}
