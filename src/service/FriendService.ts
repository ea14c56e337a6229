import type { Recommended } from '../net/protocol/friend';
import { type Failed, Service } from './Service';

/** Friends, their requests, the sticker chat and the system mail. Answers reach the screens as events. */
export class FriendService extends Service {
  constructor() {
    super('FriendService');
    this.raiseData('MyFriend_List', 'MyFriend_ApplyList', 'SysMsg_List');
    this.raise('MyFriend_ApplyTo', 'MyFriend_ApplyStatus', 'MyFriend_Del', 'MyFriend_Apply');
    this.raise('MyFriend_MsgList', 'MyFriend_MsgSend', 'MyFriend_RecMessage', 'SysMsg_RecAwards');
  }

  friendList() {
    this.call('MyFriend_List', {});
  }

  friendApplyList() {
    this.call('MyFriend_ApplyList', {});
  }

  friendApplyTo(FriendId: number) {
    this.call('MyFriend_ApplyTo', { FriendId });
  }

  /** `Status` 1 accepts the request, 2 ignores it. */
  friendApplyStatus(Id: number, Status: 1 | 2) {
    this.call('MyFriend_ApplyStatus', { Id, Status });
  }

  friendDel(FriendId: number) {
    this.call('MyFriend_Del', { FriendId });
  }

  RecommendList(done?: (players: Recommended[]) => void, failed?: Failed) {
    this.fetch('MyFriend_Recommend', {}, done, failed);
  }

  friendMsgList(FriendId: number) {
    this.call('MyFriend_MsgList', { FriendId });
  }

  /** Sends a sticker by its number. */
  friendMsgSend(FriendId: number, Message: number) {
    this.call('MyFriend_MsgSend', { FriendId, Message });
  }

  sysMsgList() {
    this.call('SysMsg_List', {});
  }

  sysMsgRecAwards(Id: number) {
    this.call('SysMsg_RecAwards', { Id });
  }
}
