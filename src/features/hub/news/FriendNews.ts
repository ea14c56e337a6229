import { GameData } from '../../../core/GameData';
import { MessageManager } from '../../../net/MessageManager';
import type { Applicant } from '../../../net/protocol/friends';
import { PbServiceManager } from '../../../service/PbServiceManager';
import type { NewMainViewUI } from '../NewMainViewUI';

/** The red dot of the friends: somebody wants to be a friend, or has written. */
export class FriendNews {
  constructor(private readonly ui: NewMainViewUI) {
    MessageManager.addMessage('MyFriend_ApplyList', this, this.count);
    MessageManager.addMessage('MyFriend_Apply', this, this.light);
    MessageManager.addMessage('MyFriend_RecMessage', this, this.light);
  }

  ask() {
    PbServiceManager.friendService.friendApplyList(this);
  }

  private count(requests: Applicant[] | null) {
    this.ui.newMsgPoint.visible = !!requests?.length || GameData.freindMsgDot > 0;
    GameData.freindMsgDot = 0;
  }

  private light() {
    this.ui.newMsgPoint.visible = true;
  }
}
