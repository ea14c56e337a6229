/*
 * Lays out the reward dialog over a darkened screen, with a light that turns behind the rewards.
 * The list has no place here because RewardDialog reckons it from the number of items, and moves
 * the pet too when they are few. `nameTxt` stays empty unless a subclass such as MarketAwardDialog
 * writes it.
 */
import { list } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { box, MIDDLE, picture, SCREEN, shade } from '../../kit/panels';
import { rewardCell } from '../../kit/rewards';
import { title } from '../../kit/text';
import { turning } from '../../kit/turning';

/**
 * Ties the picture to its animation: `compId` and `turning` must be given the same number.
 */
const LIGHT = 1;

const description = box(
  SCREEN,
  shade('#0a2540', 0.8),
  picture('img/main/light.png', { compId: LIGHT, x: 650, y: 330, anchorX: 0.5, anchorY: 0.5, scale: 1.6 }),
  picture('img/main/rewardTitle.png', { var: 'titleImg', x: 650, y: 112, anchorX: 0.5, anchorY: 0.5 }),
  // It jumps for joy, below the upper edge and above the rewards.
  box({ var: 'petBox', x: 340, y: 204, scale: 0.72 }),
  list({ var: 'rewardList', spaceX: 18, spaceY: 18 }, rewardCell()),
  title({ var: 'nameTxt', x: 650, y: 510, size: 34, edge: '#0a2540' }),
  box(
    { x: 650, y: 520 },
    picture('', { var: 'medalIcon', width: 120, height: 120, anchorX: 0.5, anchorY: 0.5, visible: false }),
    title({ var: 'medalName', y: 76, size: 22, visible: false }),
  ),
  // The text leaves room for a hand at its right.
  box(
    { var: 'outBox', x: 650, y: 630, width: 450, height: 60, ...MIDDLE },
    title({ text: '点击任意空白处退出', x: 225, y: 30, size: 42, edge: '#0a2540' }),
  ),
);

export class RewardDialogUI extends layout({
  ...description,
  animations: [turning(LIGHT, 3)],
}) {}
