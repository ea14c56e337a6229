/*
 * Lays out a grammar exercise: a lamp track, a scrolling column for the cards, a submit button,
 * and a top bar with the way back, the time and help. It holds no behaviour of its own.
 */
import { node } from '../../engine/layout/description';
import { viewLayout } from '../../engine/layout/layout';
import { button, pillButton } from '../../kit/buttons';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../kit/panels';
import { title } from '../../kit/text';
import { wayBack } from '../../kit/topBar';
import { lampTrack } from './lampTrack';

/** Of a card in the timed set. */
export const WIDE = 1110;

/**
 * The panel is 1130 wide, 20 more than a card, and ends at y 92 + 520 = 612, before the button's
 * 656. Parts of `top_right` have a negative x, so they are placed leftwards from its origin.
 */
export class GrammarTitleViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop('img/grammarTrain/Background.png'),
    lampTrack(true, { x: 70, y: 260 }),
    node(
      'Panel',
      {
        var: 'titlePanel',
        x: 150,
        y: 92,
        width: WIDE + 20,
        height: 520,
        vScrollBarSkin: 'img/common/vscroll.png',
      },
      node('VBox', { var: 'titleSp', y: 4, space: 16 }),
    ),
    pillButton({ var: 'submitBtn', textVar: 'submitTxt', text: '提交', x: 705, y: 656, width: 240 }),
    box(
      { var: 'topsp' },
      wayBack('语法训练', 'title', 620),
      box(
        { var: 'top_right' },
        picture('img/grammarTrain/timeBg.png', { x: -190, y: 42, ...MIDDLE }),
        title({ var: 'timeTxt', x: -172, y: 44, size: 30 }),
        button('img/common/问题.png', { var: 'helpBtn', x: -52, y: 42 }),
      ),
    ),
  ),
) {}
