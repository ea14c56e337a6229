/*
 * Shifts a group of nodes by a shared offset and reports once, when the last node arrives.
 */
import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import type { Ease } from '../../../engine/time/easing';
import { tween } from '../../../engine/time/tween';

export interface Way {
  x?: number;
  y?: number;
  ease?: Ease;
  ms?: number;
}

/** Slides nodes by a way. While one slide runs, the next one isn't made: only its callback runs. */
export class Slide {
  busy = false;

  constructor(private readonly owner: object) {}

  by(nodes: GameNode[], { x = 0, y = 0, ease = 'backOut', ms = 500 }: Way, done?: () => void) {
    if (this.busy) return done?.();
    // Zero ms jumps there at once and never sets busy.
    if (!ms) {
      for (const node of nodes) assign(node, { x: node.x + x, y: node.y + y });
      return done?.();
    }
    this.busy = true;
    const arrived = () => {
      // Cleared first, so the callback can start another slide here.
      this.busy = false;
      done?.();
    };
    // The list needs at least one node: only the last one's tween clears busy.
    for (const [i, node] of nodes.entries())
      tween(node, { x: node.x + x, y: node.y + y }, ms, {
        ease,
        owner: this.owner,
        done: i === nodes.length - 1 ? arrived : undefined,
      });
  }
}
