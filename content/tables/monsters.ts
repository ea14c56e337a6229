import type { MonsterName } from '../../src/core/state/LoadedTables';
import { rows } from './rows';

export interface Creature {
  /** The icon of the monster in the emoji set, tinted by island. */
  pic: string;
  name: string;
}

/** The monsters of an island in level order: the same 36 kinds live on each, in its colours. */
export const creatures = rows<Creature>(`
pic              | name
chipmunk         | 松果鼠
snail            | 慢慢蜗
hedgehog         | 刺刺猬
frog             | 呱呱蛙
bat              | 倒挂蝠
beaver           | 大牙狸
spider           | 八脚蛛
owl              | 夜眼枭
skunk            | 臭臭鼬
lizard           | 变色蜥
pig-face         | 獠牙猪
scorpion         | 尾钩蝎
raccoon          | 浣熊侠
beetle           | 铁甲虫
crocodile        | 大嘴鳄
gorilla          | 捶胸猩
snake            | 绕绕蛇
badger           | 挖洞獾
deer             | 大角鹿
wolf             | 嚎月狼
rhinoceros       | 冲锋犀
squid            | 喷墨鱿
crab             | 横行蟹
blowfish         | 气鼓鱼
lobster          | 大钳虾
jellyfish        | 飘飘伞
octopus          | 八爪鱼
shark            | 利齿鲨
mammoth          | 长毛象
sauropod         | 长颈龙
t-rex            | 霸王龙
alien-monster    | 像素怪
ghost            | 调皮鬼
goblin           | 红面怪
ogre             | 獠牙怪
dragon           | 喷火龙
`);

/** The skeleton of a monster in the colours of an island. */
export const monsterFigure = (island: number, pic: string) => `${pic}${island}`;

/** What the colours of the six islands turn a monster into. */
const tints = ['青叶', '铁皮', '冰霜', '黄金', '水花', '幽蓝'];

/** The six guardians of the last levels. */
const guardians = [
  '树王·西坝',
  '机械王·拉姆',
  '占领者·奥姆丁',
  '双头兄弟·金银',
  '机龙王·萨特利',
  '海王·洛基',
];

const pets = rows(`
stage | 101        | 102        | 103
1     | 闪灵兽     | 萌芽兽     | 角龙兽
2     | 电击兽     | 樱狐兽     | 青龙兽
3     | 电雷兽     | 樱女兽     | 海龙兽
4     | 大古雷鸣兽 | 大古女巫兽 | 大古海龙兽
5     | 超雷暴兽   | 超天狐兽   | 超海龙兽
6     | 机甲雷爆王 | 天狐圣女王 | 银甲海龙王
`);

const firstMonster = 101;
const firstGuardian = 10_001;

/**
 * The monster of a level; the last level of an island has its guardian. Monsters of the last island also live in the
 * deep sea, again and again.
 */
export function monsterOf(island: number, level: number, isLast: boolean): string {
  const home = Math.min(island, tints.length) - 1;
  const kind = (level - 1) % creatures.length;
  return String(isLast ? firstGuardian + home : firstMonster + creatures.length * home + kind);
}

export function monsterNames(): MonsterName[] {
  const monsters = tints.flatMap((tint, island) =>
    creatures.map(({ pic, name }) => ({ name: tint + name, ani: monsterFigure(island + 1, pic) })),
  );
  return [
    // The try-out has the first one again.
    { id: String(firstMonster - 1), name: monsters[0].name, ani: '' },
    ...monsters.map((monster, index) => ({ id: String(firstMonster + index), ...monster })),
    ...guardians.map((name, index) => ({ id: String(firstGuardian + index), name, ani: '' })),
    ...[101, 102, 103].flatMap((model) =>
      pets.map((pet) => ({ id: `${model}_${pet.stage}`, name: String(pet[model]), ani: '' })),
    ),
  ];
}
