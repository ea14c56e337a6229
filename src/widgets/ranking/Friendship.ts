import { lockWhile } from '../../app/lockWhile';
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import type { GameNode } from '../../engine/node';
import type { Label } from '../../engine/text/label';
import { MessageManager } from '../../net/MessageManager';
import { PbServiceManager } from '../../service/PbServiceManager';

/** The button beside a player, who may be a friend already, or the player themselves: it says what is true. */
export class Friendship {
  private friends = new Set<number>();

  /** `changed` runs when the friends are known, and when there may be a new one. */
  constructor(
    private readonly screen: GameNode,
    private readonly changed: () => void,
  ) {
    MessageManager.addMessage('MyFriend_ApplyTo', screen, ({ Msg }) => {
      if (Msg) Tool.tip(Msg);
      this.look();
    });
    this.look();
  }

  private async look() {
    const answer = await PbServiceManager.friendService.friendList(this.screen);
    if (!answer?.Data) return;
    this.friends = new Set(answer.Data.map(({ FriendId }) => FriendId));
    this.changed();
  }

  show(button: GameNode, text: Label, accountId: number) {
    const isFriend = this.friends.has(accountId);
    text.text = isOwn(accountId) ? '我自己' : isFriend ? '已是好友' : '添加好友';
    button.gray = isOwn(accountId) || isFriend;
  }

  /** Asks this player to become a friend. */
  befriend(button: GameNode, accountId: number) {
    if (isOwn(accountId)) return Tool.tip('不能添加自己');
    lockWhile(button, PbServiceManager.friendService.friendApplyTo(this.screen, { FriendId: accountId }));
  }
}

const isOwn = (accountId: number) => accountId === GameData.accountInfoModule.accountId;
