import { GameData } from '../../core/GameData';
import { GuideStep } from '../../core/guideStep';
import type { GameNode } from '../../engine/node';
import { showGuide } from '../../widgets/guide/showGuide';

/**
 * Steps of the guide over the older maps. The way there leads over the map of today, where the newbie guide has begun:
 * so this one has progress of its own.
 */
export enum ClassicStep {
  Island = 2,
  Level = 3,
  Monster = 3.5,
  Study = 4,
  Meaning = 6,
}

/** The one that was shown last. */
let shown: ClassicStep = ClassicStep.Meaning;

/** Whoever hasn't studied a word yet is led from the first island on. */
export function beginGuide(island: GameNode) {
  if (GameData.guideStep < GuideStep.MoreOfWord) guideTo(island, ClassicStep.Island);
  else shown = ClassicStep.Meaning;
}

export const isBefore = (step: ClassicStep) => shown < step;

export function guideTo(node: GameNode | undefined, step: ClassicStep, selfClose = false) {
  shown = step;
  return showGuide(node, `${step} classic`, { selfClose });
}
