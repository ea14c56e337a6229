/*
 * Lays out the screen for a film: background, top bar with a hidden help button, and `videoSp` for
 * the film. `filmScreen` takes the film's top edge and lets it reach down to 700.
 */
import { node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { button } from '../kit/buttons';
import { box, SCREEN } from '../kit/panels';
import { wayBack } from '../kit/topBar';

/** What both dialogs that show a film stand on. */
export const filmScreen = (top: number) =>
  box(
    SCREEN,
    node('Rect', { var: 'bg', x: 650, y: 350, anchorX: 0.5, anchorY: 0.5, fillColor: '#0a2540' }),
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
 * A top of 100 leaves the film a height of 600.
 */
export class WebVideoDialogUI extends layout('ui.dialog.WebVideoDialogUI', filmScreen(100)) {}
