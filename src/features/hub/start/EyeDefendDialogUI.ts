/*
 * Builds the eye-break dialog as a base class; each `var` names a part that EyeDefendDialog fills
 * or listens to.
 */
import { list } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { box, dialogPanel, picture } from '../../../kit/panels';
import { rewardCell } from '../../../kit/rewards';
import { label } from '../../../kit/text';

/**
 * The film's box has its corner where the centred cover begins: 360 - 640/2 = 40 and 260 - 360/2 =
 * 80.
 */
export class EyeDefendDialogUI extends layout(
  dialogPanel(
    { title: '休息一下', titleVar: 'titleImg', width: 720, height: 590, foot: 130 },
    picture('img/eyesave/Rest your eyes.png', { x: -34, y: -42 }),
    button('img/eyesave/cover.jpg', { var: 'videowatch', x: 360, y: 260, width: 640, height: 360 }),
    box({ var: 'videoBox', x: 40, y: 80 }),
    label({ text: '看完有奖励，每天6次：', x: 44, y: 506, size: 24 }),
    list({ var: 'rewardList', x: 490, y: 470, spaceX: 16, scaleX: 0.8, scaleY: 0.8 }, rewardCell()),
  ),
) {}
