import type { PropGain, Reward } from '../../core/reward';
import type { House } from '../../core/serverRecords';
import { answerEvent, dataEvent, grantedAnswer, int, list, op, record, reply, text, unused } from './schema';

/** What a visitor did: 2 watered the tree, 3 took diamonds. */
export interface HouseEvent {
  accountid: number;
  RealName: string;
  EventType: 2 | 3;
  CreateTime: string;
}

interface MineTime {
  AllowedRecTime?: string;
  RecNum: number;
  TotalRecNum?: number;
}

export const house = {
  MySpace_Info: op('MySpace.Info', { AccountId: int }, dataEvent<House>()),
  MySpace_EventLogs: op('MySpace.EventLogs', {}, reply<{ Data: HouseEvent[] }>()),
  /** `LevelUpState` 1: the tree rose a level. */
  MySpace_Water: op(
    'MySpace.Water',
    { FriendId: int },
    reply<{ Data: { UpExp: number; LevelUpState: number; TotalWaterNum: number } }>(),
  ),

  MySpace_Mining: op('MySpace.Mining', {}, reply<{ Data: MineTime }>()),
  MySpace_RecMineAwards: op(
    'MySpace.RecMineAwards',
    {},
    answerEvent<{ Data: MineTime & { Props: (PropGain & { Total: number })[]; AddStoneNum: number } }>(),
  ),
  MySpace_MineResolve: op(
    'MySpace.MineResolve',
    { Props: list(record({ PropId: int, Num: int })) },
    answerEvent(),
  ),
  MySpace_Hunt: op('MySpace.Hunt', {}, reply<{ Data: unknown }>()),

  MySpace_GetStealWords: op(
    'MySpace.GetStealWords',
    { FriendId: int },
    reply<{ Data: { Word: string; Cn: string }[] }>(),
  ),
  MySpace_RecStealAward: op(
    'MySpace.RecStealAward',
    { FriendId: int, Day: text, ErrorWords: list(text), RightWords: list(text) },
    reply<{ Data: { Awards: Reward; Steal: { LastDiamond: number } } }>(),
  ),

  MySpace_HouseUp: op('MySpace.HouseUp', {}, grantedAnswer()),
  MySpace_MineUp: op('MySpace.MineUp', {}, grantedAnswer()),
  MySpace_TreeUp: op('MySpace.TreeUp', {}, grantedAnswer()),
  MySpace_OpenMine: unused('MySpace.OpenMine'),
};
