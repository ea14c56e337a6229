import { Tool } from '../../app/Tool';
import type { GameNode } from '../../engine/node';
import { SkeletonBox } from '../../figures/SkeletonBox';
import type { DataOf } from '../../net/protocol';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SoundUtil } from '../../sound/SoundUtil';
import type { Shown } from './Shown';

/** The can over the tree of the shown space, which the player and friends may water. */
export class Watering {
  private readonly can: SkeletonBox;
  private shown?: Shown;
  /** The watering under way. */
  private round?: object;

  /** `poured` sees to the tree once the can is empty; until it has, nobody waters again. */
  constructor(
    private readonly ui: GameNode & { kattleBox: GameNode },
    private readonly poured: (grown: DataOf<'MySpace.Water'>) => void | Promise<void>,
  ) {
    this.can = ui.kattleBox.addChild(new SkeletonBox('img/house/JiaoSui.sk', 'jiaoshui', 0.4, false));
  }

  /** A can that was pouring is put away: it watered the tree before this one. */
  show(shown: Shown) {
    this.shown = shown;
    this.round = undefined;
    this.ui.kattleBox.visible = false;
  }

  async water() {
    const { shown, ui } = this;
    if (!shown || this.round) return;
    const round = {};
    this.round = round;
    const FriendId = shown.owner.AccountId;
    const watered = await PbServiceManager.houseService.mySpaceWater(ui, { FriendId });
    if (round !== this.round) return;
    this.round = watered && round;
    if (!watered) return;
    shown.space.Tree.TotalWaterNum = watered.Data.TotalWaterNum;
    SoundUtil.playLocalSound('sound/water.wav');
    Tool.tip('浇水成功');
    ui.kattleBox.visible = true;
    this.can.changeAni('jiaoshui', false, async () => {
      if (round !== this.round) return;
      ui.kattleBox.visible = false;
      await this.poured(watered.Data);
      if (round === this.round) this.round = undefined;
    });
  }
}
