/*
 * Lays out a message panel whose lines are added later to a column that centres them. The column
 * has no y here, because that depends on its finished height.
 */
import { node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { box, dialogPanel } from '../../kit/panels';

export class RichAlertDialogUI extends layout(
  dialogPanel(
    { title: '说明', titleVar: 'titleTxt', width: 640, height: 377, closes: false },
    node('VBox', { var: 'msgBox', x: 70, width: 500, space: 10, centers: true }),
    // Figures that belong to the message.
    box({ var: 'besideBox' }),
    pillButton({ var: 'okBtn', text: '确定', x: 320, y: 314 }),
  ),
) {}
