const ISLANDS = ['魔法森林', '水下管道城', '冰雪岛', '宝藏岛', '瀑布岛', '迷之水底城'];
const DEEP_SEA = '海底深渊';

const TITLES = ['初入词屿', '词屿小童', '词屿见习', '词屿战士', '词屿强者', '词屿勇士'];
const HIGHEST_TITLE = '词屿王者';
/** The level of each island that gives the title of the next one. */
const TITLE_LEVELS = [23, 29, 35, 35, 35, 35, 38, 68, 39, 47];

/** How islands and players are called. */
export const titles = {
  getIslandName(island: number | string) {
    const nr = Number(island);
    return ISLANDS[nr - 1] ?? (nr >= 7 && nr <= 10 ? DEEP_SEA : undefined);
  },

  /** A player who has not set out yet has the first title. */
  getTitle(island: number | string, level: number | string) {
    const nr = Math.max(Number(island), 1);
    const title = Number(level) >= TITLE_LEVELS[nr - 1] ? nr + 1 : nr;
    return TITLES[title - 1] ?? HIGHEST_TITLE;
  },
};
