/*
 * Lays out the celebration of a new level, with a figure on either side of the badge, the level
 * and the gifts. `LevelUpDialog` fills the boxes when it first pops up.
 */
import { list } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../kit/panels';
import { rewardCell } from '../../kit/rewards';
import { title } from '../../kit/text';

/**
 * `aniBox` must start empty: `LevelUpDialog` celebrates only while it has no children, and later
 * takes its first child for the badge.
 */
export class LevelUpDialogUI extends layout(
  box(
    SCREEN,
    backdrop('img/common/resultBg.png'),
    // A toast has room between title and badge: a new level often brings one.
    picture('img/levleup/desTxt.png', { x: 650, y: 52, ...MIDDLE }),
    box({ var: 'roleBox', x: 240, y: 580 }),
    box({ var: 'petBox', x: 1056, y: 580 }),
    box({ var: 'aniBox', x: 650, y: 360 }),
    title({ var: 'levelTxt', x: 650, y: 264, size: 84, edge: '#b5600a' }),
    list({ var: 'giftList', x: 650, y: 466, spaceX: 18 }, rewardCell()),
    pillButton({ var: 'closeBtn', text: '继续', x: 650, y: 646, width: 230, height: 76, size: 36 }),
  ),
) {}
