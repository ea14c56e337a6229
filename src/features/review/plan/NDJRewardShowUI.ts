import { list } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { box, MIDDLE, picture, SCREEN, shade } from '../../../kit/panels';
import { title } from '../../../kit/text';

const CELL = 128;

export class NDJRewardShowUI extends layout(
  box(
    SCREEN,
    shade('#0a1640', 0.8),
    title({ var: 'titleTxt', text: '奖励预览', x: 650, y: 130, size: 48 }),
    list(
      { var: 'rewardList', x: 650 - (5 * CELL + 4 * 20) / 2, y: 220, repeatX: 5, spaceX: 20, spaceY: 20 },
      box(
        { width: CELL, height: CELL, mouseEnabled: true },
        picture('img/common/itemBg1.png', { var: 'bg', width: CELL, height: CELL }),
        picture('', { var: 'icon', x: CELL / 2, y: CELL / 2, ...MIDDLE, width: 92, height: 92 }),
      ),
    ),
    title({ text: '点击任意空白处退出', x: 650, y: 590, size: 26 }),
  ),
) {}
