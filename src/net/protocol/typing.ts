import type { GameProgress, LevelResult, RunningGame } from '../../core/gameRecords';
import type { Reward } from '../../core/reward';
import {
  answerEvent,
  grantedAnswer,
  int,
  num,
  op,
  optional,
  push,
  quiet,
  quietEvent,
  read,
  reply,
  text,
  textOrInt,
} from './schema';

/** The best time of a typing practice, and other fast players. */
export interface TypingRank {
  MinTime: number;
  RankList: { RealName: string; mintime: number; RankNo: number }[];
}

type BestTime = { MinTime: number };

/** Typing training. All times are milliseconds. */
export const typing = {
  fingerPrizeListRequest: read(
    'Finger.PrizeList',
    { GameMode: text },
    grantedAnswer<{
      Data: { difficulty: number; score: number }[];
      PassNums: { Difficulty: number; SmallId: number; PassNum: number }[];
      /** The treasure was taken. */
      IsRewarded?: boolean;
    }>(),
    'FINGER_PRIZELIST_RESPONSE_MSG',
  ),
  passSumTime: read(
    'Finger.PassSumTime',
    { Difficulty: textOrInt },
    reply<{ Data: { MyMinTime?: BestTime; MinTime?: BestTime } }>(),
  ),
  fingerStartRequest: read(
    'Finger.Start',
    { GameMode: text, BigId: int, SmallId: int, Difficulty: int },
    answerEvent<{ Data: RunningGame }>(),
    'FINGER_START_RESPONSE_MSG',
  ),
  fingerSubmitRequest: op(
    'Finger.Submit',
    { Word: text },
    quietEvent<GameProgress & { Result: number }>(),
    'FINGER_SUBMIT_RESPONSE_MSG',
  ),
  fingerResult: push('Finger.Result', quiet<Omit<LevelResult, 'GameWordNum'>>()),
  fingerResultUpRequest: op(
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
    grantedAnswer<{ CardNames?: string[]; CostTimeRank?: TypingRank }>(),
    'FINGER_RESULTUP_RESPONSE_MSG',
  ),
  recAwards: op('Finger.RecAwards', {}, reply<{ Data: Reward }>()),
};
