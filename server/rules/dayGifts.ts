import type { Reward } from '../../src/core/reward';
import type { Activity } from '../../src/core/serverRecords';

/** What a day brings. A suit is paid piece by piece, for the role that the player has then. */
interface DayGift {
  shown: Reward;
  suit?: string;
}

/** How many gifts a player has had, and whether this day still has one to give. */
export interface TakenGifts {
  count: number;
  day: string;
  isOpen?: boolean;
}

export const DAY_GIFTS = 1;
/** `GOD_SUIT` stands for a whole suit where that is promised. */
const [RING, FRAGMENT, FROST_WINGS, ICY_FRAME, GOD_SUIT] = [10, 20, 4012, 803, 8004];

const gift = (shown: Reward): DayGift => ({ shown });
const prop = (PropID: number, Change = 1) => gift({ Props: [{ PropID, Change }] });

/** A unit of words brings 500 coins: no gift is worth more than a few units. */
const WEEK = [
  gift({ Coin: 1000 }),
  gift({ Diamond: 20 }),
  prop(110, 2),
  gift({ Stone: 200 }),
  gift({ Coin: 2000 }),
  gift({ Diamond: 50 }),
  { shown: {}, suit: '沙滩装扮套装' },
];

/** The gifts between the great ones, which end the weeks of the month. */
const ORDINARY = [
  gift({ Coin: 500 }),
  prop(31),
  gift({ Diamond: 10 }),
  prop(2001, 3),
  gift({ Stone: 100 }),
  prop(30),
];

const MONTH = [
  ...[...ORDINARY, prop(FROST_WINGS)],
  ...[...ORDINARY, prop(RING, 2)],
  ...[...ORDINARY, prop(ICY_FRAME)],
  ...[...ORDINARY, { ...prop(GOD_SUIT), suit: '天神套装' }],
  ...[gift({ Coin: 1000 }), gift({ Diamond: 20 }), prop(FRAGMENT, 20)],
];

/** A gift for each day of the first week, then one for each day of a month. */
const GIFTS: readonly DayGift[] = [...WEEK, ...MONTH];

/** A player who misses a day goes on with the same gift: the next gift waits for the next day. */
export const dayGifts = ({ count, isOpen }: TakenGifts): Activity => ({
  Id: DAY_GIFTS,
  ActName: '新手豪礼',
  ActDetails: GIFTS.map(({ shown }, i) => ({
    DetailId: i + 1,
    RecFlag: i < count ? 2 : i === count && isOpen ? 1 : 0,
    Awards: shown,
  })),
});

export const giftOf = (day: number) => GIFTS[day - 1];
