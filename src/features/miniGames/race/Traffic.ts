import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { stopTweens } from '../../../engine/time/tween';

/** Things appear beyond the right edge of wide phones: they take the same time on every screen. */
const FAR = 1480;

/** Things that come down the road towards the car, each with what may happen to it on its way. */
export class Traffic {
  private readonly coming = new Map<GameNode, () => void>();

  send(thing: GameNode, y: number, pass: () => void) {
    assign(thing, { x: FAR, y, scale: 1, rotation: 0, visible: true });
    this.coming.set(thing, pass);
  }

  has(thing: GameNode) {
    return this.coming.has(thing);
  }

  move(speed: number) {
    for (const [thing, pass] of this.coming) {
      thing.x -= speed;
      pass();
    }
  }

  halt(thing: GameNode) {
    this.coming.delete(thing);
  }

  takeAway(thing: GameNode) {
    this.halt(thing);
    stopTweens(thing);
    thing.visible = false;
  }
}
