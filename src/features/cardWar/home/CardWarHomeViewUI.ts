/*
 * Lays out the home screen as a tree of boxes, pictures and buttons, with no behaviour of its own.
 * Each `var` becomes a member by which `CardWarHomeView` finds the part to fill or listen to, so
 * both must change together.
 */
import { viewLayout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { entry } from '../../../kit/entry';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { helpCorner, wayBack } from '../../../kit/topBar';
import { danBar, ON_ORANGE } from '../rank/danBar';

/**
 * The medal box has a size of its own, and taps on it open the ranking, as `rankBtn` does.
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
      box({ var: 'badgeBox', x: 80, y: 62 }),
      danBar({ x: 188, y: 22 }, ON_ORANGE),
    ),
    button('img/cardWar/home/training.png', { var: 'robotBtn', x: 212, y: 322 }),
    button('img/cardWar/home/match.png', { var: 'matchBtn', x: 1088, y: 322 }),
    entry('bookBtn', 'cards', '单词卡', { x: 212, y: 612 }),
    entry('rankBtn', 'ranking', '排行榜', { x: 1088, y: 612 }),
    box({ var: 'topsp' }, wayBack('词牌大作战', undefined, 400), helpCorner('helpBtn')),
  ),
) {}
