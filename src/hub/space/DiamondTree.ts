/*
 * Shows the tree of the current space with its level, water count and upgrade price, and handles
 * watering and upgrading. Showing a space or raising the level replants the figure and redraws the
 * texts. Watering waits for the server, stores the new total in the space and then plays the can
 * and the tree in turn. Since another space may appear meanwhile, the shown space is compared
 * after the request and the figure after the can.
 */
import { lockWhile } from '../../app/lockWhile';
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { assign } from '../../engine/assign';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SoundUtil } from '../../sound/SoundUtil';
import type { NewMainViewUI } from '../NewMainViewUI';
import { upgradeOf } from './landmarks';
import type { Shown } from './Shown';
import { type SpaceMenus, showUpgrade } from './SpaceMenus';

/** The diamond tree of the shown space, which the player and friends may water. */
export class DiamondTree {
  private readonly can: SkeletonBox;
  private figure?: SkeletonBox;
  private shown?: Shown;
  /**
   * Set from the tap until the leaves have stopped shaking, or until the request brings no answer.
   * Planting another tree clears it as well.
   */
  private isWatering = false;
  /**
   * Worked out by draw(); upgrade() relies on the latest result.
   */
  private canUpgrade = false;

  constructor(
    private readonly ui: NewMainViewUI,
    private readonly menus: SpaceMenus,
  ) {
    this.can = ui.kattleBox.addChild(new SkeletonBox('img/house/JiaoSui.sk', 'jiaoshui', 0.4, false));
    ui.treeArea.on('click', this.tapped, this);
    ui.waterBtn.on('click', this.water, this);
    ui.treeUpBtn.on('click', this.upgrade, this);
  }

  show(shown: Shown) {
    this.shown = shown;
    this.plant();
    this.draw();
  }

  /** Its own level rose, here or in the dialogs of the house. */
  risen(level?: number) {
    const { shown } = this;
    if (!shown?.isSelf) return;
    const { Tree } = shown.space;
    // Without a given level it goes up by one: level 3 becomes level 4 with no waterings. A tree
    // on level 5 keeps its numbers.
    if (Tree.Level < 5) assign(Tree, { Level: level ?? Tree.Level + 1, TotalWaterNum: 0 });
    this.plant();
    this.draw();
  }

  /** A can that was pouring is put away: it watered the tree before this one. */
  private plant() {
    const { Level } = this.tree;
    this.isWatering = false;
    this.ui.kattleBox.visible = false;
    // The old figure has to go first, or two trees would stand in the same box.
    this.figure?.destroy();
    const file = `newspine/unlimit/ShuRen0${Level}.sk`;
    this.figure = this.ui.treeAniBox.addChild(new SkeletonBox(file, '1', Level < 5 ? 0.9 : 0.7));
  }

  private get tree() {
    // Stands in until a space is shown, so that the level can be read without a check.
    return this.shown?.space.Tree ?? { Level: 1, TotalWaterNum: 0 };
  }

  private draw() {
    const { ui, shown } = this;
    if (!shown) return;
    const { Level, TotalWaterNum } = this.tree;
    ui.treeLvTxt.text = `钻石树 ${Level} 级`;
    this.canUpgrade = showUpgrade(
      {
        button: ui.treeUpBtn,
        price: ui.treeUpNeed,
        priceTxt: ui.treeupPrice,
        done: [ui.waterCountBg, ui.waterCountTxt],
        house: [ui.treeCityBg, ui.treeCityTxt],
      },
      upgradeOf(GameData.myspaceData?.TreeConfigList, {
        level: Level,
        done: TotalWaterNum,
        // The rows begin with level 1, so index 2 holds what a tree on level 2 needs to reach
        // level 3.
        needs: ({ NeedWaterNum }) => NeedWaterNum,
        house: shown.space.HouseId,
        coins: GameData.userInfoModule.coin,
      }),
    );
  }

  private tapped() {
    if (!this.shown || GameData.isZozezePlat) return;
    // Coins may have changed since the last drawing, and with them whether the upgrade is
    // possible.
    this.draw();
    this.menus.toggle(this.ui.treeMsgBox);
  }

  private async water() {
    const { shown } = this;
    if (!shown || this.isWatering) return;
    this.isWatering = true;
    const FriendId = shown.owner.AccountId;
    const watered = await PbServiceManager.houseService.mySpaceWater(this.ui, { FriendId });
    // Another space came during the wait. Its show() has already reset the flag through plant(),
    // so this late answer must leave the flag alone.
    if (shown !== this.shown) return;
    // Success keeps the flag set until pour() ends; an empty answer frees it for another try.
    this.isWatering = !!watered;
    if (!watered) return;
    shown.space.Tree.TotalWaterNum = watered.Data.TotalWaterNum;
    SoundUtil.playLocalSound('sound/water.wav');
    Tool.tip('浇水成功');
    this.pour();
  }

  /** First the can, then the tree shakes its leaves. */
  private pour() {
    const { figure, ui } = this;
    ui.kattleBox.visible = true;
    this.can.changeAni('jiaoshui', false, () => {
      // The tree was replaced while the can poured, and plant() has already hidden the can.
      if (figure !== this.figure) return;
      ui.kattleBox.visible = false;
      this.draw();
      figure?.changeAni('2', false, () => {
        figure.changeAni('1');
        this.isWatering = false;
      });
    });
  }

  private async upgrade() {
    if (!this.shown?.isSelf || !this.canUpgrade) return;
    // The level isn't changed here; that is the work of risen().
    const answer = await lockWhile(this.ui.treeUpBtn, PbServiceManager.houseService.TreeUp(this.ui));
    if (answer) Tool.tip('钻石树升级成功!');
  }
}
