import type { MagicPet, SpaceLevels } from '../../src/core/state/LoadedTables';
import { rows } from './rows';

/** What each level of main city, mine and diamond tree gives, and what it takes to get there. */
export const homeLevels: SpaceLevels = {
  HouseConfigList: rows(`
#Level | #StaminaLimit | #NeedCoin | #NeedUserLevel
1      | 50            | 0         | 0
2      | 55            | 100000    | 15
3      | 60            | 150000    | 20
4      | 65            | 200000    | 25
5      | 70            | 300000    | 35
`),
  MineConfigList: rows(`
#Level | #WeekTrappersNum | #TrappersMinute | #StoneNum | #NeedHouseLevel | #NeedRecNum | #NeedCoin
1      | 2                | 1440            | 200       | 1               | 0           | 0
2      | 2                | 1440            | 250       | 2               | 2           | 100000
3      | 3                | 1440            | 300       | 3               | 6           | 150000
4      | 3                | 1440            | 400       | 4               | 15          | 200000
5      | 3                | 1440            | 500       | 5               | 24          | 300000
`),
  TreeConfigList: rows(`
#Level | #PerDayNum | #WeekFriendWaterNum | #Output | #OutputTime | #NeedWaterNum | #NeedHouseLevel | #NeedCoin
1      | 1          | 1                   | 20      | 1440        | 0             | 1               | 0
2      | 1          | 2                   | 30      | 1440        | 5             | 2               | 100000
3      | 1          | 3                   | 40      | 1440        | 15            | 3               | 150000
4      | 1          | 4                   | 50      | 1440        | 40            | 4               | 200000
5      | 1          | 5                   | 60      | 1440        | 60            | 5               | 300000
`),
};

/** The magic pets of the house and what they grow into. */
export const magicPets: MagicPet[] = rows(`
PropId | Name     | Level | NextPropId | Coin  | UserLevel | RoleLevel
3000   | 蘑菇仔   | 1     | 0          | 0     | 0         | 0
3001   | 啄木鸟   | 1     | 0          | 0     | 0         | 0
3002   | 椰树仔   | 1     | 0          | 0     | 0         | 0
3056   | 蜘蛛仔   | 1     | 3156       | 30000 | 20        | 3
3055   | 星空仔   | 1     | 3155       | 30000 | 20        | 3
3054   | 小狼仔   | 1     | 3154       | 30000 | 20        | 3
3053   | 犀牛仔   | 1     | 3153       | 30000 | 20        | 3
3052   | 鸟儿仔   | 1     | 3152       | 30000 | 20        | 3
3051   | 榴莲仔   | 1     | 3151       | 30000 | 20        | 3
3050   | 花儿仔   | 1     | 3150       | 30000 | 20        | 3
3150   | 花仙子   | 2     | 0          | 0     | 0         | 0
3151   | 伤心榴莲 | 2     | 0          | 0     | 0         | 0
3154   | 灰尾狼   | 2     | 0          | 0     | 0         | 0
3156   | 六角蛛   | 2     | 0          | 0     | 0         | 0
3152   | 猫鹦鹉   | 2     | 3252       | 50000 | 30        | 4
3153   | 岩犀牛   | 2     | 3253       | 50000 | 30        | 4
3155   | 星空女巫 | 2     | 3255       | 50000 | 30        | 4
3252   | 眼罩鹦鹉 | 3     | 0          | 0     | 0         | 0
3253   | 岩甲犀牛 | 3     | 0          | 0     | 0         | 0
3255   | 星空女王 | 3     | 0          | 0     | 0         | 0
`);
