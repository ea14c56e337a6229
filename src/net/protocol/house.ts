import type { PropGain, Reward } from '../../core/reward';
import type { House } from '../../core/serverRecords';
import { grantedAnswer, grantedData, int, lasting, list, op, reply, text } from './schema';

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

/** The new level. */
interface Risen {
  Level?: number;
}

export const house = {
  /** In their own, players get what the magic pet has found. */
  mySpaceInfo: lasting(op('MySpace.Info', { AccountId: int }, grantedData<House>())),
  EventLogs: op('MySpace.EventLogs', {}, reply<{ Data: HouseEvent[] }>()),
  /** `LevelUpState` 1: the tree rose a level. */
  mySpaceWater: lasting(
    op(
      'MySpace.Water',
      { FriendId: int },
      reply<{ Data: { UpExp: number; LevelUpState: number; TotalWaterNum: number } }>(),
    ),
  ),

  Mining: lasting(op('MySpace.Mining', {}, reply<{ Data: MineTime }>())),
  recMineAwards: lasting(
    op(
      'MySpace.RecMineAwards',
      {},
      reply<{ Data: MineTime & { Props: (PropGain & { Total: number })[]; AddStoneNum: number } }>(),
    ),
  ),
  Hunt: lasting(op('MySpace.Hunt', {}, reply<{ Data: unknown }>())),

  /** The words that open a bubble on the tree of an account. */
  GetStealWords: op(
    'MySpace.GetStealWords',
    { FriendId: int },
    reply<{ Data: { Word: string; Cn: string }[] }>(),
  ),
  RecStealAward: lasting(
    op(
      'MySpace.RecStealAward',
      { FriendId: int, Day: text, ErrorWords: list(text), RightWords: list(text) },
      reply<{ Data: { Awards: Reward; Steal: { LastDiamond: number } } }>(),
    ),
  ),

  HouseUp: lasting(op('MySpace.HouseUp', {}, grantedAnswer<Risen>())),
  MineUp: lasting(op('MySpace.MineUp', {}, grantedAnswer<Risen>())),
  TreeUp: lasting(op('MySpace.TreeUp', {}, grantedAnswer<Risen>())),
};
