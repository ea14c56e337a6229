import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { GuideStep } from '../../core/guideStep';
import { assign } from '../../engine/assign';
import type { GameNode } from '../../engine/node';
import type { PetSkeleton } from '../../figures/PetSkeleton';
import { GuideDialog } from './GuideDialog';

interface Manner {
  /**
   * A tap on the bubble ends the step; else the code that does what the bubble says closes it with `Tool.closeGuide`.
   */
  selfClose?: boolean;
  /** One of the masks of `TalkBox`. */
  mask?: number;
  /** What the bubble leaves in sight, when that is more than the node. */
  beside?: GameNode;
  /** What the finger taps on, when that is only a part of the node. */
  tapped?: GameNode;
  /** A pet within the node that says it, with room for the bubble over its head. */
  speaker?: PetSkeleton;
}

/** A player who hasn't studied a word yet is led step by step. */
export const isNewcomer = () => GameData.guideStep < GuideStep.MoreOfWord;

/** The next step of the newbie guide, in place of the one before. */
export function showGuide(
  pointed: GameNode | undefined,
  step: number | string,
  { selfClose = false, mask = 1, beside, tapped, speaker }: Manner = {},
) {
  if (!pointed) return undefined;
  Tool.closeGuide();
  const guide = new GuideDialog(pointed, GameData.scaleNum, step, selfClose, mask);
  assign(guide, { beside, tapped, speaker });
  Tool.guideDialog = guide;
  guide.popup();
  return guide;
}
