import { layout } from '../../engine/layout/layout';
import { box, picture, SCREEN } from '../../kit/panels';
import { label } from '../../kit/text';

const CENTER = { anchorX: 0.5, anchorY: 0.5 };

export class TipDialogUI extends layout({
  ...box(
    { ...SCREEN, mouseThrough: true, mouseEnabled: false },
    box(
      // Between top bars and what is being read, on nearly every screen.
      { var: 'msgBox', x: 650, y: 99 },
      picture('img/common/tip_bg.png', { var: 'strip', ...CENTER, sizeGrid: '24,26,26,26' }),
      label({ var: 'msgTxt', ...CENTER, y: -2, size: 26, align: 'center', wordWrap: true }),
    ),
  ),
  type: 'Dialog',
}) {}
