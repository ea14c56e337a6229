import { GameNode } from '../engine/node';

/** Where a hand lies that calls children to tap here, and from which side it comes. */
export interface HandAt {
  from?: 'right' | 'left' | 'above' | 'below';
  x?: number;
  y?: number;
  rotation?: number;
  scale?: number;
}

declare module '../engine/node' {
  interface GameNode {
    /** Needed only where a hand from the right would cover something, or be cut off. */
    handAt?: HandAt;
  }
}
// Layouts set only what a node has.
GameNode.prototype.handAt = undefined;
