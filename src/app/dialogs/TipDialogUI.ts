import { layout } from '../../engine/layout/layout';
import { box, MIDDLE, picture, SCREEN } from '../../kit/panels';
import { label } from '../../kit/text';

export class TipDialogUI extends layout({
  ...box(
    { ...SCREEN, mouseThrough: true, mouseEnabled: false },
    box(
      // Between top bars and what is being read, on nearly every screen.
      { var: 'msgBox', x: 650, y: 99 },
      picture('img/common/tip_bg.png', { var: 'strip', ...MIDDLE, sizeGrid: '24,26,26,26' }),
      label({ var: 'msgTxt', ...MIDDLE, y: -2, size: 26, align: 'center', wordWrap: true }),
    ),
  ),
  type: 'Dialog',
}) {}
