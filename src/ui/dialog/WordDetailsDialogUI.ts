/*
 * Lays out just a full screen with a dark shade at 0.6.
 */
import { layout } from '../../engine/layout/layout';
import { box, SCREEN, shade } from '../kit/panels';

export class WordDetailsDialogUI extends layout(
  'ui.dialog.WordDetailsDialogUI',
  box(SCREEN, shade('#0a2540', 0.6)),
) {}
