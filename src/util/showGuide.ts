import { GameData } from '../core/GameData';
import type { GameNode } from '../engine/node';
import { GuideDialog } from './GuideDialog';
import { Tool } from './Tool';

/** The next step of the newbie guide; whoever does what it says closes it with `Tool.closeGuide`. */
export function showGuide(pointed: GameNode | undefined, step: number) {
  if (!pointed) return;
  Tool.closeGuide();
  const guide = new GuideDialog(pointed, GameData.scaleNum, step);
  Tool.guideDialog = guide;
  guide.popup();
}
