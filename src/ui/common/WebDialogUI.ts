/*
 * Lays out a screen with a way back at the top and `plWeb` below it, from y 80 down to 80 + 620 =
 * 700.
 */
import { layout } from '../../engine/layout/layout';
import { box, picture, SCREEN } from '../kit/panels';
import { wayBack } from '../kit/topBar';

export class WebDialogUI extends layout(
  'ui.common.WebDialogUI',
  box(
    SCREEN,
    picture('img/common/Background.png', { var: 'bg', x: 650, y: 350, anchorX: 0.5, anchorY: 0.5 }),
    box({ var: 'topSp' }, wayBack('返回', 'titleTxt')),
    box({ var: 'plWeb', y: 80, width: 1300, height: 620 }),
  ),
) {}
