import type { GameNode } from '../engine/node';
import { tapHere } from './tapHere';

/** The one hand of a screen, which moves from button to button: to whichever comes next. */
export class MovingHand {
  private hand?: GameNode;
  private putBack?: () => void;

  constructor(private readonly next: () => GameNode | undefined = () => undefined) {}

  /** Whenever something else may come next. Cells of a list change their items: also when it was scrolled. */
  readonly callOn = () => this.callTo(this.next());

  /** For a hint, which knows its button when it comes. To no button: nothing is called any more. */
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
