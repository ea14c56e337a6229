import { node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { box, SCREEN } from '../kit/panels';
import { label } from '../kit/text';

export class TipDialogUI extends layout('ui.common.TipDialogUI', {
  ...box(
    { ...SCREEN, mouseThrough: true, mouseEnabled: false },
    box(
      { var: 'msgBox', x: 445, y: 325, width: 409, height: 49 },
      node('Rect', { var: 'stripBg', width: 409, height: 49, fillColor: '#000000', alpha: 0.8 }),
      label({
        var: 'msgTxt',
        ...{ x: 204.5, y: 24.5, anchorX: 0.5, anchorY: 0.5 },
        size: 24,
        color: '#ffffff',
        align: 'center',
      }),
    ),
  ),
  type: 'Dialog',
}) {}
