import { GameData } from '../core/GameData';
import type { Owner } from '../engine/owner';
import { MessageManager } from '../net/MessageManager';

/** For a red dot at the friends: whether somebody has asked, said yes or written, and the player hasn't seen it yet. */
export function hearFriendNews(owner: Owner, show: (isNew: boolean) => void) {
  let requests = 0;
  let unread = 0;
  for (const news of ['MyFriend_Apply', 'MyFriend_Accept', 'MyFriend_RecMessage'] as const)
    MessageManager.addMessage(news, owner, () => show(true));
  MessageManager.addMessage('MyFriend_ApplyList', owner, (applicants) => {
    requests = applicants?.length ?? 0;
    show(requests + unread + GameData.freindMsgDot > 0);
    GameData.freindMsgDot = 0;
  });
  MessageManager.addMessage('MyFriend_List', owner, (friends) => {
    unread = (friends ?? []).reduce((sum, { UnReadNum }) => sum + UnReadNum, 0);
    show(requests + unread > 0);
  });
}
