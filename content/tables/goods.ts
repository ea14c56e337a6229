import { PropTypeEnum } from '../../src/core/PbConst';
import { Shelf } from '../../src/core/rules/goods';
import { garments } from './dress';
import { magicPets } from './house';
import { props } from './props';
import { keyedBy, rows } from './rows';

/** Everything that a player can hold. Prices are 0 where it isn't sold for that money. */
export interface Good {
  PropId: number;
  Name: string;
  /** One of `PropTypeEnum`. */
  ModuleId: number;
  /** One of `Shelf`. */
  Shelf: number;
  /** Its quality, 1 to 5. */
  Level: number;
  Coin: number;
  Diamond: number;
  /** In soul stones. */
  Stone: number;
}

/** How much cheaper fragments can be on a day, in percent. */
export const DISCOUNTS = [0, 10, 20, 30, 50];

const { Wings, House, Headbox, Skin, MoChong, Dress, Other, WorldGame } = PropTypeEnum;

type Row = Pick<Good, 'PropId' | 'Name'> & Partial<Good>;

const good = (given: Row): Good => ({
  ModuleId: Other,
  Shelf: Shelf.None,
  Level: 1,
  Coin: 0,
  Diamond: 0,
  Stone: 0,
  ...given,
});

/** Things of one kind with their prices. */
const shelf = (ModuleId: number, Shelf: number, table: string) =>
  rows<Row>(table).map((row) => good({ ModuleId, Shelf, ...row }));

const wings = shelf(
  Wings,
  Shelf.Looks,
  `
#PropId | Name         | #Level | #Coin | #Diamond
1001    | 小火龙翅膀   | 1      | 7500  |
1002    | 小云朵翅膀   | 1      | 7500  |
1003    | 小齿轮翅膀   | 1      | 9000  |
1004    | 小花蝶翅膀   | 2      | 10000 |
1005    | 小星星翅膀   | 2      | 12000 |
1006    | 小金蝶翅膀   | 2      | 12000 |
4002    | 天使之翼     | 3      | 18000 |
4011    | 绿叶精灵翼   | 3      | 18000 |
4008    | 金蝶之翼     | 3      | 22500 |
4001    | 机械之翼     | 3      | 22500 |
4009    | 樱花蝶翼     | 4      |       | 240
4004    | 冰晶之翼     | 4      |       | 240
4000    | 太阳云翼     | 4      |       | 300
4007    | 火龙之翼     | 4      |       | 320
4003    | 月夜之翼     | 5      |       | 420
4005    | 星光金羽     | 5      |       | 460
4006    | 彩虹之翼     | 5      |       | 520
`,
);

/** These wings only come with the gifts of a month. */
const frostWings = good({ PropId: 4012, Name: '冰霜魔翼', ModuleId: Wings, Level: 5 });

const frames = shelf(
  Headbox,
  Shelf.Others,
  `
#PropId | Name             | #Level | #Coin | #Diamond
801     | 魔法森林头像框   | 1      | 4000  |
802     | 水下管道城头像框 | 2      | 6000  |
803     | 冰雪岛头像框     | 3      | 10000 |
804     | 宝藏岛头像框     | 3      | 15000 |
805     | 瀑布岛头像框     | 4      |       | 180
806     | 迷之水底城头像框 | 4      |       | 240
807     | 彩虹头像框       | 5      |       | 360
808     | 小王冠头像框     | 5      |       | 450
`,
);

/** Whole suits that are put on at once. They are made of fragments, too. */
const skins = shelf(
  Skin,
  Shelf.Others,
  `
#PropId | Name       | #Level | #Diamond
1104    | 星月法师   | 3      | 280
1105    | 银甲骑士   | 3      | 280
1106    | 玫瑰剑客   | 3      | 280
1108    | 樱花祭司   | 4      | 400
1109    | 紫晶女巫   | 3      | 280
1110    | 天神祭司   | 4      | 400
`,
);

const houses = shelf(
  House,
  Shelf.Others,
  `
#PropId | Name       | #Level | #Diamond
1400    | 蘑菇小屋   | 1      | 100
1401    | 糖果小屋   | 2      | 240
1402    | 大树屋     | 3      | 400
1403    | 冰雪城堡   | 4      | 600
1404    | 云朵城堡   | 4      | 800
`,
);

const fragments = shelf(
  Other,
  Shelf.Fragments,
  `
#PropId | Name     | #Level | #Stone
20      | 万能碎片 | 3      | 150
21      | 魔宠碎片 | 2      | 100
22      | 套装碎片 | 2      | 100
`,
);

const tools = [
  ...shelf(
    Other,
    Shelf.Others,
    `
#PropId | Name     | #Level | #Coin
110     | 巧克力   | 1      | 200
32      | 派遣卡   | 2      | 1000
`,
  ),
  ...shelf(
    WorldGame,
    Shelf.Others,
    `
#PropId | Name     | #Level | #Coin
101     | 放大镜   | 1      | 100
102     | 魔法药水 | 1      | 150
`,
  ),
];

/** By suit: quality and the price of a piece. The first one comes with the role. */
const SUITS: Record<string, Partial<Good>> = {
  冒险套装: { Level: 1, Coin: 1000 },
  表情: { Level: 1, Coin: 1000 },
  郊游套装: { Level: 1, Coin: 1500 },
  骑士套装: { Level: 2, Coin: 2500 },
  花园套装: { Level: 2, Coin: 3000 },
  魔法师套装: { Level: 3, Coin: 4000 },
  天神套装: { Level: 4, Diamond: 80 },
  // Suits that are only given away.
  沙滩装扮套装: { Level: 3, Shelf: Shelf.None },
  星河精灵套装: { Level: 4, Shelf: Shelf.None },
};

const clothes = Object.values(garments()).map(({ PropId, Suit, Remark }) =>
  good({ PropId: Number(PropId), Name: Remark, ModuleId: Dress, Shelf: Shelf.Looks, ...SUITS[Suit] }),
);

/** In soul stones, by the form of a magic pet. The last one only comes by growing. */
const PET_PRICES = [0, 1800, 3600, 0];

const pets = magicPets.map(({ PropId, Name, Level: form }) => {
  const Stone = PET_PRICES[Number(form)];
  return good({
    PropId: Number(PropId),
    Name,
    ModuleId: MoChong,
    Level: 2 + Number(form),
    ...(Stone ? { Stone, Shelf: Shelf.Fragments } : {}),
  });
});

/**
 * Finds, food and tools that the game gives away: those of the second level, then those of the third, and so on. All
 * others are of the first.
 */
const LEVELS = [
  [104, 111, 42, 106, 2002],
  [112, 43, 107, 200, 2003],
  [10, 999, 44, 108, 2004],
  [45, 2005],
];
const levelOf = (id: number) => 2 + LEVELS.findIndex((ids) => ids.includes(id));

const finds = props
  .filter(({ Id }) => !Id.endsWith('_'))
  .map(({ Id, Name }) => good({ PropId: Number(Id), Name, Level: levelOf(Number(Id)) }));

/** By prop id. */
export const goods: Record<number, Good> = keyedBy(
  [
    good({ PropId: 800, Name: '默认头像框', ModuleId: Headbox }),
    good({ PropId: 103, Name: 'boss挑战卡', ModuleId: WorldGame }),
    ...finds,
    ...[...tools, ...wings, frostWings, ...frames, ...skins, ...houses, ...fragments, ...clothes, ...pets],
  ],
  ({ PropId }) => PropId,
);
