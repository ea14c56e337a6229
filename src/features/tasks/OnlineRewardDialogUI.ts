/*
 * Lays out two boxes on one screen: the countdown to a gift, and the opened gift over a dark
 * ground. The countdown is in sight at first, and the dialog built on this layout swaps the two
 * through `mainSp` and `rewardSp`. Each box has its own reward list, so the same gift is drawn
 * into both.
 */
import { list, node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { closeButton, pillButton } from '../../kit/buttons';
import { box, creamPanel, picture, SCREEN } from '../../kit/panels';
import { rewardCell } from '../../kit/rewards';
import { label, title } from '../../kit/text';

/** The gift to come, and how long it takes. */
const countdown = box(
  { var: 'mainSp', x: 650, y: 370, width: 600, height: 400, anchorX: 0.5, anchorY: 0.5 },
  creamPanel({
    width: 600,
    height: 400,
    mouseEnabled: true,
  }),
  picture('img/dialog/innerbg.png', { sizeGrid: '30,30,30,30', x: 26, y: 70, width: 548, height: 296 }),
  picture('img/main/new/title_gift.png', { x: 300, y: 4, anchorX: 0.5, anchorY: 0.5 }),
  label({ text: '距领取下次礼包还剩', x: 300, y: 84, anchorX: 0.5, size: 26 }),
  title({ var: 'remainTimeTxt', text: '00:00', x: 300, y: 156, size: 56 }),
  list({ var: 'rewardList', x: 300, y: 214, spaceX: 20 }, rewardCell()),
  closeButton({ x: 592, y: 4 }),
);

/**
 * Starts hidden so that it doesn't cover the countdown. `rewardBg` gets no size here: the dialog
 * hands it to `keepCovered`, and a tap on it does the same as `sureBtn`.
 */
const gift = box(
  { var: 'rewardSp', visible: false },
  node('Rect', {
    var: 'rewardBg',
    x: 650,
    y: 350,
    anchorX: 0.5,
    anchorY: 0.5,
    fillColor: '#0a2540',
    alpha: 0.8,
    mouseEnabled: true,
  }),
  picture('img/main/light.png', { x: 650, y: 190, anchorX: 0.5, anchorY: 0.5 }),
  picture('img/main/获得奖励.png', { x: 650, y: 190, anchorX: 0.5, anchorY: 0.5 }),
  list({ var: 'showList', x: 650, y: 320, spaceX: 20, scaleX: 1.3, scaleY: 1.3 }, rewardCell()),
  pillButton({ var: 'sureBtn', text: '确定', x: 650, y: 570, width: 240, height: 80, size: 36 }),
);

export class OnlineRewardDialogUI extends layout(box(SCREEN, countdown, gift)) {}
