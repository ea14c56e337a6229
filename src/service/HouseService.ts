import { GameData } from '../core/GameData';
import type { PropCount, Space } from '../core/serverRecords';
import { DebugManager } from '../net/DebugManager';
import { house } from '../net/protocol/house';
import { type Done, type DoneData, type Failed, GRANTED, refuse, Service } from './Service';

const MAX_LEVEL = 5;
const next = (level: number) => Math.min(level + 1, MAX_LEVEL);

/** The player's space: house, diamond tree, mine, treasure hunts and diamond bubbles. */
export class HouseService extends Service<typeof house> {
  constructor() {
    super('HouseService', house);
    this.answer('MySpace_Info', (reply) => {
      if (!reply.Data) DebugManager.reportError(JSON.stringify(reply));
      if (reply.Code !== GRANTED) return refuse(reply);
    });
    this.onUpgrade('MySpace_HouseUp', (space) => {
      space.HouseId = next(space.HouseId);
    });
    this.onUpgrade('MySpace_MineUp', ({ Mine }) => {
      if (Mine) Mine.Level = next(Mine.Level);
    });
    this.onUpgrade('MySpace_TreeUp', ({ Tree }) => {
      Tree.Level = next(Tree.Level);
    });
  }

  /** The server only says yes: the new level is counted here, before anybody hears of it. */
  private onUpgrade(
    key: 'MySpace_HouseUp' | 'MySpace_MineUp' | 'MySpace_TreeUp',
    rise: (space: Space) => void,
  ) {
    this.answer(key, (_, tellCaller) => {
      if (GameData.MySpace) rise(GameData.MySpace);
      tellCaller();
    });
  }

  mySpaceInfo(AccountId: number, failed?: Failed) {
    this.request('MySpace_Info', { AccountId }, failed);
  }

  EventLogs(done: DoneData<'MySpace_EventLogs'>, failed?: Failed) {
    this.fetch('MySpace_EventLogs', {}, done, failed);
  }

  /** Waters the tree of an account, also the own one. */
  mySpaceWater(FriendId: number, done: Done<'MySpace_Water'>, failed?: Failed) {
    this.call('MySpace_Water', { FriendId }, done, failed);
  }

  Mining(done: DoneData<'MySpace_Mining'>, failed?: Failed) {
    this.fetch('MySpace_Mining', {}, done, failed);
  }

  recMineAwards(done?: Done<'MySpace_RecMineAwards'>, failed?: Failed) {
    this.call('MySpace_RecMineAwards', {}, done, failed);
  }

  /** Turns soul stones into money. */
  MineResolve(Props: PropCount[], failed?: Failed) {
    this.request('MySpace_MineResolve', { Props }, failed);
  }

  Hunt(done: DoneData<'MySpace_Hunt'>, failed?: Failed) {
    this.fetch('MySpace_Hunt', {}, done, failed);
  }

  /** The words that open a bubble on the tree of an account. */
  GetStealWords(FriendId: number, done: DoneData<'MySpace_GetStealWords'>, failed?: Failed) {
    this.fetch('MySpace_GetStealWords', { FriendId }, done, failed);
  }

  RecStealAward(
    FriendId: number,
    Day: string,
    ErrorWords: string[],
    RightWords: string[],
    done: DoneData<'MySpace_RecStealAward'>,
    failed?: Failed,
  ) {
    this.fetch('MySpace_RecStealAward', { FriendId, Day, ErrorWords, RightWords }, done, failed);
  }

  HouseUp(done?: Done<'MySpace_HouseUp'>, failed?: Failed) {
    this.call('MySpace_HouseUp', {}, done, failed);
  }

  MineUp(done?: Done<'MySpace_MineUp'>, failed?: Failed) {
    this.call('MySpace_MineUp', {}, done, failed);
  }

  TreeUp(done?: Done<'MySpace_TreeUp'>, failed?: Failed) {
    this.call('MySpace_TreeUp', {}, done, failed);
  }
}
