/*
 * Lays out a help dialog: a panel with a text above all, a column for pictures, and a position bar
 * to the right of the panel, which ends at 56 + 680 = 736.
 */
import { node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { box, dialogPanel } from '../kit/panels';
import { positionBar } from '../kit/positionBar';
import { styledText } from '../kit/text';

/**
 * `desTxt` is laid out at double size and halved: 1300 wide becomes 650, which from x 14 ends at
 * 664, inside the panel's 680, and font size 48 looks like 24. A change to one of these numbers
 * needs the scale in mind.
 */
export class FunctionShowDialogUI extends layout(
  'ui.common.FunctionShowDialogUI',
  dialogPanel(
    { title: 'How To Play', titleVar: 'titleTxt', width: 860, height: 560, foot: 26 },
    node(
      'Panel',
      { var: 'mainPanel', x: 56, y: 80, width: 680, height: 434 },
      box(
        { var: 'textBox' },
        styledText({
          var: 'desTxt',
          ...{ x: 14, y: 8, width: 1300, fontSize: 48, leading: 28 },
          ...{ scaleX: 0.5, scaleY: 0.5 },
        }),
      ),
      node('VBox', { var: 'imgBox', scaleX: 0.75, scaleY: 0.75, space: 20 }),
    ),
    positionBar({ x: 780, y: 120 }),
    box({ var: 'petBox', x: 8, y: 566 }),
  ),
) {}
