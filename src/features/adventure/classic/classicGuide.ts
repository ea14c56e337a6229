import type { GameNode } from '../../../engine/node';
import { isNewcomer, showGuide } from '../../../widgets/guide/showGuide';

/**
 * Steps of the guide over the older maps. The way there leads over the map of today, where the newbie guide has begun:
 * so this guide has progress of its own.
 */
export enum ClassicStep {
  Island,
  Level,
  Monster,
  Study,
  Meaning,
}

/** The step that was shown last. */
let shown = ClassicStep.Meaning;

export function beginGuide(island: GameNode) {
  if (isNewcomer()) guideTo(island, ClassicStep.Island);
  else shown = ClassicStep.Meaning;
}

export const isBefore = (step: ClassicStep) => shown < step;

/** Words of these steps stand in the guide table under names: "classicLevel". */
export function guideTo(node: GameNode | undefined, step: ClassicStep, selfClose = false) {
  shown = step;
  return showGuide(node, `classic${ClassicStep[step]}`, { selfClose });
}
