import type { GameNode } from '../engine/node';
import { clock } from '../engine/time/clock';
import { tapFromBelow } from '../figures/tapHere';

const LOOKED_AROUND = 20_000;

/** After a while somebody has looked around, and a hand shows the way back to the lessons. */
export const leadBack = (screen: GameNode, closeBtn: GameNode) =>
  clock.after(LOOKED_AROUND, tapFromBelow, screen, closeBtn);
