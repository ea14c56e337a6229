import { GameData } from '../core/GameData';
import { DebugManager } from '../net/DebugManager';
import { MessageManager } from '../net/MessageManager';
import type { DataOf, Reply, RequestKey } from '../net/protocol';
import type { PropCount, Space } from '../net/protocol/records';
import { GRANTED, Service, tipRefusal } from './Service';

const MAX_LEVEL = 5;
const next = (level: number) => Math.min(level + 1, MAX_LEVEL);

/** The player's space: house, diamond tree, mine, treasure hunts and diamond bubbles. */
export class HouseService extends Service {
  constructor() {
    super('HouseService');
    this.answer('MySpace_Info', (reply) => {
      if (!reply.Data) DebugManager.reportError(JSON.stringify(reply));
      if (reply.Code === GRANTED) MessageManager.sendMessage('MySpace_Info', reply.Data);
      else tipRefusal(reply);
    });
    this.raise('MySpace_RecMineAwards', 'MySpace_MineResolve');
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

  mySpaceInfo(AccountId: number) {
    this.call('MySpace_Info', { AccountId });
  }

  EventLogs(done?: (events: DataOf<'MySpace_EventLogs'>) => void) {
    this.fetch('MySpace_EventLogs', {}, done);
  }

  /** Waters the tree of an account, also the own one. */
  mySpaceWater(FriendId: number, done?: (reply: Reply<'MySpace_Water'>) => void) {
    this.call('MySpace_Water', { FriendId }, done);
  }

  Mining(done?: (mine: DataOf<'MySpace_Mining'>) => void) {
    this.fetch('MySpace_Mining', {}, done);
  }

  recMineAwards(done?: (reply: Reply<'MySpace_RecMineAwards'>) => void) {
    this.call('MySpace_RecMineAwards', {}, done);
  }

  /** Turns soul stones into money. */
  MineResolve(Props: PropCount[]) {
    this.call('MySpace_MineResolve', { Props });
  }

  Hunt(done?: (data: DataOf<'MySpace_Hunt'>) => void) {
    this.fetch('MySpace_Hunt', {}, done);
  }

  /** The words that open a bubble on the tree of an account. */
  GetStealWords(FriendId: number, done?: (words: DataOf<'MySpace_GetStealWords'>) => void) {
    this.fetch('MySpace_GetStealWords', { FriendId }, done);
  }

  RecStealAward(
    FriendId: number,
    Day: string,
    ErrorWords: string[],
    RightWords: string[],
    done?: (award: DataOf<'MySpace_RecStealAward'>) => void,
  ) {
    this.fetch('MySpace_RecStealAward', { FriendId, Day, ErrorWords, RightWords }, done);
  }

  HouseUp(done?: (reply: Reply<'MySpace_HouseUp'>) => void) {
    this.ask('MySpace_HouseUp', {}, done);
  }

  MineUp(done?: (reply: Reply<'MySpace_MineUp'>) => void) {
    this.ask('MySpace_MineUp', {}, done);
  }

  TreeUp(done?: (reply: Reply<'MySpace_TreeUp'>) => void) {
    this.ask('MySpace_TreeUp', {}, done);
  }

  /** The server only says yes: the new level is counted here, before anybody hears of it. */
  private onUpgrade(key: RequestKey, raise: (space: Space) => void) {
    this.answerGranted(key, (reply, tellCaller) => {
      if (GameData.MySpace) raise(GameData.MySpace);
      tellCaller();
      MessageManager.sendMessage(key, reply);
    });
  }
}
