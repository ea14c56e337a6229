import type { GameProgress, LevelResult, RunningGame } from '../../core/gameRecords';
import type { Reward } from '../../core/reward';
import { answerEvent, dataEvent, int, num, op, optional, push, reply, text, textOrInt } from './schema';

/** The best time of a typing practice, and who else was fast. */
export interface TypingRank {
  MinTime: number;
  RankList: { RealName: string; mintime: number; RankNo: number }[];
}

type BestTime = { MinTime: number };

/** Typing training. All times are milliseconds. */
export const finger = {
  Finger_PrizeList: op(
    'Finger.PrizeList',
    { GameMode: text },
    reply<{
      Data: { difficulty: number; score: number }[];
      PassNums: { Difficulty: number; SmallId: number; PassNum: number }[];
    }>(),
  ),
  Finger_PassSumTime: op(
    'Finger.PassSumTime',
    { Difficulty: textOrInt },
    dataEvent<{ MyMinTime?: BestTime; MinTime?: BestTime }>(),
  ),
  Finger_Start: op(
    'Finger.Start',
    { GameMode: text, BigId: int, SmallId: int, Difficulty: int },
    reply<{ Data: RunningGame }>(),
  ),
  Finger_Submit: op('Finger.Submit', { Word: text }, reply<GameProgress & { Result: number }>()),
  Finger_Result: push('Finger.Result', reply<Omit<LevelResult, 'GameWordNum'>>()),
  Finger_ResultUp: op(
    'Finger.ResultUp',
    /** The key practice sends its target's name as `Difficulty`, the keys and answers joined by commas. */
    {
      Difficulty: textOrInt,
      Score: num,
      Words: text,
      Answer: text,
      CostTime: optional(int),
      SmallId: optional(int),
    },
    reply<{ CardNames?: string[]; CostTimeRank?: TypingRank }>(),
  ),
  Finger_RecAwards: op('Finger.RecAwards', {}, answerEvent<{ Data: Reward }>()),
};
