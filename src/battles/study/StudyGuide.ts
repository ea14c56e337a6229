import type { GameNode } from '../../engine/node';
import { tapHere } from '../../figures/tapHere';

/** Shows a newcomer what to tap, one thing at a time. Until that is done, little else answers. */
export class StudyGuide {
  held?: GameNode;
  private hand?: GameNode;

  pointAt(node?: GameNode) {
    this.release();
    this.held = node;
    this.hand = node && tapHere(node);
  }

  /** It was tapped, and something comes of it. */
  hide() {
    this.hand?.destroy();
    this.hand = undefined;
  }

  release() {
    this.hide();
    this.held = undefined;
  }
}
