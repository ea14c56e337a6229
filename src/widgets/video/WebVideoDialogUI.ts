/*
 * Describes the screen that both film dialogs share: a shade, a top bar with a hidden help button,
 * and `videoSp` for the film.
 */
import { layout } from '../../engine/layout/layout';
import { button } from '../../kit/buttons';
import { box, SCREEN, shade } from '../../kit/panels';
import { wayBack } from '../../kit/topBar';

/** What both dialogs that show a film stand on. */
export const filmScreen = (top: number) =>
  box(
    SCREEN,
    shade(),
    box(
      { var: 'topsp' },
      wayBack('休息一下', 'titleImg'),
      box(
        { var: 'top_right' },
        button('img/common/问题.png', { var: 'helpBtn', x: -52, y: 42, visible: false }),
      ),
    ),
    box({ var: 'videoSp', y: top, width: 1300, height: 700 - top }),
  );

/**
 * The film gets 700 - 100 = 600 of the height.
 */
export class WebVideoDialogUI extends layout(filmScreen(100)) {}
