import { GameData } from '../../core/GameData';
import type { GameNode } from '../../engine/node';
import { showGuide } from '../../widgets/guide/showGuide';

/** Steps of the guide over the older maps. They count like those of the same number elsewhere. */
export enum ClassicStep {
  Island = 2,
  Level = 3,
  Monster = 3.5,
  Study = 4,
  Meaning = 6,
  Done = 7,
}

export const isBefore = (step: ClassicStep) => GameData.guideStep < step;

/** They point at other things, so the guide table has words of their own for them. */
export const guideTo = (node: GameNode | undefined, step: ClassicStep, selfClose = false) =>
  showGuide(node, `${step} classic`, { selfClose });
