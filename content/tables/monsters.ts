import type { MonsterName } from '../../src/core/state/LoadedTables';
import { tablesIn } from '../written';

const table = tablesIn('tables/monsters.txt');

export interface Creature {
  /** The icon of the monster in the emoji set, tinted by island. */
  pic: string;
  name: string;
}

/** The monsters of an island in level order: the same 36 kinds live on each, in its colours. */
export const creatures = table<Creature>('monsters', 'pic name');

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

const pets = table('pets', 'stage 101 102 103');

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
