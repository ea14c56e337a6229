import type { Panel } from '../engine/list/panel';
import type { GameNode } from '../engine/node';
import { clock } from '../engine/time/clock';
import { BAR_LENGTH } from '../ui/kit/positionBar';

interface Reading extends GameNode {
  mainPanel: Panel;
  posBar: GameNode;
  posFlag: GameNode;
}

/** The position bar of a dialog follows its panel until the dialog is gone. What fits shows the full bar. */
export function followPanel(dialog: Reading) {
  const { mainPanel } = dialog;
  mainPanel.scroller.barVisible = false;
  mainPanel.refresh();
  drawPosition(dialog);
  clock.everyFrames(2, drawPosition, dialog, dialog);
}

function drawPosition({ mainPanel, posBar, posFlag }: Reading) {
  const { scrollY, maxScrollY } = mainPanel;
  const length = Math.min(((scrollY + 1) / maxScrollY) * BAR_LENGTH, BAR_LENGTH);
  posBar.height = length;
  posFlag.y = posBar.y + length;
}
