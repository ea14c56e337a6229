/*
 * Runs the mine of the shown space: its picture, menu, work and yield. `show` keeps the space,
 * draws it and hands it to `Mining`, which reports the time through `tell`; from there the
 * countdown, the sign and the collect button are set. When the player's own mine is done, a tap on
 * it or on the button collects; otherwise the tap toggles the menu and the button begins the work.
 * `draw` leaves its verdict in `canUpgrade` for the upgrade button.
 */
import { lockWhile } from '../../../app/lockWhile';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { partOf } from '../../../engine/layout/named';
import { tappedOnce } from '../../../engine/pointer';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { RewardDialog } from '../../../widgets/rewards/RewardDialog';
import { Mining } from '../../../widgets/space/Mining';
import type { Shown } from '../../../widgets/space/Shown';
import { END_SIGN_Y } from '../layout/map';
import { MINE } from '../layout/spaceMenus';
import type { NewMainViewUI } from '../NewMainViewUI';
import { upgradeOf } from './landmarks';
import { type SpaceMenus, showUpgrade } from './SpaceMenus';

/** The mine of the shown space: soul stones after a day of work. */
export class Mine {
  private readonly cart: SkeletonBox;
  private readonly mining: Mining;
  private shown?: Shown;
  private canUpgrade = false;

  constructor(
    private readonly ui: NewMainViewUI,
    private readonly menus: SpaceMenus,
  ) {
    this.cart = ui.aniBox2.addChild(new SkeletonBox('newspine/unlimit/kuangche.sk', 'animation', 0.7, false));
    this.mining = new Mining(ui, (text, left) => this.tell(text, left));
    ui.mineArea.on('click', this.tapped, this);
    ui.mineCollectBtn.on('click', this.startMining, this);
    ui.mineUpBtn.on('click', this.upgrade, this);
  }

  show(shown: Shown) {
    this.shown = shown;
    this.draw();
    this.work();
  }

  private get mine() {
    return this.shown?.space.Mine;
  }

  /** Also when its level rose, here or in the dialogs of the house. */
  draw() {
    const { ui, mine, shown } = this;
    // A space without a mine loses its tap area, and nothing else is drawn.
    ui.mineArea.visible = !!mine;
    if (!mine || !shown) return;
    ui.mineImg.skin = ui.minePortrait.skin = `img/mainview/mine${mine.Level}.png`;
    ui.mineCollectBtn.disabled = !shown.isSelf;
    ui.mineLvTxt.text = `魂石山 ${mine.Level} 级`;
    this.canUpgrade = showUpgrade(
      partOf(ui, MINE),
      upgradeOf(GameData.myspaceData?.MineConfigList, mine.Level, 'minings', shown.space),
      shown.isSelf,
    );
  }

  /** The cart rolls while somebody works; at the end the sign over the mine calls. */
  private work() {
    if (this.shown) this.mining.show(this.shown);
    if (this.mining.left) this.cart.changeAni('animation');
  }

  private tell(text: string, left?: number) {
    this.say(text);
    // A missing `left` is not the same as 0: 0 raises the sign and `undefined` does not, though
    // both offer the button unless the mine is used up. With 500 there is neither sign nor offer.
    this.callOut(left === 0);
    this.menus.offer(this.ui.mineCollectBtn, !left && !this.mining.isUsedUp);
  }

  private say(text: string) {
    const { mineTimeBg, mineTimeTxt } = this.ui;
    mineTimeTxt.text = text;
    // A text 120 wide gives a plate of 60 + 44 = 104.
    mineTimeBg.width = mineTimeTxt.width / 2 + 44;
  }

  private callOut(over: boolean) {
    const { mineEndIcon } = this.ui;
    // Reports may repeat the same state; passing them over keeps running jumps from being
    // scheduled anew.
    if (over === mineEndIcon.visible) return;
    mineEndIcon.visible = over;
    clock.cancel(jump, mineEndIcon);
    // One jump takes 180 + 500 ms, so the sign rests for about 720 ms before the next.
    if (over) clock.every(1400, jump, mineEndIcon);
  }

  private tapped() {
    if (!this.shown || GameData.isZozezePlat) return;
    tappedOnce();
    if (this.shown.isSelf && this.mining.isDone) return this.collect();
    this.draw();
    this.menus.toggle(this.ui.mineMsgBox);
  }

  private async collect() {
    const mined = await this.mining.collect();
    // When nothing was collected, the cart and the menu stay as they are and no reward is shown.
    if (!mined) return;
    this.cart.changeAni('animation', false);
    this.draw();
    new RewardDialog({ Stone: mined.AddStoneNum, Props: mined.Props }).popup();
  }

  private async startMining() {
    // The work has ended while the menu was open.
    if (this.shown?.isSelf && this.mining.isDone) return this.collect();
    await lockWhile(this.ui.mineCollectBtn, this.mining.begin());
    this.draw();
    // Read after the request has ended, so the cart rolls only if there is work time left.
    if (this.mining.left) this.cart.changeAni('animation');
  }

  private async upgrade() {
    if (!this.canUpgrade) return;
    const answer = await lockWhile(this.ui.mineUpBtn, PbServiceManager.houseService.MineUp(this.ui));
    if (answer) Tool.tip('矿山升级成功!');
  }
}

/**
 * Runs with the sign as `this`. Being one shared function, it is the same reference for
 * `clock.every` and `clock.cancel`, which a closure made on each call would not be.
 */
function jump(this: { y: number }) {
  tween(this, { y: END_SIGN_Y - 18 }, 180, {
    ease: 'quadOut',
    // The way back ends at the fixed height and not at 18 from wherever the sign was, so repeated
    // jumps don't drift.
    done: () => tween(this, { y: END_SIGN_Y }, 500, { ease: 'bounceOut' }),
  });
}
