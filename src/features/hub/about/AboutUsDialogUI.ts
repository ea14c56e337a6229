/*
 * Lays out seven pages side by side in one wide panel, with the back button and the title in a box
 * above it.
 */
import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { backButton, button } from '../../../kit/buttons';
import { backdrop, box, picture, SCREEN } from '../../../kit/panels';
import { title } from '../../../kit/text';

/** The distance from one page to the next. */
const STEP = 1235;

/**
 * Page 1 stands at 20, page 2 at 1255 and page 7 at 7430. A page is 1215 wide, which leaves a gap
 * of 20.
 */
const pages = [1, 2, 3, 4, 5, 6, 7].map((page, at) =>
  picture(`img/about/img${page}.jpg`, { x: 20 + at * STEP, width: 1215, height: 580 }),
);

/**
 * The bare box at 8665 lies 20 beyond the end of page 7, so the content closes with the same gap.
 */
export class AboutUsDialogUI extends layout(
  box(
    SCREEN,
    backdrop('img/common/Background.png'),
    node(
      'Panel',
      { var: 'imgPanel', y: 98, width: 1300, height: 590 },
      ...pages,
      button('img/common/playicon.png', { var: 'videoBtn', x: 348, y: 490, width: 110, height: 110 }),
      box({ x: 20 + 7 * STEP, width: 1, height: 1 }),
    ),
    box(
      { var: 'topSp' },
      box(
        { var: 'top_left' },
        backButton({ x: 56, y: 50 }),
        title({ text: '关于词屿', x: 110, y: 48, anchorX: 0, size: 40 }),
      ),
    ),
  ),
) {}
