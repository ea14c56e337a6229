import { tween } from '../../engine/time/tween';
import { eggOf, type PetSkeleton } from '../../figures/PetSkeleton';
import { SkeletonBox } from '../../figures/SkeletonBox';

const SIZE = 0.55;
/** Where the opening of the egg is, above its foot. */
const OPENING = -165;
/** When the lid is up and two eyes look out, the pet has to be inside. */
const JUMP = 330;
const FALL = 270;

/** A new pet jumps into its egg, where it grows. It looks out once more before the egg is whole. */
export function slipIntoEgg(pet: PetSkeleton, model: number) {
  const place = pet.parent;
  if (!place) return;
  const egg = place.addChild(new SkeletonBox(eggOf(model, true), 'idle', SIZE, false, close), 0);
  egg.scale = 0;
  tween(egg, { scaleX: 1, scaleY: 1 }, JUMP, { ease: 'backOut' });
  tween(pet, { y: -280, scaleX: 0.7, scaleY: 0.7 }, JUMP, { ease: 'quadOut' });
  tween(pet, { y: OPENING, scaleX: 0.1, scaleY: 0.1 }, FALL, {
    delay: JUMP,
    ease: 'quadIn',
    done: () => pet.destroy(),
  });

  function close() {
    egg.destroy();
    place?.addChild(new SkeletonBox(eggOf(model, false), 'idle', SIZE));
  }
}
