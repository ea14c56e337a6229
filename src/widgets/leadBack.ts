import type { GameNode } from '../engine/node';
import { clock } from '../engine/time/clock';
import { MovingHand } from '../figures/MovingHand';

export const LOOKED_AROUND = 20_000;

/** After a while somebody has looked around, and the hand shows the way back to the lessons, unless it calls elsewhere. */
export const leadBack = (screen: GameNode, closeBtn: GameNode, hand = new MovingHand()) =>
  clock.after(LOOKED_AROUND, () => hand.calls() || hand.callBack(closeBtn), screen);
