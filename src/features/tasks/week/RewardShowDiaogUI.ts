/*
 * Lays out the reward preview: a row of items over one green button, which takes the name
 * `closeBtn` while the panel is told `closes: false`.
 */
import { list } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { dialogPanel } from '../../../kit/panels';
import { rewardCell } from '../../../kit/rewards';

export class RewardShowDiaogUI extends layout(
  dialogPanel(
    { title: '奖励预览', width: 640, height: 377, closes: false },
    list({ var: 'rewardList', x: 320, y: 104, spaceX: 20 }, rewardCell()),
    pillButton({ var: 'closeBtn', text: '确定', tone: 'green', x: 320, y: 314 }),
  ),
) {}
