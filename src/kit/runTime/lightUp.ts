import type { GameNode } from '../../engine/node';
import { tween } from '../../engine/time/tween';

/** Shows what is being said: it blinks and hops. */
export function lightUp(node: GameNode) {
  node.alpha = 0.5;
  tween(node, { alpha: 1 }, 500);
  // An anchor keeps its own pivot.
  if (!node.anchorX) hop(node);
}

export function hop(node: GameNode, height = 12) {
  const land = () => void tween(node, { pivotY: 0 }, 360, { ease: 'bounceOut' });
  tween(node, { pivotY: height }, 110, { ease: 'quadOut', done: land });
}
