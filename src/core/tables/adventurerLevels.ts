import { PropEnum } from '../PbConst';
import type { Reward } from '../reward';

export interface AdventurerLevel {
  name: string;
  /** The id of its picture. */
  medal: number;
  /** What it brings each week, in words and in a letter. */
  privilege: string;
  weekly?: Pick<Reward, 'Coin' | 'Diamond' | 'Props'>;
  /** Privilege coins to get here from the level before. */
  price: number;
}

type Privilege = Pick<AdventurerLevel, 'privilege' | 'weekly'>;

const level = (nr: number, name: string, price: number, brings: Privilege): AdventurerLevel => ({
  name,
  medal: 10400 + nr,
  price,
  ...brings,
});

const watering = (times: number): Privilege => ({
  privilege: `每周免费种树次数+${times}`,
  weekly: { Props: [{ PropID: PropEnum.WateringCan, Change: times }] },
});
const money = (Coin: number, Diamond: number): Privilege => ({
  privilege: `每周邮箱发放金币${Coin},钻石${Diamond}`,
  weekly: { Coin, Diamond },
});

/** By adventurer level, from 1. */
export const adventurerLevels: Record<number, AdventurerLevel> = {
  1: level(1, '新手冒险家', 0, { privilege: '' }),
  2: level(2, '见习冒险家', 400, watering(2)),
  3: level(3, '合格的冒险家', 660, money(900, 90)),
  4: level(4, '博学的冒险家', 880, money(1200, 120)),
  5: level(5, '资深的冒险家', 1080, money(1500, 150)),
  6: level(6, '勇者冒险家', 1600, money(1800, 180)),
  7: level(7, '王者冒险家', 1980, money(2100, 210)),
};

export const HIGHEST_ADVENTURER = 7;

/** The medal that the top bar and requirements show; two medals belong to levels that nobody reaches yet. */
export const medalOf = (roleLevel: number) => 10400 + (roleLevel >= 1 && roleLevel <= 9 ? roleLevel : 1);
