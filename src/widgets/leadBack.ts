import type { GameNode } from '../engine/node';
import { clock } from '../engine/time/clock';
import { MovingHand } from '../figures/MovingHand';

export const LOOKED_AROUND = 20_000;

/** What waits on a screen: something to tap, or something that calls to the player without a hand. */
export type Next = GameNode | 'callsItself' | undefined;

/**
 * The hand of a screen calls to what comes next there. When nothing does, and the player has looked around for a while,
 * it shows the way back to the lessons.
 */
export function leadBack(screen: GameNode, closeBtn: GameNode, next: () => Next = () => undefined) {
  let mayLeave = false;
  const { callOn } = new MovingHand(() => {
    const waits = next() ?? (mayLeave ? closeBtn : undefined);
    return waits === 'callsItself' ? undefined : waits;
  });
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
