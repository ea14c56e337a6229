/*
 * Spends a prop to take a miss back. The gray state of the button, set by show() from isUsed and
 * the bag, is what use() obeys. The miss is forgiven after the server has accepted the prop.
 */
import { Tool } from '../../../app/Tool';
import { GameDataController } from '../../../core/controller/GameDataController';
import { PropEnum } from '../../../core/PbConst';
import { ImgUtil } from '../../../figures/ImgUtil';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { follow } from '../../../widgets/follow';
import type { ReadingBattleUI } from './ReadingBattleUI';

const { Prop102: POTION } = PropEnum;

/** The prop that takes a miss back, once in a game. */
export class Potion {
  private isUsed = false;

  constructor(
    private readonly ui: ReadingBattleUI,
    private readonly misses: { readonly missed: number; forgive(): void },
  ) {
    ui.prop102Img.skin = ImgUtil.getPropImgUrl(POTION);
    ui.propBtn102.on('click', this.use, this);
    follow(ui, ['bag'], () => this.show());
  }

  /** Another game begins. */
  refill() {
    this.isUsed = false;
    this.show();
  }

  private show() {
    const total = GameDataController.getPropModule(POTION)?.total ?? 0;
    this.ui.prop102Txt.text = `x${total}`;
    this.ui.propBtn102.gray = this.isUsed || total <= 0;
  }

  private async use() {
    const { ui, misses } = this;
    if (ui.propBtn102.gray) return;
    // Checked before the request, so no potion is spent without a miss.
    if (!misses.missed) return Tool.tip('您暂无错题，无需使用该道具！');
    // Set before the wait, so a second tap finds the button gray.
    this.isUsed = true;
    this.show();
    const used = await PbServiceManager.propService.useRequest(ui, { PropId: POTION });
    // A refused request counts as no use: the button opens again if the bag still holds a potion.
    if (!used) return this.refill();
    Tool.tip('道具使用成功');
    misses.forgive();
  }
}
