import { keepFit } from '../../app/fit';
import { EffectUtil } from '../../figures/EffectUtil';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { WorldBossResultUI } from './WorldBossResultUI';

/** A boss is beaten: what the player did for it, and the way to its chest. */
export class WorldBossResult extends WorldBossResultUI {
  constructor(bossName: string, damage: number) {
    super();
    this.name = 'WorldBossResult';
    this.bg.alpha = 0.8;
    keepFit(this);
    this.desTxt.text = `成功击败${bossName}`;
    this.myHurtTxt.text = `我贡献了${damage}点伤害`;
    this.chestBox.addChild(new SkeletonBox('spine/chest_divine.sk', 'idle_jump', 0.7));
    this.rewardBtn.on('click', this.close, this);
    EffectUtil.rotate(this.light);
  }
}
