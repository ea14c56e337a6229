import type { PropGain, Reward } from '../../core/reward';
import type { Bubble, House } from '../../core/serverRecords';
import type { Meant } from '../../core/wordRecords';
import {
  answerEvent,
  elsewhere,
  grantedAnswer,
  grantedData,
  int,
  list,
  op,
  push,
  read,
  record,
  reply,
  spend,
  text,
} from './schema';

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
  /** In their own space, players get what the magic pet has found. */
  mySpaceInfo: op('MySpace.Info', { AccountId: int }, grantedData<House>()),
  EventLogs: read('MySpace.EventLogs', {}, reply<{ Data: HouseEvent[] }>()),
  /** `LevelUpState` 1: the tree rose a level. */
  mySpaceWater: spend(
    'MySpace.Water',
    { FriendId: int },
    reply<{ Data: { UpExp: number; LevelUpState: number; TotalWaterNum: number } }>(),
  ),

  Mining: spend('MySpace.Mining', {}, grantedAnswer<{ Data: MineTime }>()),
  recMineAwards: op(
    'MySpace.RecMineAwards',
    {},
    reply<{ Data: MineTime & { Props: (PropGain & { Total: number })[]; AddStoneNum: number } }>(),
  ),
  Hunt: spend('MySpace.Hunt', {}, reply<{ Data: unknown }>()),

  /** The words that open a bubble on the tree of an account. */
  GetStealWords: read(
    'MySpace.GetStealWords',
    { FriendId: int },
    reply<{ Data: (Meant & { Word: string })[] }>(),
  ),
  RecStealAward: op(
    'MySpace.RecStealAward',
    { FriendId: int, Day: text, ErrorWords: list(text), RightWords: list(text) },
    reply<{ Data: { Awards: Reward; Steal: { LastDiamond: number } } }>(),
  ),
  /** A friend took diamonds of the player's tree: what is left of the bubble. */
  mySpacePicked: push('MySpace.Picked', grantedData<Bubble>()),

  HouseUp: spend('MySpace.HouseUp', {}, grantedAnswer<Risen>()),
  MineUp: spend('MySpace.MineUp', {}, grantedAnswer<Risen>()),
  TreeUp: spend('MySpace.TreeUp', {}, grantedAnswer<Risen>()),

  /** Takes soul stones apart. */
  MineResolve: elsewhere(
    op('MySpace.MineResolve', { Props: list(record({ PropId: int, Num: int })) }, answerEvent()),
  ),
};
