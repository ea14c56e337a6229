import type { GameNode } from '../../../engine/node';
import { tween } from '../../../engine/time/tween';

const HIGH = 36;
const HALF = 170;

/** The node jumps up and down, so that nobody overlooks it. */
export function hop(node: GameNode, times = 4) {
  const { y } = node;
  const again = () => {
    if (times > 1) hop(node, times - 1);
  };
  const fall = () => tween(node, { y }, HALF, { ease: 'quadIn', done: again });
  tween(node, { y: y - HIGH }, HALF, { ease: 'quadOut', done: fall });
}
