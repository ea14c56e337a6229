import type { GameNode } from '../../../engine/node';
import { clock } from '../../../engine/time/clock';
import { MovingHand } from '../../../figures/MovingHand';
import type { ComposedWord } from './ComposedWord';

/** A player who taps nothing for so long doesn't know how to go on. */
const STUCK = 8000;

/** A hand shows how to take back pieces from which the word can't come any more. */
export class ResetHint {
  private readonly hand = new MovingHand();

  constructor(private readonly resetBtn: GameNode) {}

  update(word: ComposedWord) {
    this.hand.callTo(undefined);
    clock.cancel(this.show, this.resetBtn);
    const isStuck = !word.isComplete && !word.solve(word.picked).length;
    if (word.picked.length && isStuck) clock.after(STUCK, this.show, this.resetBtn);
  }

  private readonly show = () => this.hand.callTo(this.resetBtn);
}
