/*
 * Shows whether the magic pet is away hunting, and sends it off. `show` reads that from the space,
 * while `begin` marks the pet as away as soon as the server agrees, without waiting for a new
 * record. A `Mochong_Change` notice takes the mark away again.
 */
import { lockWhile } from '../../../app/lockWhile';
import { Tool } from '../../../app/Tool';
import { GameDataController } from '../../../core/controller/GameDataController';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { TestDis } from '../../../net/TestDis';
import { PbServiceManager } from '../../../service/PbServiceManager';
import type { Shown } from '../../../widgets/space/Shown';
import type { MyHouseViewUI } from './MyHouseViewUI';

/** The magic pet looks for treasures, with a compass over its head; what it finds comes with the space. */
export class TreasureHunt {
  private shown?: Shown;

  /** `choose` shows the magic pets that could move in. */
  constructor(
    private readonly ui: MyHouseViewUI,
    private readonly choose: () => void,
  ) {
    ui.huntBox.addChild(new SkeletonBox('img/house/LuoPan.sk', 'animation', 0.3));
    TestDis.AddNotice('Mochong_Change', ui, () => this.mark(false));
  }

  show(shown: Shown) {
    this.shown = shown;
    const { MoChongId, StartTime } = shown.space.MoChong ?? {};
    this.mark(!!MoChongId && !!StartTime);
  }

  async begin() {
    const { shown, ui } = this;
    // With no magic pet living here, the player gets to choose one, or is told that there is none
    // to choose.
    if (!shown?.space.MoChong?.MoChongId)
      return GameDataController.getMagicPets().length ? this.choose() : Tool.tip('还没有魔宠哦~');
    const begun = await lockWhile(ui.huntBtn, PbServiceManager.houseService.Hunt(ui));
    if (!begun) return;
    Tool.tip('魔宠开始寻宝喽');
    // Another house may have been shown while the answer was under way; its own record has set the
    // mark then.
    if (shown === this.shown) this.mark(true);
  }

  private mark(isAway: boolean) {
    this.ui.huntBox.visible = this.ui.huntTip.visible = isAway;
  }
}
