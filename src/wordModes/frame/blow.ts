import { Image } from '../../engine/image';
import type { GameNode } from '../../engine/node';
import { tween } from '../../engine/time/tween';

/** Shows where a figure was hit. Figures stand on their own place. */
export function showBlow(figure: GameNode) {
  const blow = figure.addChild(new Image());
  Object.assign(blow, { skin: 'img/wordGame/blow.png', anchorX: 0.5, anchorY: 0.5, y: -80, scale: 0.3 });
  tween(blow, { scaleX: 1, scaleY: 1 }, 220, { ease: 'backOut' });
  tween(blow, { alpha: 0 }, 200, { delay: 260, done: () => blow.destroy() });
}
