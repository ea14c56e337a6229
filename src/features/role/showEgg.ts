import type { GameNode } from '../../engine/node';
import { tween } from '../../engine/time/tween';
import { eggOf } from '../../figures/PetSkeleton';
import { SkeletonBox } from '../../figures/SkeletonBox';

const SIZE = 0.55;

/** A new pet is still in its egg. It looks out once, and then the egg is as whole as the one at home. */
export function showEgg(place: GameNode, model: number, shown: () => void) {
  const egg = place.addChild(new SkeletonBox(eggOf(model, true), 'idle', SIZE, false, close));
  egg.scale = 0;
  tween(egg, { scaleX: 1, scaleY: 1 }, 700, { ease: 'backOut', done: shown });

  function close() {
    egg.destroy();
    place.addChild(new SkeletonBox(eggOf(model, false), 'idle', SIZE));
  }
}
