/*
 * Lays out the news dialog: a scrolling panel that holds both a text and a picture box, of which
 * the picture box starts hidden. The label has a fixed width of 620 and wraps, so a longer text
 * grows downwards and can scroll.
 */
import { node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { box, dialogPanel } from '../../kit/panels';
import { positionBar } from '../../kit/positionBar';
import { label } from '../../kit/text';

export class UpdateDialogUI extends layout(
  dialogPanel(
    { title: '近期更新说明', titleVar: 'titleTxt', width: 854, height: 564, foot: 26 },
    node(
      'Panel',
      { var: 'mainPanel', x: 87, y: 84, width: 680, height: 430 },
      box(
        { var: 'textBox' },
        label({ var: 'desTxt', x: 30, width: 620, leading: 14, wordWrap: true, bold: true }),
      ),
      box({ var: 'imgBox', scaleX: 0.75, scaleY: 0.75, visible: false }),
    ),
    positionBar({ x: 788, y: 120 }),
    node('Skeleton', { var: 'pet', x: -78, y: 566, scaleX: 1.2, scaleY: 1.2 }),
  ),
) {}
