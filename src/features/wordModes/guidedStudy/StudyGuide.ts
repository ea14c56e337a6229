import type { GameNode } from '../../../engine/node';
import { clock } from '../../../engine/time/clock';
import { tapHere } from '../../../figures/tapHere';

/** A player who does nothing for so long is shown how to go on. */
const PATIENCE = 4000;

/** Shows what to tap, one thing at a time. */
export class StudyGuide {
  /** A newcomer has to tap this node: until that is done, little else answers. */
  held?: GameNode;
  private hand?: GameNode;

  pointAt(node?: GameNode) {
    this.release();
    this.held = node;
    this.show(node);
  }

  /** Points at a node while all others answer as well. */
  suggest(node?: GameNode) {
    this.release();
    clock.after(PATIENCE, () => this.show(node), this);
  }

  private show(node?: GameNode) {
    this.hand = node && tapHere(node);
  }

  /** The node was tapped, and something comes of it. */
  hide() {
    clock.cancelAll(this);
    this.hand?.destroy();
    this.hand = undefined;
  }

  release() {
    this.hide();
    this.held = undefined;
  }
}
