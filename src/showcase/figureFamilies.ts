/**
 * Describes the groups of figures that the gallery pages through, in the order of the array. A
 * file belongs to a family when `path` matches it; the patterns are tested one path after another,
 * so they must not carry the `g` flag, which would make `test` remember its last position. Nothing
 * keeps a file from matching two families. Without `foot` a figure stands at 0.84 of its room's
 * height.
 */
export interface FigureFamily {
  /** The sample that shows "Foxes" is called "figuresFoxes". */
  name: string;
  /**
   * Stands in the heading, before the page number.
   */
  title: string;
  path: RegExp;
  /** Room for one figure, and how large it is shown there. */
  width: number;
  /**
   * Rows are cut to whole ones from a height of 638, and the values here fit closely: 318 gives 2
   * rows, 320 would give only 1.
   */
  height: number;
  /**
   * Holds for figures that `scales` does not name: among the Players, `nan` is shown at 0.09 and
   * one without an entry at 0.17.
   */
  scale: number;
  /** Figures that need another scale, by the end of their path. */
  scales?: Record<string, number>;
  /** How far down in its room it stands; the middle for what has no feet. */
  foot?: number;
}

/**
 * The order matters, as the place plus 1 goes into both the name and the path pattern. The second,
 * 机械, becomes `Monsters2` and takes files of letters or hyphens followed by "2."; a file ending in
 * "12." does not fit.
 */
const ISLANDS = ['森林', '机械', '冰雪', '宝藏', '瀑布', '水底'];

/** What is shown together on the pages of the gallery. */
export const FIGURE_FAMILIES: FigureFamily[] = [
  { name: 'Foxes', title: '樱花狐', path: /unlimit\/pet\/huli/, width: 130, height: 210, scale: 0.55 },
  { name: 'Thunder', title: '闪电兽', path: /unlimit\/pet\/leidian/, width: 130, height: 210, scale: 0.55 },
  { name: 'Dragons', title: '水龙', path: /unlimit\/pet\/long/, width: 130, height: 210, scale: 0.55 },
  {
    name: 'Eggs',
    title: '精灵蛋',
    path: /^spine\/(\w+XT0|podan)/,
    width: 144,
    height: 159,
    scale: 0.19,
    foot: 0.8,
  },
  {
    name: 'Roles',
    title: '小勇士',
    path: /unlimit\/skin\/|spine\/dress\/RWQB/,
    width: 216,
    height: 318,
    scale: 0.9,
    scales: { RWQB01: 0.4, RWQB02: 0.4, RWQB03: 0.4 },
  },
  {
    name: 'Bosses',
    title: '岛主',
    path: /unlimit\/(Shuren|Jiqiren|Shouren|Shuangtouren|Bawanglong|Zhangyu)\./,
    width: 216,
    height: 318,
    scale: 0.4,
    foot: 0.33,
  },
  ...ISLANDS.map((island, i) => ({
    name: `Monsters${i + 1}`,
    title: `${island}怪物`,
    path: new RegExp(`unlimit/monster/[a-z-]+${i + 1}\\.`),
    width: 108,
    height: 106,
    scale: 0.38,
    foot: 0.74,
  })),
  {
    name: 'WorldBosses',
    title: '世界首领',
    path: /unlimit\/worldBoss\//,
    width: 130,
    height: 127,
    scale: 0.2,
  },
  { name: 'BookMonsters', title: '词书怪物', path: /mybook\//, width: 185, height: 210, scale: 0.33 },
  { name: 'SmallPets', title: '魔宠', path: /spine\/smallpet\//, width: 185, height: 210, scale: 1 },
  {
    name: 'Guides',
    title: '指引和小件',
    path: /spine\/(dianji|icon|shoufu|huoChe|niudan|UI_Box|biankuang)|img\/house\/|unlimit\/(gezi|xuanze|huatong|guangxiao_1|zmd)\./,
    width: 185,
    height: 159,
    scale: 0.25,
    scales: { huoCheTou: 0.08, huoCheXiang: 0.12, UI_Box_randomSeed: 0.16, dianji: 0.2 },
    foot: 0.5,
  },
  {
    name: 'Island',
    title: '小岛',
    path: /unlimit\/(ShuRen0|chuansongmen|kuangche|jinyufeiting|huoshan)|hedao/,
    width: 185,
    height: 159,
    scale: 0.35,
    foot: 0.8,
  },
  { name: 'Wings', title: '翅膀', path: /skin\/chibang/, width: 216, height: 212, scale: 0.13, foot: 0.5 },
  {
    name: 'Results',
    title: '结算',
    path: /uieffect|jinhua|spine\/VS/,
    width: 216,
    height: 127,
    scale: 0.17,
    foot: 0.5,
  },
  { name: 'Chests', title: '宝箱', path: /spine\/chest/, width: 162, height: 212, scale: 0.26 },
  { name: 'Badges', title: '段位', path: /spine\/cardwar/, width: 185, height: 212, scale: 0.4, foot: 0.45 },
  {
    name: 'Players',
    title: '小游戏',
    path: /spine\/(renwu|smallgame)/,
    width: 108,
    height: 127,
    scale: 0.17,
    scales: {
      nan: 0.09,
      nvhai: 0.09,
      xiaohai: 0.09,
      jingyu: 0.1,
      'parachute/ren01': 0.09,
      'parachute/ren02': 0.09,
      'parachute/ren03': 0.09,
      Bike1: 0.12,
      Bike2: 0.12,
      Bike3: 0.12,
    },
  },
  {
    name: 'Films',
    title: '故事',
    path: /unlimit\/story\//,
    width: 433,
    height: 318,
    scale: 0.42,
    scales: { Diyimu: 0.2, Dierdisanmu: 0.8, Diwumu: 0.25 },
    foot: 0.45,
  },
];
