import { assign } from '../../../engine/assign';
import { Image } from '../../../engine/image';
import type { GameNode } from '../../../engine/node';
import type { Place } from '../../../engine/place';
import { tween } from '../../../engine/time/tween';

const DUCKED = { scaleX: 1.04, scaleY: 0.93 };

function duck(this: GameNode) {
  tween(this, DUCKED, 70, { ease: 'quadOut' });
}

function rise(this: GameNode) {
  tween(this, { scaleX: 1, scaleY: 1 }, 420, { ease: 'elasticOut' });
}

/** The node ducks under the finger and springs back, so that the touch is felt before anything opens. */
export function answersTouch(node: GameNode) {
  node.on('down', duck, node);
  node.on('up', rise, node);
  node.on('out', rise, node);
}

/** A ring where the ground or the sea was tapped. */
export function markTouch(ground: GameNode, { x, y }: Place) {
  const ring = ground.addChild(new Image());
  const flat = { scaleX: 0.2, scaleY: 0.12 };
  assign(ring, { skin: 'img/mainview/ring.png', x, y, anchorX: 0.5, anchorY: 0.5, ...flat });
  const done = () => ring.destroy();
  tween(ring, { scaleX: 1, scaleY: 0.6, alpha: 0 }, 500, { ease: 'quadOut', done });
}
