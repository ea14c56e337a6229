import { assign } from '../../engine/assign';
import type { Label } from '../../engine/text/label';
import { tween } from '../../engine/time/tween';
import type { PetSkeleton } from '../../figures/PetSkeleton';
import { SoundUtil } from '../../sound/SoundUtil';

interface Model {
  petModelId: number;
  petLevel: number;
}

/** Each pet sounds different when it strikes, and stronger from its fourth level on. */
export const soundOfBlow = ({ petModelId, petLevel }: Model) =>
  `sound/new/hit_${petModelId}_${petLevel < 4 ? 1 : 2}.wav`;

/** A pet attacks; `landed` runs when its blow has hit. */
export function strike(pet: PetSkeleton, model: Model, landed: () => void) {
  SoundUtil.playLocalSound(soundOfBlow(model));
  pet.attack(() => {
    SoundUtil.playLocalSound('sound/hit.wav');
    landed();
  });
}

/** A number that was lost or won rises from there and fades. */
export function flyUp(label: Label, text: string, from: number, color = '#ff0000') {
  assign(label, { text, color, y: from, alpha: 1, visible: true });
  const gone = () => {
    label.visible = false;
  };
  tween(label, { y: 0, alpha: 0 }, 1000, { done: gone });
}
