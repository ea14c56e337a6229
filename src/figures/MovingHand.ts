import type { GameNode } from '../engine/node';
import { tapHere } from './tapHere';

/** The one hand of a screen, which moves from button to button. */
export class MovingHand {
  private hand?: GameNode;
  private putBack?: () => void;

  /** To no button: nothing is called any more. Cells of a list change their items: call again when it was scrolled. */
  callTo(button?: GameNode) {
    if (button && this.calls(button)) return;
    this.hand?.destroy();
    this.putBack?.();
    this.hand = button && tapHere(button);
    this.putBack = button && bringToFront(button);
  }

  calls(button: GameNode) {
    return !!this.hand && !this.hand.destroyed && this.hand.parent === button;
  }
}

/** What stands beside the button would cover its hand. Gives how to put the button back to its place. */
function bringToFront(button: GameNode) {
  const { parent } = button;
  const place = parent?.indexOf(button);
  button.toTop();
  return () => {
    if (!button.destroyed && button.parent === parent) parent?.addChild(button, place);
  };
}
