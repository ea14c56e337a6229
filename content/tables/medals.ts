import { WordMode, wordModes } from '../../src/core/rules/wordMode';
import type { Medal } from '../../src/core/state/LoadedTables';
import { gameRecords } from '../../src/core/tables/miniGames';
import { rows } from './rows';

const [reading, dictation] = [WordMode.Reading, WordMode.Dictation].map((mode) => wordModes[mode].name);

const others = rows<Medal>(`
#MedalId | #Ce  | Info         | Type
10001    | 300  | 铜牌狩猎者   | ${dictation}
10002    | 900  | 银牌狩猎者   | ${dictation}
10003    | 1200 | 王牌狩猎者   | ${dictation}
10101    | 300  | 普通种树者   | 种树
10102    | 600  | 高级种树者   | 种树
10103    | 900  | 勤奋的种树家 | 种树
10104    | 1200 | 树之妖精     | 种树
10201    | 300  | 普通采矿者   | 采矿
10202    | 600  | 积极采矿者   | 采矿
10203    | 900  | 银杯采矿者   | 采矿
10204    | 1200 | 钻杯采矿者   | 采矿
10301    | 300  | 求学者       | 语法训练
10302    | 600  | 好学者       | 语法训练
10303    | 1200 | 乐学者       | 语法训练
10501    | 300  | 好听的声音   | ${reading}
10502    | 600  | 美妙的声音   | ${reading}
10503    | 900  | 顶级的声音   | ${reading}
10601    | 300  | 一级挑战者   | 挑战次数
10602    | 600  | 二级挑战者   | 挑战次数
10603    | 900  | 三级挑战者   | 挑战次数
10701    | 300  | 一级复习师   | 复习+错词模式
10702    | 600  | 二级复习师   | 复习+错词模式
10703    | 900  | 三级复习师   | 复习+错词模式
11101    | 1500 | 时尚达人     | 服装
11301    | 1500 | 起飞了       | 翅膀
11401    | 1500 | 自然拼读     | 拼读
11501    | 1500 | 指法勋章     | 指法训练
11601    | 300  | 战力勋章     | 战力
`);

const ofGames = gameRecords
  .filter(({ group }) => group)
  .map(({ name, medal: { id, title = name } }) => ({ MedalId: id, Ce: 300, Info: title, Type: '拼读游戏' }))
  .sort((one, other) => one.MedalId - other.MedalId);

/** The medals that can be put on show. */
export const medals: Medal[] = [...others, ...ofGames];
