import { lockWhile } from '../../app/lockWhile';
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { assign } from '../../engine/assign';
import type { GameNode } from '../../engine/node';
import type { Label } from '../../engine/text/label';
import { setTone } from '../../kit/buttons';
import type { ButtonRunTime } from '../../kit/runTime/ButtonRunTime';
import { COLOR } from '../../kit/style';
import { MessageManager } from '../../net/MessageManager';
import { PbServiceManager } from '../../service/PbServiceManager';

/** The button beside a player. Of a friend, and of the player themselves, it only says so, and looks like a text. */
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

  show(button: ButtonRunTime, text: Label, accountId: number) {
    const isFriend = this.friends.has(accountId);
    const known = isOwn(accountId) ? '我自己' : isFriend && '已是好友';
    button.mouseEnabled = !isFriend;
    assign(text, { text: known || '添加好友', color: known ? COLOR.dark : COLOR.white });
    if (!known) return setTone(button, text, 'green');
    button.skin = '';
    // The text can be read on any ground.
    text.strokeColor = COLOR.white;
  }

  /** Asks this player to become a friend. */
  befriend(button: GameNode, accountId: number) {
    if (isOwn(accountId)) return Tool.tip('不能添加自己');
    lockWhile(button, PbServiceManager.friendService.friendApplyTo(this.screen, { FriendId: accountId }));
  }
}

export const isOwn = (accountId: number) => accountId === GameData.accountInfoModule.accountId;
