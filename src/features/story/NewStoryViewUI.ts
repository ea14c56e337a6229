/*
 * Lays out a shade, a panel of 1300 by 700 with the film's box at its middle, and the skip button
 * in front.
 */
import { layout } from '../../engine/layout/layout';
import { button } from '../../kit/buttons';
import { box, SCREEN, shade } from '../../kit/panels';

export class NewStoryViewUI extends layout(
  box(
    SCREEN,
    shade(),
    box({ var: 'viewPanel', width: 1300, height: 700 }, box({ var: 'storyAniBox', x: 650, y: 350 })),
    button('img/mainview/skip.png', { var: 'backBtn', x: 1238, y: 62, width: 100, height: 100 }),
  ),
) {}
