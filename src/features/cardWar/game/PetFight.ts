/*
 * Puts the pets of both players into the view and plays the blows after a round. `settle` gets the
 * blood that each side lost and runs up to two attacks, one after the other. An attack moves the
 * box of the attacker, not the pet itself, and shows the loss through `tell`, which also calls
 * `hurt` so that the owner can react.
 */
import type { GameNode } from '../../../engine/node';
import type { Label } from '../../../engine/text/label';
import { moved } from '../../../engine/time/awaited';
import { PetSkeleton } from '../../../figures/PetSkeleton';
import { showBlow } from '../../../widgets/playing/blow';
import { flyUp, strike } from '../../../widgets/playing/petBlow';
import type { CardGameManager, Who } from '../CardGameManager';
import type { CardWarGameViewUI } from './CardWarGameViewUI';

const SIZE = 1.15;
/** So near the pets come to each other. */
const REACH = 732;
const RUN = 320;
const RISES_FROM = 325;

/**
 * What one side needs to strike and to be struck.
 */
interface Fighter {
  place: GameNode;
  pet: PetSkeleton;
  model: { petModelId: number; petLevel: number };
  fly: Label;
  /** Where the opponent is. */
  way: 1 | -1;
}

/** The pets of both players. They strike for wrong answers. */
export class PetFight {
  private readonly fighters: Record<Who, Fighter>;

  constructor(
    private readonly view: CardWarGameViewUI,
    { self, other }: CardGameManager,
    private readonly hurt: (who: Who) => void,
  ) {
    const { selfPetBox, otherPetBox, selfFlyHp, otherFlyHp } = view;
    const fighter = (player: typeof self, place: GameNode, fly: Label, way: 1 | -1): Fighter => {
      const { PetModelId, PetLevel } = player.PetInfo;
      const pet = place.addChild(new PetSkeleton(PetModelId, PetLevel, SIZE, 1, way === 1));
      // Mirrors the pet of the right side, so that the two face each other.
      pet.scaleX = way;
      return { place, pet, fly, way, model: { petModelId: PetModelId, petLevel: PetLevel } };
    };
    this.fighters = {
      self: fighter(self, selfPetBox, selfFlyHp, 1),
      other: fighter(other, otherPetBox, otherFlyHp, -1),
    };
  }

  /** A player who answered wrongly is struck: the opponent first. */
  async settle(lost: Record<Who, number>) {
    if (lost.other > 0) await this.attack('self', lost.other);
    // The cheer belongs to this condition alone: the player's pet cheers whenever its own side
    // lost nothing, even if the opponent lost nothing either.
    if (lost.self > 0) await this.attack('other', lost.self);
    else this.fighters.self.pet.cheer();
  }

  /** Blood comes and goes. */
  tell(who: Who, text: string, color?: string) {
    flyUp(this.fighters[who].fly, text, RISES_FROM, color);
    this.hurt(who);
  }

  private async attack(by: Who, lost: number) {
    const one = this.fighters[by];
    const victim: Who = by === 'self' ? 'other' : 'self';
    const { pet } = this.fighters[victim];
    // Raises the attacker's whole side, which would else run behind the other one when it was
    // added earlier.
    one.place.parent?.toTop();
    one.pet.run();
    // From 150 the left pet runs to 150 + 732 = 882, which is 268 short of the opponent at 1150.
    // The right one mirrors this.
    await moved(one.place, { x: one.way * REACH }, RUN, { ease: 'quadIn' });
    await new Promise<void>((landed) => strike(one.pet, one.model, landed));
    showBlow(pet, this.view.bg);
    this.tell(victim, `-${lost}`);
    // The victim's reaction and the way back run together, and the attack ends with the slower
    // one. Only then may the next begin, as both use the same boxes.
    const stands = new Promise<void>((done) => pet.underAttack(done));
    const back = moved(one.place, { x: 0 }, RUN, { ease: 'quadOut' });
    await Promise.all([stands, back]);
  }

  dispose() {
    for (const { pet } of Object.values(this.fighters)) pet.dispose();
  }
}
