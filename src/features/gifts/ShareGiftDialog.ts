/*
 * Asks the service for the invited friends, counts those already paid for and those waiting, and
 * derives the texts and the visible button from these two numbers. A claim settles what is due at
 * once and moves it from waiting to paid without asking for the list again.
 */
import { keepFit } from '../../app/fit';
import { lockWhile } from '../../app/lockWhile';
import { openScreen } from '../../app/openScreen';
import { showHelp } from '../../app/showHelp';
import { ImgUtil } from '../../figures/ImgUtil';
import type { Invitation } from '../../net/protocol/gifts';
import { PbServiceManager } from '../../service/PbServiceManager';
import { ShareGiftDialogUI } from './ShareGiftDialogUI';
import { ShareToFriendDialog } from './ShareToFriendDialog';

/** The reward that friends bring, and for how many of them. */
const FOR_FRIENDS = 100;
/**
 * Friends beyond this number still count as registered but bring nothing.
 */
const MOST = 10;
const FRAGMENT = 20;
/**
 * Two friends make 60000 coins and 20 fragments.
 */
const rewardOf = (friends: number) => ({ coins: 30_000 * friends, fragments: 10 * friends });

const isPaid = ({ inviter_reward_status }: Invitation) => inviter_reward_status === 1;

/** Friends whom the player has brought, and what they bring the player. */
export class ShareGiftDialog extends ShareGiftDialogUI {
  private paid = 0;
  private waiting = 0;

  constructor() {
    super();
    this.name = 'ShareGiftDialog';
    this.popupEffect = this.closeEffect = null;
    keepFit(this);
    this.chipImg.skin = ImgUtil.getPropImgUrl(FRAGMENT);
    this.closeBtn.on('click', this.close, this);
    this.explainBtn.on('click', () => showHelp('邀请规则说明'), this);
    this.inviteBtn.on('click', () => new ShareToFriendDialog().popup(), this);
    this.getRewardBtn.on('click', this.claim, this);
    this.ask();
  }

  private async ask() {
    const status = await PbServiceManager.activityService.getInviteStatus(this);
    if (status) this.showFriends(status.invite_data ?? []);
  }

  /**
   * A friend counts as waiting only with a status above zero. A missing status becomes NaN, which
   * fails the comparison.
   */
  showFriends(friends: readonly Invitation[]) {
    this.paid = friends.filter(isPaid).length;
    this.waiting = friends.filter((friend) => !isPaid(friend) && Number(friend.status) > 0).length;
    this.showSums();
  }

  /**
   * With 8 paid and 5 waiting only 2 are due, as 10 - 8 is less than 5. The outer bound keeps it
   * at zero should more than ten be paid.
   */
  private get due() {
    return Math.max(Math.min(this.waiting, MOST - this.paid), 0);
  }

  private showSums() {
    const { due, paid, waiting } = this;
    // With nothing due the text shows what one friend would bring, beside the button to invite.
    const next = rewardOf(due || 1);
    const had = rewardOf(paid);
    this.inviteRewardTxt.text = `金币${next.coins}+万能碎片x${next.fragments}`;
    this.inviteBtn.visible = !due;
    this.getRewardBtn.visible = due > 0;
    this.registSuccTxt.text = `${paid + waiting}`;
    this.rewardGoldTxt.text = `${had.coins}`;
    this.rewardChipTxt.text = `${had.fragments}`;
  }

  private async claim() {
    // Read before the request, so that the sums and the reward shown rest on the same number even
    // if the counts change meanwhile.
    const { due } = this;
    const { activityService } = PbServiceManager;
    const asked = activityService.InviterRewardClaimReward(this, { rewardType: FOR_FRIENDS });
    if (!(await lockWhile(this.getRewardBtn, asked))) return;
    this.paid += due;
    this.waiting -= due;
    this.showSums();
    const { coins, fragments } = rewardOf(due);
    openScreen('RewardDialog', { Coin: coins, Props: [{ PropID: FRAGMENT, Change: fragments }] });
  }
}
