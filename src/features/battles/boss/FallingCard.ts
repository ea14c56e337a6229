import type { GameNode } from '../../../engine/node';
import { clock } from '../../../engine/time/clock';
import { stopTweens, tween } from '../../../engine/time/tween';

const FALL = 500;
const STAY = 2000;

/** Shows what a word means for a moment: then it has to be known. */
export class FallingCard {
  private place = 0;
  private isDown = false;

  constructor(private readonly card: GameNode) {
    this.hide();
  }

  private get above() {
    return (this.card.parent?.fromStage(0, 0).y ?? 0) - this.card.height - 30;
  }

  private hide() {
    this.card.y = this.above;
  }

  /** Its height over the row of cells. */
  hangAt(place: number) {
    this.place = place;
    stopTweens(this.card);
    this.card.y = this.isDown ? place : this.above;
  }

  drop() {
    const { card } = this;
    clock.cancelAll(this);
    this.hide();
    this.isDown = true;
    tween(card, { y: this.place }, FALL, { ease: 'backOut' });
    clock.after(FALL + STAY, this.lift, this);
  }

  private lift() {
    const { card, above } = this;
    this.isDown = false;
    if (!card.destroyed) tween(card, { y: above }, FALL, { ease: 'backIn' });
  }
}
