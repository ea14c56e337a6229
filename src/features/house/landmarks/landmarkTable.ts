import { GameData } from '../../../core/GameData';
import {
  type Demand,
  type Demands,
  demandsOf,
  isMet,
  type LandmarkName,
  lackOf,
  type NextLevel,
} from '../../../core/rules/landmarks';
import type { Space } from '../../../core/serverRecords';
import type { SpaceLevels } from '../../../core/state/LoadedTables';

/** Something that a level gives, and what a later one would give instead. */
export interface Effect {
  text: string;
  icon: string;
  later: string;
}

/** A demand of the next level in words, and whether it is met. */
interface Goal {
  text: string;
  met: boolean;
  /** How much of the goal is done, from 0 to 1, where that is counted. */
  part?: number;
}

interface Landmark<Row> {
  title: string;
  /** The name before the level. */
  name: string;
  /** The path of the picture, before the level. */
  picture: string;
  upgrade: 'HouseUp' | 'MineUp' | 'TreeUp';
  risen: string;
  rows: (levels: SpaceLevels) => readonly Row[];
  effects: readonly [icon: string, text: string, value: (row: Row) => string | number][];
  /** On the last level there are no more demands. */
  goals: (demands?: Demands) => Goal[];
}

const landmark = <Row extends NextLevel>({ rows, effects, goals, ...fixed }: Landmark<Row>) => ({
  ...fixed,
  /** Tells about a level, for a player who has reached another one. */
  about(level: number, reached: number, space: Space) {
    const table = rows(GameData.myspaceData);
    const [now, shown, next]: (Row | undefined)[] = [table[reached - 1], table[level - 1], table[level]];
    const { accountInfoModule, userInfoModule } = GameData;
    const player = { level: accountInfoModule.level, coin: userInfoModule.coin };
    const demands = next && demandsOf(next, space, player);
    return {
      effects: effects.map(([icon, text, value]): Effect => {
        const later = shown && level !== reached ? `${value(shown)}` : '';
        return { icon: `img/${icon}.png`, text: `${text}${now ? value(now) : ''}`, later };
      }),
      goals: goals(demands),
      price: next?.NeedCoin,
      isPossible: !!demands && !lackOf(demands),
    };
  },
});

const houseGoal = (demand: Demand): Goal => ({ text: `单词主城${demand.needs}级`, met: isMet(demand) });

const towards = (text: string, demand: Demand): Goal => ({
  text,
  met: isMet(demand),
  part: Math.min(demand.has / demand.needs, 1),
});

const counted = (text: string, demand: Demand) => towards(`${text}${demand.has}/${demand.needs}`, demand);

/** The last level of the house asks for this, and for nothing more. */
const LAST_PLAYER_LEVEL = 30;

export const LANDMARKS = {
  city: landmark({
    title: '主城',
    name: '主城',
    picture: 'img/mainview/house',
    upgrade: 'HouseUp',
    risen: '主城升级成功!',
    rows: ({ HouseConfigList }) => HouseConfigList,
    effects: [
      ['common/alive', '体力值上限：', ({ StaminaLimit }) => StaminaLimit],
      ['house/paw', '精灵最高形态：', ({ Level }) => Level],
    ],
    goals(demands) {
      const last = { has: GameData.accountInfoModule.level, needs: LAST_PLAYER_LEVEL };
      const level = demands?.playerLevel ?? last;
      return [towards(`角色等级：${level.needs}`, level)];
    },
  }),
  mine: landmark({
    title: '采矿等级',
    name: '矿山',
    picture: 'img/mainview/mine',
    upgrade: 'MineUp',
    risen: '矿山升级成功!',
    rows: ({ MineConfigList }) => MineConfigList,
    effects: [
      ['mainview/pick', '每周采矿次数：', ({ WeekTrappersNum }) => WeekTrappersNum],
      ['house/hours', '采矿所需时长：', ({ TrappersMinute }) => `${Math.ceil(TrappersMinute / 60)}小时`],
      ['common/spiritStone', '每次产出矿石:', ({ StoneNum }) => StoneNum],
    ],
    goals: (demands) =>
      demands ? [houseGoal(demands.houseLevel), counted('采矿次数：', demands.minings)] : [],
  }),
  tree: landmark({
    title: '钻石树',
    name: '钻石树',
    picture: 'img/mainview/tree_',
    upgrade: 'TreeUp',
    risen: '钻石树升级成功!',
    rows: ({ TreeConfigList }) => TreeConfigList,
    effects: [
      ['house/day', '每日产出次数:', ({ PerDayNum }) => PerDayNum],
      ['mainview/can', '帮好友浇水次数:', ({ WeekFriendWaterNum }) => WeekFriendWaterNum],
      ['common/钻石', '每次产出钻石:', ({ Output }) => Output],
    ],
    goals: (demands) =>
      demands ? [houseGoal(demands.houseLevel), counted('浇水次数：', demands.waterings)] : [],
  }),
} satisfies Record<LandmarkName, unknown>;
