import { GameData } from '../../../core/GameData';
import { MessageManager } from '../../../net/MessageManager';
import { TestDis } from '../../../net/TestDis';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { mayInvite } from '../entries/guards';
import type { NewMainViewUI } from '../NewMainViewUI';
import { giftOfDay } from './giftOfDay';

const NOT_CLAIMED = 0;

/** The gift of the day, and the one for players whom a friend has brought. */
export class Gifts {
  private isShown = false;

  constructor(private readonly ui: NewMainViewUI) {
    TestDis.AddNotice('openMonthGift', this, this.beginMonth);
    MessageManager.addMessage('Act_RecAwards', this, this.claimed);
    MessageManager.addMessage('ACCOUNT_INIT_RESPONSE_MSG', this, this.greetedAgain);
    this.show();
  }

  /** The button of a gift that is ready. */
  show() {
    this.isShown = true;
    const gift = GameData.isZozezePlat ? undefined : giftOfDay(GameData.newbieGiftData);
    for (const name of ['newbiegiftBtn', 'dakaBtn'] as const) {
      const button = this.ui[name];
      button.visible = name === gift?.button;
      const dot = button.child('newFlag');
      if (dot && gift?.ready) dot.visible = true;
    }
    return gift?.ready ? gift.button : undefined;
  }

  /** A game that has slept through the night has the gift of a new day. */
  private greetedAgain() {
    if (this.isShown) this.show();
  }

  /** An invited player is welcomed with a gift, once. */
  async isWelcomeDue() {
    if (!mayInvite()) return false;
    const gift = (await PbServiceManager.activityService.getInviteeRewards(this))?.Data;
    return gift?.is_claimed === NOT_CLAIMED;
  }

  private claimed() {
    for (const button of [this.ui.newbiegiftBtn, this.ui.dakaBtn]) {
      const dot = button.child('newFlag');
      if (dot) dot.visible = false;
    }
  }

  private beginMonth() {
    this.ui.newbiegiftBtn.visible = false;
    this.ui.dakaBtn.visible = true;
  }
}
