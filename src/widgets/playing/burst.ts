/*
 * Puts stars on the stage at one point and moves each by two tweens, of which the fading one also
 * destroys it.
 */
import { assign } from '../../engine/assign';
import { Image } from '../../engine/image';
import type { GameNode } from '../../engine/node';
import { tween } from '../../engine/time/tween';

const STARS = 9;
const REACH = 120;

/** Stars fly apart from the middle of a node. */
export function burst(stage: GameNode, from: GameNode, reach = REACH) {
  const { x, y } = from.pointIn(stage, from.width / 2, from.height / 2);
  for (let i = 0; i < STARS; i++) {
    const star = stage.addChild(new Image());
    const angle = (2 * Math.PI * i) / STARS;
    // Odd stars go the full reach and even ones 0.7 of it, so 120 and 84 by default.
    const way = reach * (i % 2 ? 1 : 0.7);
    const look = { skin: 'img/common/star.png', anchorX: 0.5, anchorY: 0.5, mouseEnabled: false };
    assign(star, { ...look, x, y, scale: 0.5 });
    const end = { x: x + way * Math.cos(angle), y: y + way * Math.sin(angle), rotation: 200 };
    tween(star, end, 520, { ease: 'cubicOut' });
    // Fading starts halfway and ends with the flight, 260 + 260 = 520, so the star is gone once it
    // arrives.
    tween(star, { alpha: 0, scaleX: 0.1, scaleY: 0.1 }, 260, { delay: 260, done: () => star.destroy() });
  }
}
