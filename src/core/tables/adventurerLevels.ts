export interface AdventurerLevel {
  name: string;
  /** The id of its picture. */
  medal: number;
  /** What the server grants each week. */
  privilege: string;
  /** Privilege coins to get here from the level before. */
  price: number;
}

const level = (nr: number, name: string, price: number, privilege: string): AdventurerLevel => ({
  name,
  medal: 10400 + nr,
  privilege,
  price,
});

/** By adventurer level, from 1. */
export const adventurerLevels: Record<number, AdventurerLevel> = {
  1: level(1, '新手冒险家', 0, ''),
  2: level(2, '见习冒险家', 400, '每周免费种树次数+2'),
  3: level(3, '合格的冒险家', 660, '每周邮箱发放金币900,钻石90'),
  4: level(4, '博学的冒险家', 880, '每周邮箱发放金币1200,钻石120'),
  5: level(5, '资深的冒险家', 1080, '每周邮箱发放金币1500,钻石150'),
  6: level(6, '勇者冒险家', 1600, '每周邮箱发放金币1800,钻石180'),
  7: level(7, '王者冒险家', 1980, '每周邮箱发放金币2100,钻石210'),
};

export const HIGHEST_ADVENTURER = 7;

/** The medal that the top bar and requirements show; two of them belong to levels that nobody reaches yet. */
export const medalOf = (roleLevel: number) => 10400 + (roleLevel >= 1 && roleLevel <= 9 ? roleLevel : 1);
