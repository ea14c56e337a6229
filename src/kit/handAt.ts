import { GameNode } from '../engine/node';

export type Side = 'right' | 'left' | 'above' | 'below';

declare module '../engine/node' {
  interface GameNode {
    /** From which side a hand comes that calls children to tap here: needed where the right one isn't free. */
    handFrom?: Side;
    /** Where it lies, when not in the usual place of that side. */
    handAt?: { x?: number; y?: number; rotation?: number; scale?: number };
  }
}
// Layouts set only what a node has.
Object.assign(GameNode.prototype, { handFrom: undefined, handAt: undefined });
