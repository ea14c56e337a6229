import { assign } from '../../../engine/assign';
import { Image } from '../../../engine/image';
import type { GameNode } from '../../../engine/node';
import { tween } from '../../../engine/time/tween';
import { FOLDER } from './RunningGameViewUI';

/** Dust to both sides of a player who lands here. It stays behind with the ground. */
export function puff(stage: GameNode, x: number, y: number) {
  for (const side of [-1, 0, 1]) {
    const cloud = stage.addChild(new Image());
    assign(cloud, {
      skin: `${FOLDER}/dust.png`,
      anchorX: 0.5,
      anchorY: 0.7,
      x: x + side * 16,
      y,
      scale: 0.4,
    });
    const end = { x: x - 60 + side * 46, y: y - 12 - 8 * Math.abs(side), alpha: 0, scaleX: 1.1, scaleY: 1.1 };
    tween(cloud, end, 360, { ease: 'quadOut', done: () => cloud.destroy() });
  }
}
