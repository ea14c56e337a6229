import type { Reward } from '../../core/reward';
import { grantedData, int, num, op, text } from './schema';

/** How far the player got with one boss, and the options of the next question. */
export interface BossGame {
  BossNo: number;
  Words: { En: string; Cn: string }[];
  SubmitNum: number;
  /** Words that the boss has left. */
  LastNum: number;
  RecFlag: number;
}

export const worldBoss = {
  BossInfo: op(
    'WorldBoss.Info',
    {},
    /** `BossStatus` holds the words left of "Boss1" to "Boss9". */
    grantedData<{ TotalWordNums: number[]; BossStatus: Record<string, number> }>(),
  ),
  BossGet: op(
    'WorldBoss.Get',
    { BossNo: int },
    grantedData<{
      Game: BossGame;
      RankList: { Rid: number; RealName: string; Num: number }[];
      JoinAwards: Reward;
    }>(),
  ),
  /** `Answer` is "timeout" when the time ran out. */
  BossSubmit: op(
    'WorldBoss.Submit',
    { Title: text, Answer: text, CostTime: num, BossNo: int },
    grantedData<{ Game: BossGame; DamageNum: number }>(),
  ),
  RecAwards: op('WorldBoss.RecAwards', { BossNo: int }, grantedData<{ Awards: Reward }>()),
};
