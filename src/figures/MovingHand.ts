import type { GameNode } from '../engine/node';
import { tapHere } from './tapHere';

/** One hand on a screen, which moves from button to button. What stands beside the button doesn't cover the hand. */
export class MovingHand {
  private hand?: GameNode;

  /** To no button: nothing is called any more. */
  callTo(button: GameNode | undefined, tap = tapHere) {
    if (this.hand && !this.hand.destroyed && this.hand.parent === button) return;
    this.hand?.destroy();
    this.hand = button && tap(button);
    button?.toTop();
  }
}
