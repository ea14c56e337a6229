import type { Reward } from '../core/reward';
import { GameDataController } from '../core/rules/GameDataController';
import { ImgUtil } from './ImgUtil';

/** What a reward dialog is given: a reward as servers send it, with the rarer prizes. */
export interface Prize extends Reward {
  /** The frost wing: 1 for 95 % of it, 2 for two thirds. */
  BSWing?: number;
}

/** Fills all of a cell, which may have shown another reward before. */
export interface RewardCell {
  icon: { skin: string };
  countTxt: { text: string; fontSize: number };
  itembg: { skin: string };
  propId?: number;
}

const VALUES = [
  { key: 'LiveNum', icon: 'ball', sign: '' },
  { key: 'Coin', icon: '金币', sign: 'x' },
  { key: 'Diamond', icon: '钻石', sign: 'x' },
  { key: 'Exp', icon: 'expicon', sign: 'x' },
  { key: 'Stone', icon: 'spiritStone', sign: 'x' },
] as const;

const WINGS: Record<number, { part: string; frame?: number }> = {
  1: { part: '95%', frame: 4 },
  2: { part: '2/3' },
};

/** Twice as large as it is seen. */
const FONT_SIZE = { count: 56, name: 40 };

export const frameOf = (level: number | string | undefined) => ({
  skin: `img/common/itemBg${level || 1}.png`,
});

/** A cell for each thing that was won, in the order that children care for: values, props, wing. */
export function rewardCells(prize: Prize): RewardCell[] {
  const values = VALUES.filter(({ key }) => (prize[key] ?? 0) > 0).map(({ key, icon, sign }) => ({
    icon: { skin: `img/common/${icon}.png` },
    countTxt: { text: `${sign}${prize[key]}`, fontSize: FONT_SIZE.count },
    itembg: frameOf(1),
  }));
  const props = (prize.Props ?? [])
    .filter(({ Change }) => Change > 0)
    .map(({ PropID, Change }) => ({
      propId: PropID,
      icon: { skin: ImgUtil.getPropImgUrl(PropID) },
      countTxt: { text: `x${Change}`, fontSize: FONT_SIZE.count },
      itembg: frameOf(GameDataController.getPropModule(PropID)?.level),
    }));
  return [...values, ...props, ...wing(prize.BSWing)];
}

function wing(collected = 0): RewardCell[] {
  const found = WINGS[collected];
  if (!found) return [];
  return [
    {
      icon: { skin: 'img/activity/newbiegift/wing2.png' },
      countTxt: { text: `冰霜魔翼\n(收集${found.part})`, fontSize: FONT_SIZE.name },
      itembg: frameOf(found.frame),
    },
  ];
}
