/*
 * Builds the class from one tree of boxes, pictures, titles and buttons, with the coordinates
 * written in place. The parts that carry a `var` or a button name are the ones that code can
 * address by name; the backdrop and the podium have none.
 */
import { viewLayout } from '../../engine/layout/layout';
import { button } from '../../kit/buttons';
import { entry } from '../../kit/entry';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../kit/panels';
import { progressBar } from '../../kit/progressBar';
import { title } from '../../kit/text';
import { helpCorner, wayBack } from '../../kit/topBar';

/** How long the bar is when the next rank is reached. */
export const DAN_LENGTH = 210;
/**
 * The bar's `track` repeats this colour as a literal, so a new shade has to be set in both places.
 */
const EDGE = '#8a4f1d';

/**
 * Bar and titles share the left edge 186: with a length of 210 the score ends at 396 and `nextTxt`
 * is centred at 291.
 */
export class CardWarHomeViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop('img/cardWar/home/bg.jpg'),
    picture('img/cardWar/home/podium.png', { x: 650, y: 564, ...MIDDLE }),
    box({ var: 'roleAniBox', x: 612, y: 506 }),
    box({ var: 'petBox', x: 782, y: 512 }),
    box(
      { var: 'medalBox', x: 430, y: 530, width: 440, height: 130 },
      box({ var: 'badgeBox', x: 104, y: 66 }),
      title({ var: 'danTxt', x: 186, y: 36, size: 30, anchorX: 0, edge: EDGE }),
      title({ var: 'scoreTxt', x: 186 + DAN_LENGTH, y: 38, size: 26, anchorX: 1, edge: EDGE }),
      box(
        { x: 186, y: 56 },
        progressBar({ maskVar: 'danMask', width: DAN_LENGTH, height: 22, fill: '#5cc23a', track: '#8a4f1d' }),
      ),
      title({ var: 'nextTxt', x: 186 + DAN_LENGTH / 2, y: 96, size: 21, edge: EDGE }),
    ),
    button('img/cardWar/home/training.png', { var: 'robotBtn', x: 212, y: 322 }),
    button('img/cardWar/home/match.png', { var: 'matchBtn', x: 1088, y: 322 }),
    entry('bookBtn', 'cards', '单词卡', { x: 212, y: 612 }),
    entry('rankBtn', 'ranking', '排行榜', { x: 1088, y: 612 }),
    box({ var: 'topsp' }, wayBack('词牌大作战', undefined, 400), helpCorner('helpBtn')),
  ),
) {}
