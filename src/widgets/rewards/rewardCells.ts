import { GameDataController } from '../../core/controller/GameDataController';
import type { Reward } from '../../core/reward';
import { assign } from '../../engine/assign';
import { ImgUtil } from '../../figures/ImgUtil';
import type { RewardCell, RewardList } from '../../kit/rewards';
import { COLOR } from '../../kit/style';

/** What a reward dialog is given: a reward as servers send it, with the rarer prizes. */
export interface Prize extends Reward {
  /** The frost wing: 1 for 95 % of it, 2 for two thirds. */
  BSWing?: number;
}

/** One thing that was won, as a cell shows it. */
export interface RewardItem {
  icon: string;
  text: string;
  frame: string;
  propId?: number;
  /** A name in place of a count. */
  isNamed?: boolean;
}

const VALUES = [
  { key: 'LiveNum', icon: 'ball', sign: '' },
  { key: 'Coin', icon: '金币', sign: 'x' },
  { key: 'Diamond', icon: '钻石', sign: 'x' },
  { key: 'Exp', icon: 'expicon', sign: 'x' },
  { key: 'Raffle', icon: 'jiguangcaokongqi', sign: 'x' },
  { key: 'Stone', icon: 'spiritStone', sign: 'x' },
] as const;

const WINGS: Record<number, { part: string; frame?: number }> = {
  1: { part: '95%', frame: 4 },
  2: { part: '2/3' },
};

/**
 * A count lies over the foot of its picture; a name has two lines, and leaves the picture less room. Letters are twice
 * as large as they are seen.
 */
const LOOK = {
  count: {
    icon: { y: 49, width: 78, height: 78 },
    text: { y: 116, fontSize: 64, stroke: 10, color: COLOR.white },
  },
  name: {
    icon: { y: 33, width: 84, height: 58 },
    text: { y: 106, fontSize: 43, stroke: 0, color: COLOR.dark },
  },
};
const COUNT_IN_SMALL = 76;

export const frameOf = (level?: number | string) => `img/common/itemBg${level || 1}.png`;

/** All that was won, in the order that children care for: values, props, wing. */
export function rewardItems(prize: Prize): RewardItem[] {
  const values = VALUES.filter(({ key }) => (prize[key] ?? 0) > 0).map(({ key, icon, sign }) => ({
    icon: `img/common/${icon}.png`,
    text: `${sign}${prize[key]}`,
    frame: frameOf(),
  }));
  // The same prop can come for several reasons.
  const counts = new Map<number, number>();
  for (const { PropID, Change } of prize.Props ?? [])
    if (Change > 0) counts.set(PropID, (counts.get(PropID) ?? 0) + Change);
  const props = [...counts].map(([propId, count]) => ({
    propId,
    icon: ImgUtil.getPropImgUrl(propId),
    text: `x${count}`,
    frame: frameOf(GameDataController.getPropModule(propId)?.level),
  }));
  return [...values, ...props, ...wing(prize.BSWing)];
}

function wing(collected = 0): RewardItem[] {
  const found = WINGS[collected];
  if (!found) return [];
  const text = `冰霜魔翼\n(收集${found.part})`;
  return [{ icon: 'img/activity/newbiegift/wing2.png', text, frame: frameOf(found.frame), isNamed: true }];
}

/** Fills all of a cell, which may have shown another reward before. */
export function drawReward(cell: RewardCell, { icon, text, frame, isNamed }: RewardItem) {
  const look = isNamed ? LOOK.name : LOOK.count;
  assign(cell.icon, { skin: icon, ...look.icon });
  cell.itembg.skin = frame;
  assign(cell.countTxt, { text, ...look.text });
}

/** In a cell that is drawn small, the count stays as large as children can read it on a phone. */
export function drawSmallReward(cell: RewardCell, item: RewardItem) {
  drawReward(cell, item);
  cell.countTxt.fontSize = COUNT_IN_SMALL;
}

/** Shows rewards in one row, whose middle stays where the layout has put the list. */
export function showRewardRow(list: RewardList, items: readonly RewardItem[], middle: number) {
  list.repeatX = items.length;
  list.show(items, drawReward);
  list.x = middle - (list.width * list.scaleX) / 2;
}
