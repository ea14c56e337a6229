import type { GameNode } from '../engine/node';
import { clock } from '../engine/time/clock';
import { type Call, MovingHand } from '../figures/MovingHand';

export const LOOKED_AROUND = 20_000;

/**
 * The hand of a screen calls to what `waits` there. When nothing does, and the player has looked around for a while, it
 * shows the way back to the lessons. What waits may also call by itself, without a hand: `[undefined]`.
 */
export function leadBack(
  screen: GameNode,
  closeBtn: GameNode,
  waits: () => Call | undefined = () => undefined,
  /** How the hand comes to the way back. */
  tap?: Call[1],
) {
  const hand = new MovingHand();
  let mayLeave = false;
  /** Whenever something else may wait. */
  const callOn = () => {
    const call = waits();
    if (call) hand.callTo(...call);
    else if (mayLeave) hand.callBack(closeBtn, tap);
    else hand.callTo(undefined);
  };
  /** The player has done or seen what they came for. */
  const leave = () => {
    mayLeave = true;
    callOn();
  };
  /** The screen shows something new. */
  const lookAround = () => {
    mayLeave = false;
    clock.after(LOOKED_AROUND, leave, screen);
  };
  lookAround();
  return { callOn, leave, lookAround };
}
