/*
 * Lays out the end of a card war: hero and pet at the sides, a panel with badge, score and rewards
 * between them, the title above and the exit below. CardGameResult fills the empty boxes with
 * figures.
 */
import { list } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { backdrop, box, creamPanel, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { rewardCell } from '../../../kit/rewards';
import { saidAbove } from '../../../kit/speech';
import { title } from '../../../kit/text';
import { LEAVE } from '../../../kit/wording';
import { danBar } from '../rank/danBar';

/**
 * The score, its change and the rewards share scoreBox, so they can be moved or faded as one.
 * medalBox stays outside it, because a new badge has to be seen while scoreBox has alpha 0. sayBox
 * starts hidden and appears only if the pet has words.
 */
export class CardGameResultUI extends layout(
  box(
    SCREEN,
    backdrop('img/cardWar/result/won.jpg'),
    picture('img/cardWar/result/light.png', { var: 'winLight', x: 650, y: 190, ...MIDDLE }),
    box({ var: 'petBox', x: 157, y: 632, scaleX: 1.1, scaleY: 1.1 }),
    box({ var: 'roleAniBox', x: 1144, y: 632, scaleX: 0.74, scaleY: 0.74 }),
    creamPanel({ x: 310, y: 232, width: 680, height: 316 }),
    box({ var: 'titleBox', x: 650, y: 190 }),
    box({ var: 'medalBox', x: 466, y: 404 }),
    box(
      { var: 'scoreBox' },
      danBar({ x: 632, y: 330 }),
      title({ var: 'changTxt', x: 882, y: 330, size: 31, anchorX: 0 }),
      list(
        { var: 'rewardList', x: 756, y: 424, spaceX: 16, repeatY: 1, scaleX: 0.78, scaleY: 0.78 },
        rewardCell(),
      ),
    ),
    box({ var: 'sayBox', x: 128, y: 424, visible: false }, ...saidAbove('petTxt')),
    pillButton({ var: 'exitBtn', text: LEAVE, tone: 'blue', x: 650, y: 615, width: 240, height: 78 }),
  ),
) {}
