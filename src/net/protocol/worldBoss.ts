import type { Reward } from '../../core/reward';
import { grantedData, int, num, op, read, text } from './schema';

/** How far the player got with one boss, and the options of the next question. */
export interface BossGame {
  BossNo: number;
  /** Any of these words may be asked; none when the boss is beaten. */
  Words: { En: string; Cn: string }[];
  /** Answers of this player; a player who has given one may open the chest of the beaten boss. */
  SubmitNum: number;
  /** Words that the boss has left. */
  LastNum: number;
  /** 0 until the chest was opened. */
  RecFlag: number;
}

export interface BossRank {
  Rid: number;
  RealName: string;
  /** Damage. */
  Num: number;
}

export const worldBoss = {
  BossInfo: read(
    'WorldBoss.Info',
    {},
    /**
     * `BossStatus` holds the words left of "Boss1" to "Boss9". `ChestAt` is the first beaten boss whose chest still waits
     * for the player.
     */
    grantedData<{ TotalWordNums: number[]; BossStatus: Record<string, number>; ChestAt?: number }>(),
  ),
  BossGet: read(
    'WorldBoss.Get',
    { BossNo: int },
    grantedData<{
      Game: BossGame;
      RankList: BossRank[];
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
