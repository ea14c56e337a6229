/*
 * Sends the requests for friends, friend requests, stickers and system mail. All but
 * `RecommendList` go out through `request`, so their callers get no answer back and pass at most a
 * `failed`.
 */
import { friend } from '../net/protocol/friend';
import { type DoneData, type Failed, Service } from './Service';

/** Friends, their requests, the sticker chat and the system mail. */
export class FriendService extends Service<typeof friend> {
  constructor() {
    super('FriendService', friend);
  }

  friendList(failed?: Failed) {
    this.request('MyFriend_List', {}, failed);
  }

  friendApplyList(failed?: Failed) {
    this.request('MyFriend_ApplyList', {}, failed);
  }

  friendApplyTo(FriendId: number, failed?: Failed) {
    this.request('MyFriend_ApplyTo', { FriendId }, failed);
  }

  /** `Status` 1 accepts the request, 2 ignores it. */
  friendApplyStatus(Id: number, Status: 1 | 2, failed?: Failed) {
    this.request('MyFriend_ApplyStatus', { Id, Status }, failed);
  }

  friendDel(FriendId: number, failed?: Failed) {
    this.request('MyFriend_Del', { FriendId }, failed);
  }

  /**
   * The caller gets the `Data` directly here. A refusal shows its text and runs `failed` in place
   * of `done`.
   */
  RecommendList(done: DoneData<'MyFriend_Recommend'>, failed?: Failed) {
    this.fetch('MyFriend_Recommend', {}, done, failed);
  }

  /**
   * Asking for a second friend with a new `failed` before the first list arrives drops the earlier
   * `failed`, unless `isAnswer` holds for the path. Both answers are still handled, in the order
   * of the requests.
   */
  friendMsgList(FriendId: number, failed?: Failed) {
    this.request('MyFriend_MsgList', { FriendId }, failed);
  }

  /** Sends a sticker by its number. */
  friendMsgSend(FriendId: number, Message: number, failed?: Failed) {
    this.request('MyFriend_MsgSend', { FriendId, Message }, failed);
  }

  sysMsgList(failed?: Failed) {
    this.request('SysMsg_List', {}, failed);
  }

  sysMsgRecAwards(Id: number, failed?: Failed) {
    this.request('SysMsg_RecAwards', { Id }, failed);
  }
}
