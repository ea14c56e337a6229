import { MoneyEnum, PropTypeEnum } from '../PbConst';
import type { PropText } from '../state/LoadedTables';

const { Wings, House, Headbox, Skin, MoChong, Dress } = PropTypeEnum;

const ONCE: number[] = [Wings, House, Headbox, Skin, MoChong, Dress];
const WORN: number[] = [Wings, Skin, Dress];

/** The shelves of the shop; fragments are offered by turns, and what stands on none isn't sold. */
export const Shelf = { None: 0, Fragments: 6, Others: 8, Looks: 9 } as const;

/** What the tabs of the shop say. */
export const shelfNames = { [Shelf.Looks]: '形象', [Shelf.Others]: '其他', [Shelf.Fragments]: '碎片区' };

/** Where the player reads that the goods of a shelf are sold. */
export const soldOn = {
  [Shelf.Looks]: `商城“${shelfNames[Shelf.Looks]}”购买`,
  [Shelf.Others]: `商城“${shelfNames[Shelf.Others]}”购买`,
  [Shelf.Fragments]: `商城${shelfNames[Shelf.Fragments]}购买`,
};

/** What a player reads who has no more of a prop. */
export const usedUp = ({ Name, Remark }: Pick<PropText, 'Name' | 'Remark'>) => `${Name}不够了：${Remark}`;

/** Whether a second piece would be of no use, so that nobody can buy or make it. */
export const isOnceOnly = (moduleId: number) => ONCE.includes(moduleId);

/** To put on and to take off. */
export const isWearable = (moduleId = 0) => WORN.includes(moduleId);

export interface Prices {
  goldPrice: number;
  diamondPrice: number;
  /** In soul stones. */
  stone: number;
}

/** A discount in percent; what is left of a coin is the player's. */
export const discounted = (price: number, discount = 0) => Math.floor((price * (100 - discount)) / 100);

/** What so many of a thing cost. Where soul stones are asked for, nothing else is, and only they have discounts. */
export function costOf({ goldPrice, diamondPrice, stone }: Prices, count = 1, discount = 0): Prices {
  if (stone > 0) return { goldPrice: 0, diamondPrice: 0, stone: count * discounted(stone, discount) };
  return { goldPrice: count * goldPrice, diamondPrice: count * diamondPrice, stone: 0 };
}

/** Under which kind of money a purchase is sent; soul stones go as diamonds. */
export const moneyFor = ({ goldPrice, stone }: Prices) =>
  goldPrice > 0 && !stone ? MoneyEnum.Gold : MoneyEnum.Diamond;
