import { assign } from '../../engine/assign';
import { Image } from '../../engine/image';
import type { GameNode } from '../../engine/node';
import { tween } from '../../engine/time/tween';
import { burst } from './burst';

const picture = (skin: string) => assign(new Image(), { skin, anchorX: 0.5, anchorY: 0.5 });

/** Figures stand on their own place; this is their middle. */
const MIDDLE = -80;

/** Shows where a figure was hit. The ground feels it too. */
export function showBlow(figure: GameNode, ground: GameNode) {
  const blow = figure.addChild(picture('img/wordGame/blow.png'));
  assign(blow, { y: MIDDLE, scale: 0.3 });
  burst(figure, blow);
  ground.scale = 1.03;
  tween(ground, { scaleX: 1, scaleY: 1 }, 300, { ease: 'backOut' });
  tween(blow, { scaleX: 1, scaleY: 1 }, 220, { ease: 'backOut' });
  tween(blow, { alpha: 0 }, 200, { delay: 260, done: () => blow.destroy() });
}

/** The power of the blue stones flies from the pet, at the height of its leap, to the monster. */
export function throwPower(stage: GameNode, pet: GameNode, monster: GameNode, rate: number) {
  const ball = stage.addChild(picture('img/wordGame/blupower.png'));
  assign(ball, { ...pet.pointIn(stage, 110, MIDDLE), visible: false, scale: 1 });
  const fly = () => {
    ball.visible = true;
    const end = { ...monster.pointIn(stage, 0, MIDDLE), scaleX: 2.2, scaleY: 2.2 };
    tween(ball, end, 500 / rate, { ease: 'quadIn', done: () => ball.destroy() });
  };
  tween(ball, {}, 580 / rate, { done: fly });
}
