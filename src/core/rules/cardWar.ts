const DANS = ['青铜', '白银', '黄金', '铂金', '钻石', '大师', '王者'];
/** Scores that lead to the next dan. */
const DAN_SCORES = [500, 1000, 1500, 2500, 4000, 6000];
const DAN_BADGES = ['qingtong', 'baiyin', 'huangjin', 'bojin', 'zhuanshi', 'wangzhe', 'quesheng'];

const RARITIES: Record<string, string> = { S: 'SSR', A: 'UR', B: 'SR', C: 'R' };

const danLevel = (score: number) => DAN_SCORES.filter((needed) => score >= needed).length;

/** Names of the card war. */
export const cardWar = {
  getDanLevelByScore: danLevel,
  getDanByScore: (score: number) => DANS[danLevel(score)],
  /** The animation of a dan's badge. */
  getDanByLevel: (level: number): string | undefined => DAN_BADGES[level],
  tranformCardLevel: (letter: string): string | undefined => RARITIES[letter.replace(/\+$/, '')],
};
