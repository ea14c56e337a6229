/*
 * Describes a full screen with a backdrop, a pet and a popup box, and makes a base class of it. It
 * holds no logic: a greeting and a longer text are named through `var` and have no content here,
 * so the class that extends it has to fill them.
 */
import { node } from '../../engine/layout/description';
import { viewLayout } from '../../engine/layout/layout';
import { backdrop, box, picture, SCREEN } from '../kit/panels';
import { label, title } from '../kit/text';

/**
 * Places inside the popup count from its own corner: the text field runs from 56 to 544 on an
 * inner panel from 26 to 574, which leaves 30 on both sides.
 */
export class WelcomeViewUI extends viewLayout(
  'ui.login.WelcomeViewUI',
  box(
    SCREEN,
    backdrop('img/loading/bg.jpg'),
    picture('img/loading/meadow.png', { x: 650, y: 270, anchorX: 0.5 }),
    picture('img/loading/logo.png', { x: 650, y: 24, anchorX: 0.5 }),
    node('Skeleton', { var: 'pet', x: 330, y: 560, scaleX: 1.8, scaleY: 1.8 }),
    node(
      'Image',
      {
        skin: 'img/dialog/popup_bg.png',
        sizeGrid: '44,44,56,44',
        x: 540,
        y: 230,
        width: 600,
        height: 320,
      },
      title({ var: 'helloTxt', size: 40, x: 300, y: 62 }),
      picture('img/dialog/innerbg.png', { sizeGrid: '30,30,30,30', x: 26, y: 108, width: 548, height: 178 }),
      label({
        var: 'nextTxt',
        x: 56,
        y: 118,
        width: 488,
        height: 158,
        size: 26,
        leading: 8,
        align: 'center',
        valign: 'middle',
        wordWrap: true,
      }),
    ),
  ),
) {}
