/*
 * Lays out the victory screen: backdrop, light and headline, then the texts, chest and button that
 * WorldBossResult fills or listens to by their var names.
 */
import { layout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../kit/panels';
import { title } from '../../kit/text';

/**
 * Later children lie over earlier ones, so the backdrop and the light come first.
 */
export class WorldBossResultUI extends layout({
  ...box(
    SCREEN,
    backdrop('img/worldBoss/yellowback.png'),
    picture('img/worldBoss/light.png', { var: 'light', x: 650, y: 330, ...MIDDLE, width: 900, height: 900 }),
    picture('img/worldBoss/succ.png', { x: 650, y: 116, ...MIDDLE }),
    title({ var: 'desTxt', x: 650, y: 226, size: 42 }),
    title({ var: 'myHurtTxt', x: 650, y: 284, size: 34 }),
    box({ var: 'chestBox', x: 650, y: 520 }),
    title({ text: '奖励已解锁', x: 650, y: 562, size: 34 }),
    pillButton({ var: 'rewardBtn', text: '去领奖', x: 650, y: 634, width: 260, height: 80, size: 38 }),
  ),
  type: 'Dialog',
}) {}
