import type { Reward } from '../../core/reward';
import { int, num, op, reply, text } from './schema';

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
  WorldBoss_Info: op(
    'WorldBoss.Info',
    {},
    /** `BossStatus` holds the words left of "Boss1" to "Boss9". */
    reply<{ Data: { TotalWordNums: number[]; BossStatus: Record<string, number> } }>(),
  ),
  WorldBoss_Get: op(
    'WorldBoss.Get',
    { BossNo: int },
    reply<{
      Data: {
        Game: BossGame;
        RankList: { Rid: number; RealName: string; Num: number }[];
        JoinAwards: Reward;
      };
    }>(),
  ),
  /** `Answer` is "timeout" when the time ran out. */
  WorldBoss_Submit: op(
    'WorldBoss.Submit',
    { Title: text, Answer: text, CostTime: num, BossNo: int },
    reply<{ Data: { Game: BossGame; DamageNum: number } }>(),
  ),
  WorldBoss_RecAwards: op('WorldBoss.RecAwards', { BossNo: int }, reply<{ Data: { Awards: Reward } }>()),
};
