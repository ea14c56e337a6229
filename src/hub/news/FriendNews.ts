/*
 * Drives one dot of the main view through message listeners: a request list decides it afresh,
 * while news of a request or message just switches it on. What the call in ask() returns is not
 * used here.
 */
import { GameData } from '../../core/GameData';
import { MessageManager } from '../../net/MessageManager';
import type { PayloadOf } from '../../net/payloads';
import { PbServiceManager } from '../../service/PbServiceManager';
import type { NewMainViewUI } from '../../ui/common/NewMainViewUI';

/** The red dot of the friends: somebody wants to be one, or has written. */
export class FriendNews {
  constructor(private readonly ui: NewMainViewUI) {
    MessageManager.listen('MyFriend_ApplyList', ui.name, this.count, this);
    for (const news of ['MyFriend_Apply', 'MyFriend_RecMessage'])
      MessageManager.listen(news, ui.name, this.light, this);
  }

  ask() {
    PbServiceManager.friendService.friendApplyList();
  }

  private count(requests: PayloadOf<'MyFriend_ApplyList'>) {
    // A missing list counts as empty, so the counter then decides alone. It is cleared after this
    // reading, not before.
    this.ui.newMsgPoint.visible = !!requests?.length || GameData.freindMsgDot > 0;
    GameData.freindMsgDot = 0;
  }

  private light() {
    this.ui.newMsgPoint.visible = true;
  }
}
