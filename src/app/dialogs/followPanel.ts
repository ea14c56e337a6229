import type { Panel } from '../../engine/list/panel';
import type { GameNode } from '../../engine/node';
import { clock } from '../../engine/time/clock';
import { BAR_LENGTH } from '../../kit/positionBar';

interface Reading extends GameNode {
  mainPanel: Panel;
  position: GameNode;
  posBar: GameNode;
  posFlag: GameNode;
}

/** The position bar of a dialog follows its panel until the dialog is gone. Beside a text that fits there is no bar. */
export function followPanel(dialog: Reading) {
  const { mainPanel } = dialog;
  mainPanel.scroller.barVisible = false;
  mainPanel.refresh();
  drawPosition(dialog);
  clock.everyFrames(2, drawPosition, dialog, dialog);
}

function drawPosition({ mainPanel, position, posBar, posFlag }: Reading) {
  const { scrollY, maxScrollY } = mainPanel;
  position.visible = maxScrollY > 0;
  const length = Math.min(((scrollY + 1) / maxScrollY) * BAR_LENGTH, BAR_LENGTH);
  posBar.height = length;
  posFlag.y = posBar.y + length;
}
