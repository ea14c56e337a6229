import { GameData } from '../../../core/GameData';
import { MessageManager } from '../../../net/MessageManager';
import type { Applicant } from '../../../net/protocol/friends';
import { PbServiceManager } from '../../../service/PbServiceManager';
import type { NewMainViewUI } from '../NewMainViewUI';

/** The red dot of the friends: somebody wants to be one, or has written. */
export class FriendNews {
  constructor(private readonly ui: NewMainViewUI) {
    MessageManager.listen('MyFriend_ApplyList', this.count, this);
    MessageManager.listen('MyFriend_Apply', this.light, this);
    MessageManager.listen('MyFriend_RecMessage', this.light, this);
  }

  ask() {
    PbServiceManager.friendService.friendApplyList(this);
  }

  private count(requests?: Applicant[]) {
    this.ui.newMsgPoint.visible = !!requests?.length || GameData.freindMsgDot > 0;
    GameData.freindMsgDot = 0;
  }

  private light() {
    this.ui.newMsgPoint.visible = true;
  }
}
