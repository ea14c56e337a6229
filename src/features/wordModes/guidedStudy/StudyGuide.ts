import type { GameNode } from '../../../engine/node';
import { clock } from '../../../engine/time/clock';
import { MovingHand } from '../../../figures/MovingHand';

/** A player who does nothing for so long is shown how to go on. */
const PATIENCE = 4000;

/** Shows what to tap, one thing at a time. */
export class StudyGuide {
  /** A newcomer has to tap this node: until that is done, little else answers. */
  held?: GameNode;
  private readonly hand = new MovingHand();

  pointAt(node?: GameNode) {
    this.release();
    this.held = node;
    this.hand.callTo(node);
  }

  /** Points at a node while all others answer as well. */
  suggest(node?: GameNode) {
    this.release();
    clock.after(PATIENCE, () => this.hand.callTo(node), this);
  }

  /** The node was tapped, and something comes of it. */
  hide() {
    clock.cancelAll(this);
    this.hand.callTo(undefined);
  }

  release() {
    this.hide();
    this.held = undefined;
  }
}
