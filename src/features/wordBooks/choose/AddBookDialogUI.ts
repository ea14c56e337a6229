/*
 * Lays out the dialog for adding books: the rail with the kinds, the shelf on the page panel, and
 * a top bar with the way back and the purse.
 */
import { layout } from '../../../engine/layout/layout';
import { purse } from '../../../kit/amounts';
import { backdrop, box, SCREEN } from '../../../kit/panels';
import { wayBack } from '../../../kit/topBar';
import { bookShelf, PAGE, pagePanel, typeRail } from './parts';

export class AddBookDialogUI extends layout(
  box(
    SCREEN,
    backdrop('img/studyEntry/studybg.jpg'),
    typeRail(),
    pagePanel,
    box({ x: PAGE.x, y: PAGE.y }, ...bookShelf),
    box({ var: 'topSp' }, wayBack('选择词书', undefined, 300), box({ var: 'top_right', x: 80 }, ...purse)),
  ),
) {}
