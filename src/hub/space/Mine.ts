/*
 * Shows the mine of the current space and takes it through starting, counting down and collecting.
 * Drawing reads the mine's record, sets the texts and starts a tick every second while mining
 * runs. The time left is computed from the stored end and the server's time at each tick, so no
 * counter is kept. Starting and collecting therefore write the server's answer into the record
 * first and draw afterwards.
 */
import { lockWhile } from '../../app/lockWhile';
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { serverNow } from '../../core/serverNow';
import { assign } from '../../engine/assign';
import { clock, wallClock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SoundUtil } from '../../sound/SoundUtil';
import { RewardDialog } from '../../widgets/rewards/RewardDialog';
import { END_SIGN_Y } from '../layout/map';
import type { NewMainViewUI } from '../NewMainViewUI';
import { MINING, miningLeft, miningText, upgradeOf } from './landmarks';
import type { Shown } from './Shown';
import { type SpaceMenus, showUpgrade } from './SpaceMenus';

const FINGER_SCALE = 0.18;

/** The mine of the shown space: soul stones after a day of work. */
export class Mine {
  private readonly cart: SkeletonBox;
  private shown?: Shown;
  /**
   * Keeps a second tap from asking for the same reward while the first request is under way.
   */
  private collecting = false;
  private canUpgrade = false;

  constructor(
    private readonly ui: NewMainViewUI,
    private readonly menus: SpaceMenus,
  ) {
    this.cart = ui.aniBox2.addChild(new SkeletonBox('newspine/unlimit/kuangche.sk', 'animation', 0.7, false));
    ui.mineArea.on('click', this.tapped, this);
    ui.mineCollectBtn.on('click', this.startMining, this);
    ui.mineUpBtn.on('click', this.upgrade, this);
  }

  show(shown: Shown) {
    this.shown = shown;
    this.draw();
  }

  /** Opens the menu and points at the way to soul stones. */
  guide() {
    const { guideMineBox, mineMsgBox } = this.ui;
    // The finger is built on the first call and later only made visible again; startMining() hides
    // it.
    if (!guideMineBox.children.length)
      guideMineBox.addChild(new SkeletonBox('spine/dianji.sk', 'animation', FINGER_SCALE));
    this.menus.show(mineMsgBox);
    guideMineBox.visible = true;
  }

  /** Its own level rose, here or in the dialogs of the house. */
  risen(level?: number) {
    const { mine, shown } = this;
    if (!mine || !shown?.isSelf) return;
    // Without a given level it goes up by one: level 2 becomes level 3 with a count of 0. Level 5
    // is the last and stays as it is.
    if (mine.Level < 5) assign(mine, { Level: level ?? mine.Level + 1, TotalRecNum: 0 });
    this.draw();
  }

  private get mine() {
    return this.shown?.space.Mine;
  }

  /**
   * Has three outcomes that callers must keep apart: undefined when there is no mine or no mining
   * was begun, 0 when it is over, and otherwise the seconds that remain.
   */
  private get left() {
    return this.mine && miningLeft(this.mine, serverNow());
  }

  private draw() {
    const { ui, mine, shown } = this;
    // Comes before the early returns, so that the countdown of the space shown before can't go on
    // over one without a mine.
    wallClock.cancel(this.tick, ui);
    ui.mineArea.visible = !!mine;
    if (!mine || !shown) return;
    ui.mineImg.skin = `img/mainview/mine${mine.Level}.png`;
    ui.mineLvTxt.text = `魂石山 ${mine.Level} 级`;
    this.canUpgrade = showUpgrade(
      {
        button: ui.mineUpBtn,
        price: ui.mineUpPrice,
        priceTxt: ui.mineUpNeed,
        done: [ui.mineCountBg, ui.mineCountTxt],
        house: [ui.mineCityBg, ui.minCityTxt],
      },
      upgradeOf(GameData.myspaceData?.MineConfigList, {
        level: mine.Level,
        done: mine.TotalRecNum ?? 0,
        needs: ({ NeedRecNum }) => NeedRecNum,
        house: shown.space.HouseId,
        coins: GameData.userInfoModule.coin,
      }),
    );
    // Called once directly, so that the text is right without waiting a second for the timer.
    this.tick();
    // Both undefined and 0 stop here; the cart and the timer are for mining that still runs.
    if (!this.left) return;
    this.cart.changeAni('animation');
    wallClock.every(1000, this.tick, ui);
  }

  /** Says how long the mining takes; at its end the sign over the mine calls. */
  private readonly tick = () => {
    const { ui, mine, left, shown } = this;
    if (!mine || !shown) return;
    this.say(miningText(mine, left, shown.isSelf));
    // Compared with 0 exactly, because undefined means that nothing was begun and must not raise
    // the sign.
    this.callOut(left === 0);
    if (!left) wallClock.cancel(this.tick, ui);
  };

  private say(text: string) {
    const { mineTimeBg, mineTimeTxt } = this.ui;
    mineTimeTxt.text = text;
    // The text is set first because the background is measured from it: a text 200 wide gives 144.
    mineTimeBg.width = mineTimeTxt.width / 2 + 44;
  }

  private callOut(over: boolean) {
    const { mineEndIcon } = this.ui;
    // Lets only a change through. Otherwise drawing a finished mine again would restart the 1400
    // ms timer and put off the next jump.
    if (over === mineEndIcon.visible) return;
    mineEndIcon.visible = over;
    clock.cancel(jump, mineEndIcon);
    if (over) clock.every(1400, jump, mineEndIcon);
  }

  private tapped() {
    if (!this.shown || GameData.isZozezePlat) return;
    // On the player's own finished mine a tap collects instead of opening the menu. Visitors get
    // the menu even then.
    if (this.shown.isSelf && this.left === 0) return this.collect();
    this.draw();
    this.menus.toggle(this.ui.mineMsgBox);
  }

  private async collect() {
    const { mine } = this;
    if (!mine || this.collecting) return;
    this.collecting = true;
    const mined = (await PbServiceManager.houseService.recMineAwards(this.ui))?.Data;
    // Released before the answer is checked, so that an empty answer still allows another try.
    this.collecting = false;
    if (!mined) return;
    // Without an end time the mine counts as not begun. If it stayed, the time left would remain 0
    // and the next tap would collect again.
    delete mine.AllowedRecTime;
    mine.TotalRecNum = mined.TotalRecNum ?? mine.TotalRecNum;
    this.cart.changeAni('animation', false);
    this.draw();
    this.say(MINING.idle);
    new RewardDialog({ Stone: mined.AddStoneNum }).popup();
  }

  private async startMining() {
    const { mine, shown, ui } = this;
    if (!mine || !shown?.isSelf) return;
    ui.guideMineBox.visible = false;
    // The end time stays in the record until the stones are collected, so a finished mine that is
    // still full can't be started either.
    if (mine.AllowedRecTime) return Tool.tip('当前已处于开采状态');
    const begun = await lockWhile(ui.mineCollectBtn, PbServiceManager.houseService.Mining(ui));
    if (!begun) return;
    const { TotalRecNum, RecNum, AllowedRecTime } = begun.Data;
    // `mine` was taken before the wait, so the answer reaches the right record even if another
    // space is shown by now.
    assign(mine, { TotalRecNum, RecNum, AllowedRecTime });
    this.draw();
    // No end time means that no mining began, so the sounds and the tip are left out.
    if (!AllowedRecTime) return;
    for (const sound of ['mineclick', 'minesound']) SoundUtil.playLocalSound(`sound/${sound}.wav`);
    Tool.tip('开始采矿了');
  }

  private async upgrade() {
    if (!this.shown?.isSelf || !this.canUpgrade) return;
    const answer = await lockWhile(this.ui.mineUpBtn, PbServiceManager.houseService.MineUp(this.ui));
    if (answer) Tool.tip('矿山升级成功!');
  }
}

/**
 * Runs with the sign as `this`. It is one shared function, so that callOut() can cancel the same
 * one it started.
 */
function jump(this: { y: number }) {
  tween(this, { y: END_SIGN_Y - 18 }, 180, {
    ease: 'quadOut',
    // Rising takes 180 ms and falling 500 ms, which leaves 720 ms of rest in each round of 1400
    // ms. The heights are fixed, so repeated jumps don't drift.
    done: () => tween(this, { y: END_SIGN_Y }, 500, { ease: 'bounceOut' }),
  });
}
