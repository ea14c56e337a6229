/*
 * Draws the diamond tree of the shown space and handles its watering and upgrade. `show` stores
 * the space, then plants the figure and draws the menu; `risen` repeats both for a new level in
 * the same space. Each draw also settles `canUpgrade` and whether water is offered, so a tap
 * redraws before it toggles the menu. The watering itself runs in `Watering`, which calls back to
 * `shake`.
 */
import { lockWhile } from '../../../app/lockWhile';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { takesWater } from '../../../core/rules/landmarks';
import { Goal } from '../../../core/rules/weekGoals';
import { partOf } from '../../../engine/layout/named';
import { tappedOnce } from '../../../engine/pointer';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { PbServiceManager } from '../../../service/PbServiceManager';
import type { Shown } from '../../../widgets/space/Shown';
import { Watering } from '../../../widgets/space/Watering';
import { TREE, WATERING } from '../layout/spaceMenus';
import type { NewMainViewUI } from '../NewMainViewUI';
import { upgradeOf } from './landmarks';
import { type SpaceMenus, showUpgrade } from './SpaceMenus';

/** The diamond tree of the shown space, which the player and friends may water. */
export class DiamondTree {
  private readonly watering: Watering;
  private figure?: SkeletonBox;
  private shown?: Shown;
  private canUpgrade = false;

  constructor(
    private readonly ui: NewMainViewUI,
    private readonly menus: SpaceMenus,
  ) {
    this.watering = new Watering(ui, () => this.shake());
    ui.treeArea.on('click', this.tapped, this);
    ui.waterBtn.on('click', () => this.watering.water(), this);
    ui.treeUpBtn.on('click', this.upgrade, this);
  }

  show(shown: Shown) {
    this.shown = shown;
    this.plant();
    this.draw();
  }

  /** The level of the tree rose, here or in the dialogs of the house. */
  risen() {
    this.plant();
    this.draw();
  }

  private plant() {
    const { Level } = this.tree;
    if (this.shown) this.watering.show(this.shown);
    // The old figure goes first, or two trees would stand in the box after a new level.
    this.figure?.destroy();
    const file = `newspine/unlimit/ShuRen0${Level}.sk`;
    // Level 4 loads `ShuRen04.sk` with 0.9, level 5 loads `ShuRen05.sk` with 0.7.
    this.figure = this.ui.treeAniBox.addChild(new SkeletonBox(file, '1', Level < 5 ? 0.9 : 0.7));
  }

  private get tree() {
    // Without a space or a tree, level 1 with no waterings is used, so the readers of `Level` need
    // no check.
    return this.shown?.space.Tree ?? { Level: 1, TotalWaterNum: 0 };
  }

  private draw() {
    const { ui, shown } = this;
    if (!shown) return;
    const { Level } = this.tree;
    ui.treePortrait.skin = `img/mainview/tree_${Level}.png`;
    ui.treeLvTxt.text = `钻石树 ${Level} 级`;
    const upgrade = upgradeOf(GameData.myspaceData?.TreeConfigList, Level, 'waterings', shown.space);
    this.canUpgrade = showUpgrade(partOf(ui, TREE), upgrade, shown.isSelf);
    // Week tasks that have not arrived count as not done.
    const isTaskDone = !!GameData.weekTask?.Tasks[Goal.Watering]?.Finish;
    const { done, possible: canRise } = upgrade;
    const isThirsty = takesWater({ isFull: done.met, isOwn: shown.isSelf, canRise, isTaskDone });
    ui.waterTxt.text = isThirsty ? WATERING.thirsty : WATERING.full;
    this.menus.offer(ui.waterBtn, isThirsty);
  }

  private tapped() {
    if (!this.shown || GameData.isZozezePlat) return;
    tappedOnce();
    this.draw();
    this.menus.toggle(this.ui.treeMsgBox);
  }

  /** The tree shakes its leaves. */
  private shake() {
    // Kept in a local, so the callback acts on the figure that shook even if `plant` has replaced
    // it meanwhile.
    const { figure } = this;
    this.draw();
    return new Promise<void>((done) =>
      figure?.changeAni('2', false, () => {
        // The figure goes back to the animation it was planted with before the promise resolves.
        figure.changeAni('1');
        done();
      }),
    );
  }

  private async upgrade() {
    if (!this.canUpgrade) return;
    // Without an answer there is no tip. The new level is drawn by `risen`, not here.
    const answer = await lockWhile(this.ui.treeUpBtn, PbServiceManager.houseService.TreeUp(this.ui));
    if (answer) Tool.tip('钻石树升级成功!');
  }
}
