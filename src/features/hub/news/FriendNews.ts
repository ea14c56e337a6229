import { Tool } from '../../../app/Tool';
import { MessageManager } from '../../../net/MessageManager';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { hearFriendNews } from '../../../widgets/friendNews';
import type { NewMainViewUI } from '../NewMainViewUI';

/** The red dot of the friends. It lies in the menu, which is told when the dot changes. */
export class FriendNews {
  constructor(ui: NewMainViewUI, changed: () => void) {
    hearFriendNews(this, (isNew) => {
      ui.newMsgPoint.visible = isNew;
      changed();
    });
    MessageManager.addMessage('MyFriend_Accept', this, ({ Msg }) => Msg && Tool.tip(Msg));
  }

  ask() {
    PbServiceManager.friendService.friendApplyList(this);
  }
}
