import type { GameNode } from '../engine/node';
import { tapFromBelow, tapHere } from './tapHere';

/** A button, and how the hand comes to it. */
export type Call = Parameters<MovingHand['callTo']>;

/** The one hand of a screen, which moves from button to button. */
export class MovingHand {
  private hand?: GameNode;
  private putBack?: () => void;

  /** To no button: nothing is called any more. Cells of a list change their items: call again when it was scrolled. */
  callTo(button: GameNode | undefined, tap = tapHere) {
    if (button && this.calls(button)) return;
    this.hand?.destroy();
    this.putBack?.();
    this.hand = button && tap(button);
    this.putBack = button && bringToFront(button);
  }

  calls(button: GameNode) {
    return !!this.hand && !this.hand.destroyed && this.hand.parent === button;
  }

  /** Nothing is left to do here. */
  callBack(closeBtn: GameNode, tap = tapFromBelow) {
    this.callTo(closeBtn, tap);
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
