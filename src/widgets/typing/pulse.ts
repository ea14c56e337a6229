import type { GameNode } from '../../engine/node';
import { tween } from '../../engine/time/tween';

/** A key that calls for a finger shrinks and grows, until the returned function is called. */
export function pulse(key: GameNode) {
  let stop = () => {};
  const shrink = () => {
    key.scale = 1;
    stop = tween(key, { scaleX: 0.9, scaleY: 0.9 }, 200, { delay: 250, done: shrink });
  };
  shrink();
  return () => {
    stop();
    key.scale = 1;
  };
}
