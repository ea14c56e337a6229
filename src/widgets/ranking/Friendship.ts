import { lockWhile } from '../../app/lockWhile';
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { assign } from '../../engine/assign';
import type { GameNode } from '../../engine/node';
import type { Label } from '../../engine/text/label';
import type { ButtonRunTime } from '../../kit/runTime/ButtonRunTime';
import { COLOR, TONE } from '../../kit/style';
import { MessageManager } from '../../net/MessageManager';
import { PbServiceManager } from '../../service/PbServiceManager';

/** Without a button around it: a text that can be read on any ground. */
const PLAIN = { color: COLOR.soft, strokeColor: COLOR.white };
const ON_BUTTON = { color: COLOR.white, strokeColor: TONE.green.edge };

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
    const known = isOwn(accountId) ? '我自己' : this.friends.has(accountId) && '已是好友';
    button.skin = known ? '' : TONE.green.skin;
    assign(text, { text: known || '添加好友', ...(known ? PLAIN : ON_BUTTON) });
  }

  /** Asks this player to become a friend. */
  befriend(button: GameNode, accountId: number) {
    if (isOwn(accountId)) return Tool.tip('不能添加自己');
    lockWhile(button, PbServiceManager.friendService.friendApplyTo(this.screen, { FriendId: accountId }));
  }
}

const isOwn = (accountId: number) => accountId === GameData.accountInfoModule.accountId;
