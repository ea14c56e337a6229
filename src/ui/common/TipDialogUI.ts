/*
 * Lays out a short message on a dark strip in the middle of the screen, letting the mouse through
 * to what lies below.
 */
import { node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { box, SCREEN } from '../kit/panels';
import { label } from '../kit/text';

const CENTER = { anchorX: 0.5, anchorY: 0.5 };

/**
 * `type` stands after the spread so that it wins over the one `box` may give.
 */
export class TipDialogUI extends layout('ui.common.TipDialogUI', {
  ...box(
    { ...SCREEN, mouseThrough: true, mouseEnabled: false },
    box(
      { var: 'msgBox', x: 650, y: 350 },
      node('Rect', { var: 'strip', ...CENTER, radius: 24, fillColor: '#000000', alpha: 0.8 }),
      label({ var: 'msgTxt', ...CENTER, size: 24, color: '#ffffff', align: 'center', wordWrap: true }),
    ),
  ),
  type: 'Dialog',
}) {}
