/*
 * Lays out a full screen with a title bar and, from y 80 down, the box for the page.
 */
import { layout } from '../../engine/layout/layout';
import { backdrop, box, SCREEN } from '../../kit/panels';
import { wayBack } from '../../kit/topBar';

export class WebDialogUI extends layout(
  box(
    SCREEN,
    backdrop('img/common/Background.png'),
    box({ var: 'topSp' }, wayBack('返回', 'titleTxt')),
    box({ var: 'plWeb', y: 80, width: 1300, height: 620 }),
  ),
) {}
