import { lockWhile } from '../../../app/lockWhile';
import { openScreen } from '../../../app/openScreen';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { Mining, mineRow } from '../../../widgets/space/Mining';
import type { Shown } from '../../../widgets/space/Shown';
import { BAR } from './layout/scene';
import type { MyHouseViewUI } from './MyHouseViewUI';

/** The mine in the garden: somebody digs there for a day, and ore comes of it. */
export class HouseMine {
  private readonly mining: Mining;
  private isSelf = false;

  /** `explain` opens what there is to know about mines; `told` hears whenever the sign there says how the work stands. */
  constructor(
    private readonly ui: MyHouseViewUI,
    private readonly explain: () => void,
    private readonly told: () => void,
  ) {
    this.mining = new Mining(ui, (text, left) => this.tell(text, left));
    ui.hammerBox.addChild(new SkeletonBox('img/house/KaiKuang.sk', 'animation', 0.4));
    ui.mineBox.on('click', this.tapped, this);
  }

  show(shown: Shown) {
    const { Mine } = shown.space;
    this.isSelf = shown.isSelf;
    this.ui.mineBox.visible = !!Mine;
    if (Mine) this.ui.mineIcon.skin = `img/house/mine_${Mine.Level}.png`;
    this.mining.show(shown);
  }

  get isDone() {
    return this.mining.isDone;
  }

  /** Nobody works there, and somebody may. */
  get isIdle() {
    const { mine, left, isUsedUp } = this.mining;
    return !!mine && left === undefined && !isUsedUp;
  }

  /** The pickaxe sends somebody to work, and takes what they brought. */
  dig() {
    return lockWhile(this.ui.mineBtn, this.isDone ? this.collect() : this.mining.begin());
  }

  private tell(text: string, left?: number) {
    const { mineTimeBg, mineTimeTxt, mineEndIcon, hammerBox, mineExpBox, mineExpMask } = this.ui;
    const { mine } = this.mining;
    const whole = ((mine && mineRow(mine)?.TrappersMinute) || 0) * 60;
    mineTimeTxt.text = text;
    mineTimeBg.width = mineTimeTxt.box().width + 36;
    mineEndIcon.visible = left === 0;
    hammerBox.visible = !!left;
    mineExpBox.visible = !!left && whole > 0;
    mineExpMask.width = Math.min(Math.max(1 - (left ?? 0) / whole, 0), 1) * BAR;
    this.told();
  }

  private async tapped() {
    if (!this.isSelf) return;
    if (this.isDone) await this.collect();
    else this.explain();
  }

  private async collect() {
    const [ore] = (await this.mining.collect())?.Props ?? [];
    if (ore) openScreen('MarketAwardDialog', { propId: ore.PropID, propName: ore.PropName }, ore.Change);
  }
}
