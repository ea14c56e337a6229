import type { GameNode } from '../engine/node';
import { screens } from '../engine/stack';
import { stage } from '../engine/stage';
import { PetSkeleton } from './PetSkeleton';

export function petsIn(node?: GameNode | null): PetSkeleton[] {
  if (!node?.visible) return [];
  return node instanceof PetSkeleton ? [node] : node.children.flatMap(petsIn);
}

/** A pet that the player sees on the same screen as this node. */
export function petInSight(node: GameNode) {
  let screen: GameNode | null = node;
  while (screen && !screens.has(screen)) screen = screen.parent;
  return petsIn(screen).find((pet) => {
    const { x } = pet.toStage();
    return x > 0 && x < stage.width;
  });
}
