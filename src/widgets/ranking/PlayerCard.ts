import { titles } from '../../core/rules/titles';
import type { MembersOf } from '../../engine/layout/description';
import type { GameNode } from '../../engine/node';
import { stopTweens, tween } from '../../engine/time/tween';
import { Person } from '../../figures/Person';
import { PbServiceManager } from '../../service/PbServiceManager';
import { Friendship } from './Friendship';
import type { playerCard } from './rankingParts';

type View = GameNode & MembersOf<ReturnType<typeof playerCard>>;

/** Between these heights the card leaves the ranking's own close button free, and stays on the stage. */
const HIGHEST = 44;
const LOWEST = 200;
/** So far the ranking moves to the left to make room: card and ranking together stand in the middle. */
const ASIDE = 132;

/** Who a player of the ranking is, beside the row that was tapped. */
export class PlayerCard {
  /** The account that was tapped last. */
  private selectFid = -1;
  private readonly panel = this.ui.otherInfoBox.parent as GameNode;
  private readonly middle = this.panel.x;
  private readonly friendship = new Friendship(this.ui, () => this.showFriendship());

  constructor(private readonly ui: View) {
    ui.closeOhterBtn.on('click', () => this.hide(), ui);
    ui.addFriendBtn.on('click', () => this.friendship.befriend(ui.addFriendBtn, this.selectFid), ui);
  }

  async show(accountId: number, row: GameNode) {
    const { ui } = this;
    this.selectFid = accountId;
    const profile = await PbServiceManager.accountService.accountInfo(ui, { AccountId: accountId });
    // Another player was tapped meanwhile.
    if (!profile?.UserInfo || this.selectFid !== accountId) return;
    const { BigId, RealName } = profile.UserInfo;
    ui.titleTxt.text = RealName;
    ui.islandTxt.text = `${titles.getIslandName(Math.max(Number(BigId), 1)) ?? ''}`;
    ui.wordNumTxt.text = `已学单词：${profile.StudyWord}`;
    ui.roleAniBox.destroyChildren();
    ui.roleAniBox.addChild(new Person(profile.UserInfo, 0.55));
    this.showFriendship();
    this.placeBeside(row);
  }

  hide() {
    this.ui.otherInfoBox.visible = false;
    this.slide(this.middle);
  }

  private placeBeside(row: GameNode) {
    const { otherInfoBox: card } = this.ui;
    const { y, height } = row.rectIn(card.parent);
    card.y = Math.min(Math.max(y + height / 2 - card.height / 2, HIGHEST), LOWEST);
    card.visible = true;
    card.alpha = 0;
    tween(card, { alpha: 1 }, 160);
    this.slide(this.middle - ASIDE);
  }

  private slide(x: number) {
    stopTweens(this.panel);
    tween(this.panel, { x }, 200, { ease: 'quadOut' });
  }

  private showFriendship() {
    this.friendship.show(this.ui.addFriendBtn, this.ui.addFriendTxt, this.selectFid);
  }
}
